import {deviceInfo} from '@/device/deviceInfo';
import {twoDecimals} from '@/i18n/money';
import type {Payment} from '@/payment/types';
import type {PlaceOrderBody} from '@/records/routes/placeOrder';
import type {Id} from '@/records/shape';
import type {ShipmentRate} from '@/records/verify';
import {sumOf} from '@/store/cart/lines';
import {isGcc, marketFields} from '@/store/country/market';
import type {RootState} from '@/store/store';
import {typedCode} from '@/utils/digits';
import {cents} from '@/utils/price/cents';
import {ProductTotalPrice} from '@/utils/price/productTotalPrice';

import {
  basketNoteOf,
  type CheckoutOrder,
  commentOf,
  deliveryTypeOf,
  isReorder,
} from './checkoutOrder';
import {mergeStarsVendors, orderLine} from './createVerifyPayload';
import {orderPaymentFields} from './orderPaymentFields';
import {selectOrderPlacing} from './orderPlacingSlice';

/** What the customer has chosen on the screen; the partition and the cart hold the rest. */
export type OrderChoices = {
  total_amount: number;
  promoCode: string;
  treasure_id: Id | null;
  Device_id: string;
  /** For each order, whether it shares the tip. */
  takesTip: boolean[];
  schedule: {
    is_pre_order: boolean;
    preorder_date_time: string;
    ScheduledCalenderDates: string[];
  };
  gift: {itsGift: boolean; Send_Anonymously: boolean; email_address: string};
  express_delivery: boolean;
  isContactless: 0 | 1;
  /** When the customer comes for a takeaway order. */
  arrivalNote: string;
  rates: ShipmentRate[];
  rate?: ShipmentRate;
};

const NO_GIFT_CARD = {From: '', To: '', CardMessage: ''};

/** The shares add up to the tip: the first orders take the odd cents. */
export function tipShares(tip: number, takesTip: boolean[]): number[] {
  let [left, orders] = [cents(tip), takesTip.filter(Boolean).length];
  return takesTip.map(takes => {
    const share = takes ? Math.ceil(left / orders) : 0;
    left -= share;
    orders -= takes ? 1 : 0;
    return share / 100;
  });
}

/** A code that came with the products counts when the back end has applied one that nobody typed. */
function voucherOfLines({cartLines}: CheckoutOrder) {
  const [first] = cartLines;
  const total = sumOf(cartLines, line =>
    ProductTotalPrice({...line, Quantity: line.quantity, Product: line}),
  );
  return first?.voucher_code && cents(total) >= cents(first.min_amount ?? 0)
    ? first.voucher_code
    : '';
}

export type PlaceOrderRequest = PlaceOrderBody & {from: 'tamween' | ''};

/** The request of both order checkouts, with one entry for each order. */
export function placeOrderRequest(
  state: RootState,
  order: CheckoutOrder,
  choices: OrderChoices,
  paid: Payment,
): PlaceOrderRequest {
  const {cart, app, services} = state;
  const {initaldata, ...checkout} = selectOrderPlacing(state);
  const {gift, rate} = choices;
  const {language_id, ...market} = marketFields(state, 'record');
  const place = app.deliveryDetails;
  const [first] = order.cartLines;
  const merged = mergeStarsVendors(order.baskets);
  const tips = tipShares(checkout.tip_amount, choices.takesTip);
  const asOffer = (one: ShipmentRate) => ({...one, delivery_charge: one.price});
  const comment = commentOf(state, order);
  const hasSeveralVendors = order.cartLines.some(line => line.vendor_id !== first?.vendor_id);
  return {
    orders: merged.map((basket, index) => ({
      ...market,
      ...orderPaymentFields(paid),
      ...choices.schedule,
      vendor_id: basket.vendorId,
      ProductList: basket.items.map(orderLine),
      CartComments: [...new Set([comment, basketNoteOf(basket), choices.arrivalNote])]
        .filter(Boolean)
        .join('\n'),
      tip_amount: tips[index] ?? 0,
      save_tip_amount: checkout.save_tip_amount,
      // The donation is given once, not with every order.
      charityProducts: index === 0 && cart.charity.Products.length > 0 ? cart.charity : null,
      itsGift: gift.itsGift,
      For_Others: gift.itsGift,
      Others_Mobile_Number: gift.itsGift ? checkout.Others_Mobile_Number : '',
      email_address: gift.itsGift ? gift.email_address : '',
      card_message: gift.itsGift ? checkout.CardMessage : NO_GIFT_CARD,
      hide_my_info: gift.itsGift && gift.Send_Anonymously,
      delivery_type: deliveryTypeOf(order),
      vehicle_number: typedCode(cart.vehicleNumber),
      contactless: choices.isContactless,
      address_id: place?.address_id ?? '',
      address_type: place?.address_type ?? '',
      shipment_mode: isGcc(state),
      shipment_rates: choices.rates.map(asOffer),
      shpement_Rate_id: rate?.id ?? null,
      shpement_Rate_object: rate ? asOffer(rate) : null,
    })),
    AppVersion: deviceInfo.appVersion,
    ...market,
    language_id,
    multi_basket: merged.length < order.baskets.length || hasSeveralVendors ? 1 : 0,
    voucher_code: choices.promoCode || (initaldata?.coupon_applied ? voucherOfLines(order) : ''),
    platform_id: first?.platform_id || 1,
    vendor_id: first?.vendor_id ?? '',
    device_os: app.isHuawei ? 'huawei' : deviceInfo.systemName,
    Device_id: choices.Device_id,
    ishuawei: app.isHuawei,
    applePaymentToken: paid.applePaymentToken,
    googlePaymentToken: paid.googlePaymentToken,
    express_delivery: choices.express_delivery,
    express_delivery_charge: initaldata?.express_delivery_charge,
    total_amount: twoDecimals(choices.total_amount),
    is_odz: first?.is_odz ?? false,
    cpc_id: null,
    treasure_id: choices.treasure_id,
    is_reorder: isReorder(state, order),
    longitude: place?.longitude ?? 0,
    latitude: place?.latitude ?? 0,
    location_id: place?.location_id ?? null,
    utmParams: services.utmParams,
    from: order.from ?? '',
  };
}
