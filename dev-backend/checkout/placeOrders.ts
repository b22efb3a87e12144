import {readText} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {payOrder, placeOrder} from '@dev-backend/orders/orders';
import {timeOfSlot} from '@dev-backend/orders/slots';
import {moveStamps} from '@dev-backend/shops/page/stamps';
import {findProduct, productChangesIn} from '@dev-backend/shops/products';
import {deliveryMinutes} from '@dev-backend/shops/town';
import {cardOf} from '@dev-backend/tamween/cards';
import {RATION_SHOP} from '@dev-backend/tamween/rations';
import {bookOf} from '@dev-backend/town/addresses';

import {discountOf, sum} from './checkOrder';
import {noteUsualTip} from './offers';
import {CASH_MODES} from './paymentCheck';
import {hasOurRider, type PricedOrder} from './priceCheckout';

/** Makes an order of the town of each priced one. They wait for `startOrders`. `balance` is the wallet's before paying. */
export const placeOrders = (asked: SignedIn, orders: PricedOrder[], balance: number): TownOrder[] =>
  orders.map((order, index) => {
    const {world, account, language} = asked;
    const {vendor, sent} = order;
    const address = bookOf(world, account.id).local.find(({id}) => id === sent.address_id);
    const {latitude, longitude} = address ?? vendor;
    return placeOrder(world, {
      customer_id: account.id,
      vendor_id: vendor.id,
      lines: [...order.lines, ...order.donations].map(line => ({
        product_id: line.product.id,
        name: line.product.name,
        quantity: line.quantity,
        price: line.isFreeDrink ? 0 : line.unitPrice,
        comments: readText(line.sent.comments),
        sent: line.sent,
      })),
      delivery_charge: order.delivery,
      is_express: order.isExpress,
      waived_by_pro: order.waiver === 'pro' && order.delivery === 0 ? order.fee : undefined,
      discount: discountOf(order),
      ration_card: vendor.id === RATION_SHOP ? cardOf(asked) : undefined,
      voucher_code: readText(asked.fields.voucher_code).toUpperCase() || undefined,
      tip: order.tip,
      payment_mode: sent.order_payment_mode ?? 1,
      wallet_share: Math.min(
        order.due,
        Math.max(balance - sum(orders.slice(0, index).map(({due}) => due)), 0),
      ),
      is_takeaway: order.isTakeaway,
      courier: order.rate?.provider,
      market: asked.market,
      minutes: deliveryMinutes(vendor, order.isTakeaway ? vendor : {latitude, longitude}),
      from: {latitude: vendor.latitude, longitude: vendor.longitude},
      to: {latitude, longitude, address_id: sent.address_id},
      language,
      started_at: null,
      scheduled_for: sent.is_pre_order ? timeOfSlot(sent.preorder_date_time) : null,
    });
  });

function takeStock({world}: SignedIn, {lines}: PricedOrder) {
  const changes = productChangesIn(world);
  for (const {product, quantity} of lines) {
    const stock = findProduct(world, product.id)?.product.stock;
    if (typeof stock === 'number') {
      changes[product.id] = {...changes[product.id], stock: stock - quantity};
    }
  }
}

/** The payment is settled: the orders run, and take their products from the shelves. */
export function startOrders(asked: SignedIn, orders: PricedOrder[], placed: TownOrder[]) {
  for (const order of placed) {
    payOrder(asked.world, order);
    moveStamps(asked.world, order, 1);
  }
  for (const order of orders) {
    takeStock(asked, order);
    if (hasOurRider(order) && !CASH_MODES.includes(order.sent.order_payment_mode ?? 1)) {
      noteUsualTip(asked, order.tip, order.sent.save_tip_amount);
    }
  }
}
