import {watch} from '@dev-backend/live/watch';
import {requestsIn} from '@dev-backend/requestLog';
import {driverIdFor} from '@dev-backend/town/drivers';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import type {Notice} from '@/records/outside';

import {SHOP_ORDER, type TownOrder, USUAL_ORDER} from './order';
import {isCurrentOrder, type OrderStatus, orderStatus, startFor} from './orderClock';
import {seedOrders} from './seedOrders';

export const ordersIn = recordsOf('orders', seedOrders);

export const FIRST_ID = 200_001;

/** Newest first. */
export const ordersOf = (world: World, customer_id: number): TownOrder[] =>
  Object.values(ordersIn(world))
    .filter(order => order.customer_id === customer_id)
    .sort((one, other) => other.placed_at - one.placed_at || other.id - one.id);

export const nextOrderId = (world: World) =>
  Math.max(FIRST_ID - 1, ...Object.keys(ordersIn(world)).map(Number)) + 1;

type NewOrder = Pick<TownOrder, 'customer_id' | 'from' | 'to'> &
  Partial<Omit<TownOrder, 'id' | 'placed_at'>>;

/** Makes an order, which runs from now on. With `started_at: null` it waits for `payOrder`. */
export function placeOrder(world: World, wanted: NewOrder): TownOrder {
  const orders = ordersIn(world);
  const id = nextOrderId(world);
  const placed_at = now(world).getTime();
  const order: TownOrder = {
    ...structuredClone(USUAL_ORDER),
    driver_id: driverIdFor(id),
    started_at: placed_at,
    ...wanted,
    id,
    placed_at,
  };
  orders[id] = order;
  pushProgress(world, id);
  return order;
}

export function cancelOrder(world: World, order: TownOrder) {
  order.cancelled_at ??= now(world).getTime();
}

/**
 * Ends the unpaid orders before it at the same vendor, since nothing leads back to their payment pages.
 * One whose page is paid after all runs all the same.
 */
export function payOrder(world: World, order: TownOrder) {
  if (order.started_at !== null) {
    return;
  }
  const time = now(world).getTime();
  const hadEnded = !isCurrentOrder(order, time);
  order.started_at = time;
  order.cancelled_at = null;
  if (hadEnded) {
    // Its notices had ended as well.
    pushProgress(world, order.id);
  }
  const {customer_id, service_type, vendor_id} = order;
  // Shopping is unpaid until the customer chooses an offer.
  const left = ordersOf(world, customer_id).filter(
    one =>
      one.started_at === null &&
      one.id < order.id &&
      one.vendor_id === vendor_id &&
      one.service_type === service_type &&
      service_type !== ServiceType.BUY_AND_DELIVER,
  );
  left.forEach(one => cancelOrder(world, one));
}

/** The customer has decided about the missing products: the preparation goes on from now. */
export function resumeOrder(world: World, order: TownOrder) {
  order.missing = [];
  order.started_at = startFor(ORDER_STATUS.PREPARATION, now(world).getTime());
}

const TRACKED_LIVE = '0';

type Notices = Partial<Record<OrderStatus, {title: Words; body: Words}>>;

const NOTICES: Notices = {
  [ORDER_STATUS.ACCEPTED]: {
    title: ['Order accepted', 'تم قبول الطلب'],
    body: ['We are getting your order ready.', 'نعمل على تجهيز طلبك.'],
  },
  [ORDER_STATUS.OUT_FOR_DELIVERY]: {
    title: ['On the way', 'طلبك في الطريق'],
    body: ['Follow your rider on the map.', 'تابع المندوب على الخريطة.'],
  },
  [ORDER_STATUS.DELIVERED]: {
    title: ['Order complete', 'اكتمل الطلب'],
    body: ['Enjoy, and tell us how it was.', 'بالهناء، وأخبرنا برأيك.'],
  },
};

const ERRAND_NOTICES: Notices = {
  [ORDER_STATUS.PREPARATION]: {
    title: ['Your offers are here', 'وصلت عروضك'],
    body: ['Compare them, and choose the shop you like.', 'قارن بينها واختر المتجر الذي يناسبك.'],
  },
  [ORDER_STATUS.OUT_FOR_DELIVERY]: NOTICES[ORDER_STATUS.OUT_FOR_DELIVERY],
  [ORDER_STATUS.DELIVERED]: {
    title: ['Errand done', 'اكتملت المهمة'],
    body: ['Your rider has handed everything over.', 'سلّم المندوب كل شيء.'],
  },
};

/** Notices go to whoever uses the phone, who may have signed in after somebody else. */
function usesPhone(world: World, customer_id: number) {
  const last = requestsIn(world).find(({token}) => token !== '');
  return last === undefined || last.token === `t-${customer_id}`;
}

function pushProgress(world: World, id: number) {
  // By its id: `/state` replaces the record.
  const statusAt = (time: number) => {
    const order = ordersIn(world)[id];
    return order && orderStatus(order, time);
  };
  const stop = watch(world, statusAt, status => {
    const order = ordersIn(world)[id];
    const words = (order?.service_type === SHOP_ORDER ? NOTICES : ERRAND_NOTICES)[status];
    if (order && words && usesPhone(world, order.customer_id)) {
      const notice: Notice = {
        kind: 'notice',
        title: say(words.title, order),
        body: say(words.body, order),
        data: {
          order_id: String(id),
          service_type: String(order.service_type),
          Tracking_type: TRACKED_LIVE,
        },
      };
      world.signals.emit('outside', notice);
    }
    if (!order || !isCurrentOrder(order, now(world).getTime())) {
      stop();
    }
  });
}
