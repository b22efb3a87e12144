import {card, idOrNone, latitude, longitude, point, shownText, vendorRef} from './common';
import {pearlIntro} from './pearlsClub';
import {ratingFeedback} from './rating';
import {
  boolean,
  converted,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  scalar,
  text,
} from './shape';
import {orderLoyalty} from './verify';

const yesOrNo = orElse(boolean, false);

/**
 * One line of a placed order's bill. A row that the order earns, pearls or cashback, shows without
 * `is_visible` and may have any text as its value.
 */
export const summaryRow = record({
  id: shownText,
  label: shownText,
  value: scalar,
  is_visible: boolean,
});
export type SummaryRow = Read<typeof summaryRow>;

const trackingStep = record({
  stage: text,
  /** For the middle of the arc while the order is at this step. */
  image: text,
  is_active: yesOrNo,
  is_done: yesOrNo,
});
export type TrackingStep = Read<typeof trackingStep>;

export const orderedProduct = record({
  product_id: number,
  name_english: shownText,
  product_img: text,
  quantity: orElse(number, 1),
  /** Of one, with its choices and less its promotion. */
  price: money,
  /** Of one, before its promotion. */
  original_price: money,
  /** The customer's special request. */
  comments: text,
  /** The vendor's word on this line. */
  product_message: text,
  isEvoucher: boolean,
  voucher_code: text,
  addons: orElse(list(record({name_english: shownText, addon_cost: money})), []),
  options: orElse(
    list(
      record({
        group_english_name: shownText,
        options: orElse(list(record({option_english_name: shownText, option_cost: money})), []),
      }),
    ),
    [],
  ),
  removes: orElse(list(record({item_name: shownText})), []),
});
export type OrderedProduct = Read<typeof orderedProduct>;

export const trackedOrder = record({
  id: needed(number),
  /** An `ORDER_STATUS`; also -2 for a refused payment and 15 for a scheduled order. */
  order_status: needed(number),
  platform_id: number,
  message: shownText,
  message_title: text,
  within_message: shownText,
  status_image: text,
  /** For when no live order tells a time. */
  eta: text,
  etaUnit: text,
  eta_for_thank_you: shownText,
  eta_label_for_thank_you: text,
  placed_at: text,
  delivered_time: text,
  preorder_date_time: text,
  /** Replacements for missing items wait for the customer's choice. */
  has_suggestions: yesOrNo,
  rateTheOrder: yesOrNo,

  isTakeAwayOrder: yesOrNo,
  is_without_delivery: yesOrNo,
  /** Only a shipped order has one: 0 is DHL, any other Aramex. */
  shipment_provider: number,

  customer_lat: latitude,
  customer_long: longitude,
  vendor_lat: latitude,
  vendor_long: longitude,
  driver_lat: number,
  driver_long: number,
  driver_id: converted(idOrNone, String),
  driver_name: text,
  driver_image: text,
  driver_mobile_number: text,
  polyline: list(point),
  /** Metres that the driver may stray from the route before it is asked for again. */
  PolylineRefresh: number,
  order_tracking_customer_icon: text,
  order_tracking_driver_icon: text,
  order_tracking_vendor_icon: text,

  vendor_id: number,
  name_english: shownText,
  name_arabic: text,
  rest_logo: text,
  vendor_phone_number: text,
  customer_care_call: orElse(boolean, true),
  total_order_value: money,
  order_payment_mode: number,
});
export type TrackedOrder = Read<typeof trackedOrder>;

const trackedVendor = record({
  ...vendorRef.fields,
  order_status: number,
  vendor_name: shownText,
  isTamweenOrder: boolean,
  products: list(orderedProduct),
  order_summary: list(summaryRow),
  isLiveLocationEnabled: boolean,
  isMarkerRotationEnabled: boolean,
});

/** `id` is the means: "visa", "cod", "wallet" and so on. `amount` is shown as it comes. */
const paymentLine = record({id: shownText, label: shownText, amount: scalar});
export type PaymentLine = Read<typeof paymentLine>;

/** What a customer outside the pearls club could earn; "{pearls_count}" stands in the titles. */
const pearlOffer = record({
  pearls_count: number,
  track: card,
  placed: card,
  intro: pearlIntro,
});
export type PearlOffer = Read<typeof pearlOffer>;

export const challengeAlert = record({...card.fields, type: text});
export type ChallengeAlert = Read<typeof challengeAlert>;

const orderCashback = record({label: shownText, value: needed(text)});
export type OrderCashback = Read<typeof orderCashback>;

const titled = {title: shownText, description: shownText};

/** The vouchers for a late order. */
export const onTimeVouchers = record({...titled, items: orElse(list(record(titled)), [])});
export type OnTimeVouchers = Read<typeof onTimeVouchers>;

export const orderTrack = record({
  data: needed(trackedOrder),
  order_details: orElse(trackedVendor, {vendor_name: ''}),
  status_steps: orElse(list(trackingStep), []),
  /** Seconds. */
  refresh_interval: number,
  info_message: text,
  Please_wait_your_order_is_currently_being_processed: text,
  live_activity_notification_enabled: yesOrNo,
  Customer_details: record({custumer_address: shownText, location_name: shownText}),

  payment_summary: orElse(list(paymentLine), []),
  orderCancellEnable: yesOrNo,
  /** A reason is sent as its position, so one that cannot be read keeps its place. */
  cancel_reasons: orElse(list(orElse(record({reason: shownText}), {reason: ''})), []),
  need_show_re_order_button: yesOrNo,

  call_driver: yesOrNo,
  show_chat_support: yesOrNo,
  track_chat_init_message: shownText,
  feedback: list(ratingFeedback),

  loyalty_info: orderLoyalty,
  can_earn_pearls: pearlOffer,
  order_cashback: orderCashback,
  alertData: challengeAlert,
  /** With `claim` the order was late, and `vouchers` are the customer's. */
  ontime: record({...titled, btnText: shownText, claim: yesOrNo}),
  vouchers: onTimeVouchers,
});
export type OrderTrackReply = Read<typeof orderTrack>;
