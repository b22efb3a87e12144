import {point, shownText} from './common';
import {cardNotice, savedCards} from './payment';
import {productFields, withProductIds} from './product';
import {payLaterWidget} from './productDetails';
import {
  type AnyShape,
  boolean,
  converted,
  either,
  flag,
  id,
  list,
  money,
  needed,
  number,
  opaque,
  orElse,
  type Read,
  record,
  scalar,
  text,
  truthy,
  untouched,
} from './shape';

const amount = orElse(money, 0);
const onOrOff = orElse(flag, 0);
const yesOrNo = orElse(boolean, false);
const isSet = orElse(truthy, false);

/** The back end leaves out the list around a single entry. */
const oneOrMany = <Entry extends AnyShape>(entry: Entry) =>
  orElse(
    either(
      list(entry),
      converted(entry, one => [one]),
    ),
    [] as never,
  );

/**
 * One line of a bill. Its `id` says how it is drawn: "total", "tip", "free_delivery" and so on. What the
 * order earns, pearls or cashback, shows without `is_visible` too, but not without a `value`.
 */
export const billRow = record({
  id: needed(text),
  label: shownText,
  value: money,
  is_visible: boolean,
});
export type BillRow = Read<typeof billRow>;

export const summaryProduct = record({
  product_id: needed(number),
  product_name: text,
  product_description: text,
  image: text,
  product_img: text,
  /** Of one unit, with its choices and less its promotion. */
  pricePerProduct: money,
  isEvoucher: boolean,
});
export type SummaryProduct = Read<typeof summaryProduct>;

/** The bill of one order among several. */
export const orderSummary = record({
  vendor_name: needed(text),
  /** Only its absence or exactly `false` means that one of our riders brings the order. */
  is_delivery_by_vendor: orElse(
    converted(scalar, value => value !== false),
    false,
  ),
  summary: orElse(list(billRow), []),
  products: orElse(list(summaryProduct), []),
});
export type OrderSummary = Read<typeof orderSummary>;

/** A product of the order that cannot be sold. */
export const lostProduct = converted(
  record({
    id: number,
    product_id: number,
    reason: text,
    message_en: text,
    message_ar: text,
    deleted: flag,
    product_availability: flag,
    product_status: flag,
    current_stock: number,
  }),
  withProductIds,
);
export type LostProduct = Read<typeof lostProduct>;

const orderError = record({
  message_en: text,
  message_ar: text,
  unavailable_products: oneOrMany(lostProduct),
  product_details: oneOrMany(lostProduct),
});

/** A product's new list price. */
const priceUpdate = record({product_id: needed(number), new_price: needed(money)});
export type PriceUpdate = Read<typeof priceUpdate>;
const priceUpdates = list(priceUpdate);

/** What the back end says of one order. Results stand in the order of the request. */
export const verifiedOrder = record({
  // Some refusals have these beside `success` instead of under `error`.
  ...orderError.fields,
  vendor_id: number,
  success: boolean,
  status: scalar,
  eta_label: text,
  errors: list(either(text, opaque)),
  price_updates: priceUpdates,
  error: orderError,
  data: record({
    eta_label: text,
    checkout: record({eta_label: text}),
    products: list(record({product_id: number, isEvoucher: boolean})),
    price_updates: priceUpdates,
  }),
});
export type VerifiedOrder = Read<typeof verifiedOrder>;

/** Results meet their baskets by position, so one that cannot be read keeps its place. */
const verifiedOrders = list(orElse(verifiedOrder, {unavailable_products: [], product_details: []}));

export const tipping = record({
  /** The custom amount is the last. */
  amounts: orElse(
    list(record({label: needed(text), value: amount, is_selected: yesOrNo, is_custom: yesOrNo})),
    [],
  ),
  info: record({
    title: shownText,
    sub_title: shownText,
    description: shownText,
    desc: orElse(list(text), []),
  }),
  min_value: money,
  max_value: money,
  save_tip_amount: yesOrNo,
  show_savedefault_switch: yesOrNo,
});
export type Tipping = Read<typeof tipping>;

const charityProduct = converted(
  record({...productFields, price: money, product_vendor_id: number}),
  found => {
    found.product_price ??= found.price;
    found.name_english ||= found.name ?? '';
    // Without a price, only its choices can tell what is given.
    return found.product_price === undefined && !found.has_options
      ? undefined
      : withProductIds(found);
  },
);

export const charityOffer = record({
  title: shownText,
  subTitle: shownText,
  products: orElse(list(charityProduct), []),
});
export type CharityOffer = Read<typeof charityOffer>;

/** How the order is paid that a courier's rate is for. */
export enum PaymenMode {
  ON_DELIVERY = 1,
  IN_ADVANCE = 2,
}

