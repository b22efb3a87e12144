import {readNumber} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {SELF_DELIVERING_VENDOR} from '@dev-backend/shops/page/details';
import {flag, vendorRecord} from '@dev-backend/shops/records';
import {warePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {Sent} from '@/records/shape';
import type {lostProduct, OrderSummary, verifiedOrder} from '@/records/verify';
import {cents, roundToCents} from '@/utils/price/cents';

import {billOf} from './bill';
import type {CheckedOrder, LostLine} from './checkOrder';

export const lostRecord = ({id, isRemoved, stock}: LostLine): Sent<typeof lostProduct> => ({
  id,
  product_id: id,
  reason: isRemoved ? 'product_removed' : 'out_of_stock',
  deleted: flag(isRemoved),
  product_availability: flag(!isRemoved),
  product_status: flag(!isRemoved),
  current_stock: stock,
});

export function resultOf(asked: SignedIn, order: CheckedOrder): Sent<typeof verifiedOrder> {
  const {vendor, lines, fault, lost} = order;
  const {eta_label} = vendorRecord(vendor, order.isTakeaway ? {...asked, place: vendor} : asked);
  if (fault) {
    // Unlike other texts this one is always English: the app tells the reason from its words.
    const [message_en, message_ar] = fault.words;
    const unavailable_products = fault.kind === 'products' ? lost.map(lostRecord) : [];
    const error = {message_en, message_ar, unavailable_products};
    return {
      vendor_id: vendor.id,
      success: false,
      status: 302,
      eta_label,
      errors: [message_en],
      error,
    };
  }
  const products = lines.map(({product}) => ({product_id: product.id, isEvoucher: false}));
  return {
    vendor_id: vendor.id,
    success: true,
    status: 200,
    eta_label,
    errors: [],
    price_updates: lines
      .filter(
        ({sent, product}) => cents(readNumber(sent.product_price) ?? 0) !== cents(product.price),
      )
      .map(({product}) => ({product_id: product.id, new_price: product.price})),
    data: {eta_label, checkout: {eta_label}, products},
  };
}

export const summaryOf = (asked: SignedIn, order: CheckedOrder): OrderSummary => ({
  vendor_name: say(order.vendor.name, asked),
  is_delivery_by_vendor: order.vendor.id === SELF_DELIVERING_VENDOR,
  summary: billOf(asked, order),
  products: order.lines.map(({product, unitPrice, isFreeDrink}) => ({
    product_id: product.id,
    product_name: say(product.name, asked),
    product_description: say(product.description, asked),
    image: warePicture(asked, product),
    pricePerProduct: isFreeDrink ? 0 : roundToCents(unitPrice),
    isEvoucher: false,
  })),
});
