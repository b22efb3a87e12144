import {menuOf, promotionFields} from '@dev-backend/shops/products';
import {chance, deliveryMinutes, vendorsIn} from '@dev-backend/shops/town';
import {bookOf} from '@dev-backend/town/addresses';
import {DEFAULT_POINT} from '@dev-backend/town/areas';
import {driverIdFor} from '@dev-backend/town/drivers';
import {now, type World} from '@dev-backend/world';

import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';

import {type TownOrder, USUAL_ORDER} from './order';
import {startFor} from './orderClock';

const HOUR = 3_600_000;
const PAST_ORDERS = 60;
/** Where customer 102 orders: mostly restaurants, and something of every other vertical. */
const REGULARS = [1001, 1005, 5001, 1008, 11201, 1013, 2001, 1021, 4001, 1034, 3001, 1007, 11101];

function destination(world: World, customer_id: number, id: number) {
  const {local} = bookOf(world, customer_id);
  const address = local[id % local.length];
  return address
    ? {latitude: address.latitude, longitude: address.longitude, address_id: address.id}
    : DEFAULT_POINT;
}

type Seed = Pick<TownOrder, 'id' | 'customer_id' | 'placed_at'> & {vendor_id: number};

/** One to four different products of the vendor's menu, at today's prices. */
function shopOrder(world: World, seed: Seed): TownOrder {
  const {id, customer_id, vendor_id, placed_at} = seed;
  const vendor = vendorsIn(world)[vendor_id];
  const plain = (vendor ? menuOf(world, vendor) : []).filter(({price}) => price > 0);
  const lines = plain
    .sort((one, other) => chance(id, one.id) - chance(id, other.id))
    .slice(0, 1 + (id % 4))
    .map(product => ({
      product_id: product.id,
      name: product.name,
      quantity: chance(product.id, id) > 0.7 ? 2 : 1,
      price: promotionFields(product).promotion_price,
    }));
  const {latitude, longitude} = vendor ?? DEFAULT_POINT;
  const to = destination(world, customer_id, id);
  return {
    ...USUAL_ORDER,
    ...seed,
    lines,
    delivery_charge: vendor?.delivery_charge ?? 0,
    payment_mode: 1 + (id % 3),
    from: {latitude, longitude},
    to,
    minutes: vendor && deliveryMinutes(vendor, to),
    driver_id: driverIdFor(id),
    started_at: placed_at,
  };
}

function pastOrders(world: World, time: number): TownOrder[] {
  return Array.from({length: PAST_ORDERS}, (_, age) => {
    const id = 102_000 + PAST_ORDERS - age;
    const vendor_id = REGULARS[age % REGULARS.length] ?? 1001;
    const placed_at = time - Math.round((20 + age * 67 + chance(id) * 9) * HOUR);
    const order = shopOrder(world, {id, customer_id: 102, vendor_id, placed_at});
    const is_takeaway = vendor_id === 1005;
    return {
      ...order,
      is_takeaway,
      delivery_charge: is_takeaway ? 0 : order.delivery_charge,
      tip: !is_takeaway && age % 5 === 0 ? 5 : 0,
      cancelled_at: age % 11 === 7 ? placed_at + 20_000 : null,
    };
  });
}

function ordersUnderWay(world: World, time: number): TownOrder[] {
  const at = (id: number, vendor_id: number, status: Parameters<typeof startFor>[0]) =>
    shopOrder(world, {id, customer_id: 151, vendor_id, placed_at: startFor(status, time)});
  const short = at(151_002, 5001, ORDER_STATUS.PREPARATION);
  const errand: TownOrder = {
    ...USUAL_ORDER,
    id: 151_001,
    customer_id: 151,
    service_type: ServiceType.BUY_AND_DELIVER,
    from: DEFAULT_POINT,
    to: destination(world, 151, 0),
    driver_id: driverIdFor(151_001),
    placed_at: time - 180_000,
    started_at: null,
  };
  return [
    errand,
    {
      ...short,
      placed_at: time - 150_000,
      missing: short.lines.slice(0, 2).map(line => line.product_id),
    },
    at(151_003, 1008, ORDER_STATUS.OUT_FOR_DELIVERY),
    at(151_004, 1005, ORDER_STATUS.PREPARATION),
    at(151_005, 1001, ORDER_STATUS.PLACED),
  ];
}

/** The orders of customer 151 begin to run at the moment when a world's orders are first asked for. */
export function seedOrders(world: World): Record<number, TownOrder> {
  const time = now(world).getTime();
  const orders = [...pastOrders(world, time), ...ordersUnderWay(world, time)];
  return Object.fromEntries(orders.map(order => [order.id, structuredClone(order)]));
}
