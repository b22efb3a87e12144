import type {SignedIn} from '@dev-backend/guards';
import {SELF_DELIVERING_VENDOR} from '@dev-backend/shops/page/details';
import {priceLine} from '@dev-backend/shops/priceLine';

import type {ShipmentRate} from '@/records/verify';
import {roundToCents} from '@/utils/price/cents';

import {type CheckedLine, type CheckedOrder, deliveryChargeOf, sum, totalOf} from './checkOrder';
import {shipmentRatesFor} from './offers';

/** What an express delivery costs in place of the delivery charge. */
const EXPRESS_CHARGE = 20;

export const hasOurRider = (order: CheckedOrder) =>
  order.isDelivered && order.vendor.id !== SELF_DELIVERING_VENDOR;

/** Of all orders together. */
export const expressChargeOf = (orders: CheckedOrder[]) =>
  orders.filter(order => order.isDelivered).length * EXPRESS_CHARGE;

/** An order with what the customer has added at checkout. */
export type PricedOrder = CheckedOrder & {
  /** The delivery charge, the express charge or the courier's price. */
  delivery: number;
  isExpress: boolean;
  /** The courier that the order names, if it is one of those offered. */
  rate?: ShipmentRate;
  tip: number;
  donations: CheckedLine[];
  due: number;
};

function rateOf({market}: SignedIn, order: CheckedOrder, goods: number) {
  const rates = market === 1 ? [] : shipmentRatesFor(goods);
  return rates.find(({id}) => id === order.sent.shpement_Rate_id);
}

const shippingOf = ({provider, paymenMode, price}: ShipmentRate, goods: number) =>
  provider === 'aramex' && paymenMode === 1 ? price - goods : price;

/** Each entry's tip and donation count, so a checkout names them once. Prices are the town's. */
export function priceCheckout(asked: SignedIn, orders: CheckedOrder[]): PricedOrder[] {
  const goods = roundToCents(sum(orders.map(totalOf)));
  return orders.map((order, index) => {
    const {tip_amount: tip, charityProducts} = order.sent;
    const donations = (charityProducts?.Products ?? []).flatMap(sent => {
      const priced = priceLine(asked.world, sent, asked.language);
      return priced ? {...priced, sent} : [];
    });
    const rate = rateOf(asked, order, goods);
    // A courier's offer is for all orders together; the first bears it.
    const shipping = rate && (index === 0 ? shippingOf(rate, goods) : 0);
    const isExpress = !rate && order.isDelivered && asked.fields.express_delivery === true;
    const delivery = roundToCents(
      shipping ?? (isExpress ? EXPRESS_CHARGE : deliveryChargeOf(order)),
    );
    const added = delivery + tip + sum(donations.map(({total}) => total));
    const due = roundToCents(totalOf(order) - deliveryChargeOf(order) + added);
    return {...order, delivery, isExpress, rate, tip, donations, due};
  });
}