export const shipmentRate = record({
  id: needed(id),
  /** "aramex" or "dhl". */
  provider: needed(text),
  /** A `PaymenMode`. An Aramex cash price includes the goods. */
  paymenMode: number,
  price: needed(money),
});
export type ShipmentRate = Read<typeof shipmentRate>;

export const orderLoyalty = record({
  loyalty_earnings: record({
    pearls_earned: amount,
    cashback_earned: amount,
    upgrade_message: text,
    upgrade_icon: text,
    tier_name: text,
  }),
  has_tier_upgraded: boolean,
  tier_upgrade_text: text,
  tier_upgrade_icon: text,
});
export type OrderLoyalty = Read<typeof orderLoyalty>;

/** What the customer may pay with. */
const means = {
  isOnCashOnDelivery: onOrOff,
  isOnOnlinePayment: onOrOff,
  isOnWalletPayment: onOrOff,
  isOnWalletPlusCashPayment: onOrOff,
  isOnWalletPlusOnlinePayment: onOrOff,
  isOnWalletPlusPayLaterPayment: onOrOff,
  /** A debit card, on the bank's own page. */
  OP_QP: onOrOff,
  /** A card, through the vault. */
  OP_CS: onOrOff,
  applePayEnabled: yesOrNo,
  googlePayEnabled: yesOrNo,
  /** A reply that does not say lets a new card be saved. */
  isEnableSaveTheCard: orElse(boolean, true),
  /** The back end charges cards itself. */
  MasterCard_from_server: boolean,
  /** The chosen means has to be checked against the code or the treasure before placing. */
  shouldVerifyPayment: yesOrNo,
  available_wallet_balance: amount,
  cards: orElse(savedCards, {data: [], data2: []}),
  pay_later: payLaterWidget,
  user_id: either(number, id),
  user_api_key: text,
  ...cardNotice.fields,
};

/** Tip and donation are not in these: the checkout adds them. */
const amounts = {
  total_amount: money,
  total_to_be_paid: money,
  sub_total: amount,
  delivery_charge: amount,
  express_delivery_charge: money,
  total_discount: amount,
  total_cashback: amount,
  is_free_order: yesOrNo,
  isTreasureApplied: isSet,
  currencyCodeEn: text,
};

const codes = {
  isOnPromoCode: onOrOff,
  /** Present when the code that was sent is accepted; its kind differs. */
  coupon: truthy,
  coupon_applied: yesOrNo,
  popup_message: text,
  voucher_info: text,
  coupon_suggestions: orElse(list(record({code: needed(text), message: shownText})), []),
};

const delivery = {
  /** The vendor is open now. */
  vendor_status: isSet,
  vendor_location: point,
  map_pin_icon: text,
  vendor_timing: record({openAllDay: yesOrNo, closing_time: text, timings: oneOrMany(text)}),
  isOnScheduledOrder: onOrOff,
  isScheduleOrderFourced: onOrOff,
  /** 0: a list of days and times; otherwise a calendar. */
  scheduleType: orElse(either(number, truthy), 0),
  /** Goes back with the request for delivery times. */
  skipToday: untouched,
  isOnContactless: onOrOff,
  isAddressChangeEnabled: isSet,
  is_map_enabled: isSet,
  shipment_rates: orElse(list(shipmentRate), []),
};

const extras = {
  isCharity: isSet,
  /** A gift order that starts with the customer's own details. */
  isYGGOrder: yesOrNo,
  is_comment_enabled: isSet,
  have_gift_feature: yesOrNo,
  have_orderforothers_feature: yesOrNo,
  send_gift_without_address_enabled: isSet,
  note_description: text,
  offer_message_en: text,
  app_annoucement: record({title: shownText, body: shownText}),
  tipping,
  charity: charityOffer,
  loyalty_info: orderLoyalty,
};

/** What the back end says of an order before it is placed. Screens read it with `readVerify`. */
export const verifyReply = record({
  /** 302: the order cannot go on as it is, and nothing but the refusal counts. */
  status: number,
  success: boolean,
  message_en: text,
  message_ar: text,
  message: text,
  show_change_address: yesOrNo,
  /** The refused code is one for the wallet. */
  use_in_wallet: yesOrNo,

  /** Rows for a body with `order_info`; one bill an order for a body with `orders`. */
  order_summary: orElse(list(either(orderSummary, billRow)), []),
  orders: verifiedOrders,
  results: verifiedOrders,
  unavailable_products: orElse(list(record({product_details: oneOrMany(lostProduct)})), []),

  ...amounts,
  ...means,
  ...codes,
  ...delivery,
  ...extras,
});
export type OrderVerifyResponse = Read<typeof verifyReply>;
