import type {Context} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {nextOrderId, ordersOf} from '@dev-backend/orders/orders';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {refuse} from '@dev-backend/refuse';
import {vendorsIn} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';

import {roundToCents} from '@/utils/price/cents';

import {type CheckedOrder, sum} from './checkOrder';
import {checkOrders, EMPTY} from './checkOrders';
import {faultOfCheckout} from './faultOfCheckout';
import {balanceOf} from './means';
import {placeOrders, startOrders} from './placeOrders';
import {priceCheckout} from './priceCheckout';

function firstOrderMarks({world, account}: SignedIn, {vendor}: CheckedOrder) {
  const paid = ordersOf(world, account.id).filter(order => order.started_at !== null);
  const isKnown = paid.some(
    order => vendorsIn(world)[order.vendor_id ?? 0]?.platform === vendor.platform,
  );
  return {isFirstOrder: paid.length === 0, firstOrderPlatform: isKnown ? null : vendor.platform};
}

/**
 * Places the orders of a body: verifies and prices them anew, then takes one payment for all. `stated`
 * is the total that the app names. A refusal changes nothing.
 */
export function addOrders(asked: SignedIn, context: Context<TownEnv>, stated?: number) {
  const check = checkOrders(asked);
  const [first] = check.orders;
  if (!first) {
    return refuse(context, 400, EMPTY);
  }
  const against = check.refusal ?? check.orders.find(order => order.fault)?.fault;
  if (against) {
    return refuse(context, 302, against.words);
  }
  const orders = priceCheckout(asked, check.orders);
  const fault = faultOfCheckout(asked, check, orders);
  if (fault) {
    return refuse(context, 400, fault);
  }

  const marks = firstOrderMarks(asked, first);
  const order_id = nextOrderId(asked.world);
  // A payment that is settled at once needs the orders before `charge` has returned.
  let made: TownOrder[] | undefined;
  const balance = balanceOf(asked);
  const placed = () => (made ??= placeOrders(asked, orders, balance));
  const charged = charge(asked, {
    due: roundToCents(sum(orders.map(order => order.due))),
    fields: first.sent,
    stated,
    title: [`Order ${order_id}`, `الطلب ${order_id}`],
    result: {name: 'order_id', id: order_id},
    onPaid: () => startOrders(asked, orders, placed()),
  });
  if (charged.status === 'refused') {
    return refuse(context, 400, charged.words);
  }
  return {
    ...payReplyOf(asked, charged),
    ...marks,
    status: 200,
    success: true,
    message_en: say(['Your order has been placed.', 'تم تقديم طلبك.'], asked),
    order_id,
    orders: placed().map(({id, vendor_id}) => ({order_id: id, vendor_id})),
  };
}
