import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {cancelTickets} from '@dev-backend/events/orders';
import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {orderStatus} from '@dev-backend/orders/orderClock';
import {cancelOrder, ordersOf} from '@dev-backend/orders/orders';
import {cancelPages} from '@dev-backend/payments/charge';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {moveStamps} from '@dev-backend/shops/page/stamps';
import {findProduct, productChangesIn} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';
import {now, type World} from '@dev-backend/world';

import {orderCancel, ordersTrack, trackingBanner} from '@/records/routes/orderTrack';
import {roundToCents} from '@/utils/price/cents';

import {paymentShares} from './orderGoods';
import {CANCEL_REASONS} from './statusWords';
import {mayBeCancelled, trackReply} from './trackReply';

export const trackingRoutes = new Hono<TownEnv>();

const NO_ORDER = ['There is no such order.', 'لا يوجد طلب كهذا.'] as const;

const askedOrder = ({world, account, fields}: SignedIn) =>
  ordersOf(world, account.id).find(({id}) => id === readNumber(fields.order_id));

serveCustomer(trackingRoutes, ordersTrack, (asked, context) => {
  const order = askedOrder(asked);
  const vendor = vendorsIn(asked.world)[order?.vendor_id ?? 0];
  return order && vendor ? trackReply(asked, order, vendor) : refuse(context, 404, NO_ORDER);
});

/** What was paid goes into the wallet, the goods go back on their shelves, and no stamp is kept. */
function undo(world: World, order: TownOrder) {
  if (order.started_at === null) {
    return;
  }
  const paid = paymentShares(order)
    .filter(({id}) => id !== 'cod')
    .reduce((sum, {amount}) => sum + amount, 0);
  if (paid > 0) {
    moveWallet(world, order.customer_id, roundToCents(paid), [
      `Refund of order ${order.id}`,
      `استرداد الطلب ${order.id}`,
    ]);
  }
  moveStamps(world, order, -1);
  const changes = productChangesIn(world);
  for (const {product_id, quantity} of order.lines) {
    const stock = findProduct(world, product_id)?.product.stock;
    if (typeof stock === 'number') {
      changes[product_id] = {...changes[product_id], stock: stock + quantity};
    }
  }
}

serveCustomer(trackingRoutes, orderCancel, (asked, context) => {
  const {world, fields} = asked;
  const order = askedOrder(asked);
  if (!order) {
    return refuse(context, 404, NO_ORDER);
  }
  if (!CANCEL_REASONS[readNumber(fields.selected_canceld_resone_index) ?? -1]) {
    return refuse(context, 400, ['Please choose a reason.', 'يرجى اختيار السبب.']);
  }
  if (!mayBeCancelled(orderStatus(order, now(world).getTime()))) {
    // The operator says this no inside a 200.
    const words = [
      'This order can no longer be cancelled.',
      'لم يعد إلغاء هذا الطلب ممكناً.',
    ] as const;
    return context.json({status: 400, message_en: say(words, asked)});
  }
  undo(world, order);
  cancelTickets(world, order.id);
  cancelPages(world, order.id);
  cancelOrder(world, order);
  return {status: 200 as const, message_en: say(['Order cancelled.', 'تم إلغاء الطلب.'], asked)};
});

serveCustomer(trackingRoutes, trackingBanner, () => ({}));
