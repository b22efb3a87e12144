import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {placeOrder} from '@dev-backend/orders/orders';
import {findProduct, productChangesIn} from '@dev-backend/shops/products';
import {bookOf} from '@dev-backend/town/addresses';

import {type CheckedOrder, deliveryChargeOf, discountOf} from './checkOrder';

function takeStock({world}: SignedIn, {lines}: CheckedOrder) {
  const changes = productChangesIn(world);
  for (const {product, quantity} of lines) {
    const stock = findProduct(world, product.id)?.product.stock;
    if (typeof stock === 'number') {
      changes[product.id] = {...changes[product.id], stock: stock - quantity};
    }
  }
}

/** Makes an order of the town of each checked one, and takes its products from the shelves. */
export const placeOrders = (asked: SignedIn, orders: CheckedOrder[]): TownOrder[] =>
  orders.map(order => {
    const {world, account, language} = asked;
    const {vendor, sent} = order;
    const address = bookOf(world, account.id).local.find(({id}) => id === sent.address_id);
    const {latitude, longitude} = address ?? vendor;
    takeStock(asked, order);
    return placeOrder(world, {
      customer_id: account.id,
      vendor_id: vendor.id,
      lines: order.lines.map(line => ({
        product_id: line.product.id,
        name: line.product.name,
        quantity: line.quantity,
        price: line.isFreeDrink ? 0 : line.unitPrice,
        sent: line.sent,
      })),
      delivery_charge: deliveryChargeOf(order),
      discount: discountOf(order),
      payment_mode: sent.order_payment_mode ?? 1,
      is_takeaway: order.isTakeaway,
      from: {latitude: vendor.latitude, longitude: vendor.longitude},
      to: {latitude, longitude, address_id: address?.id},
      language,
    });
  });
