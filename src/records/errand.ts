import {card, point, question, shownText} from './common';
import {orderTrack, summaryRow, trackedOrder} from './orderTrack';
import {savedCards} from './payment';
import {ratingQuestions} from './rating';
import {
  boolean,
  converted,
  either,
  id,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  type RecordShape,
  type Sent,
  text,
  truthy,
  untouched,
} from './shape';
import {billRow, verifyReply} from './verify';

const amount = orElse(money, 0);

/** What the customer has to agree to first: a record, or only its words. Whatever else is set asks too. */
const agreement = converted(untouched, asked =>
  truthy.read(asked)
    ? (question.read(asked) ?? question.read({title: typeof asked === 'string' ? asked : ''}))
    : undefined,
);

/** What the courier's way costs, and when he would come to each end of it. */
export const errandQuote = record({
  etas: record({pickup: shownText, dropoff: shownText}),
  charge: needed(record({total: needed(money), sub_total: money})),
  originalDeliveryCharge: money,
});
export type ErrandQuote = Read<typeof errandQuote>;

const {fields: verified} = verifyReply;

/** An errand that can be paid: the rules of an order's verification, under other names. */
export const errandVerifyData = record({
  payment_status: needed(
    record({
      isOnCashOnDelivery: verified.isOnCashOnDelivery,
      isOnOnlinePayment: verified.isOnOnlinePayment,
      isOnWalletPayment: verified.isOnWalletPayment,
      isOnWalletPlusCashPayment: verified.isOnWalletPlusCashPayment,
      isOnWalletPlusOnlinePayment: verified.isOnWalletPlusOnlinePayment,
      OP_CS: verified.OP_CS,
      OP_QP: verified.OP_QP,
      isCharity: verified.isCharity,
    }),
  ),
  charges: needed(
    record({
      sub_total: amount,
      delivery_charge: amount,
      /** Tip and donation are not in it. */
      total_price: needed(money),
      total_discount: amount,
      cashback: amount,
      /** The offer that an accepted code brings. */
      popup_message: text,
    }),
  ),
  available_wallet_balance: amount,
  savedCards: orElse(savedCards, {data: [], data2: []}),
  isOnPromoCode: verified.isOnPromoCode,
  coupon_suggestions: verified.coupon_suggestions,
  order_summary: orElse(list(billRow), []),
  vendor_location: point,
  vendor_status: orElse(boolean, true),
  isOnScheduledOrder: verified.isOnScheduledOrder,
  isScheduleOrderFourced: verified.isScheduleOrderFourced,
  scheduleType: verified.scheduleType,
  etas: errandQuote.fields.etas,
  deliveryAddress: record({
    ...point.fields,
    address_id: number,
    custumer_address: shownText,
    delivery_address_shortname: shownText,
  }),
  MasterCard_from_server: verified.MasterCard_from_server,
  applePayEnabled: verified.applePayEnabled,
  isEnableSaveTheCard: verified.isEnableSaveTheCard,
  ZiredUrudirCardStatus: verified.ZiredUrudirCardStatus,
  ZiredUrudirCard: verified.ZiredUrudirCard,
  dibsy_security_title: text,
  dibsy_security_sub_title: text,
  dibsy_security_description: text,
  user_id: either(number, id),
  user_api_key: text,
  currencyCodeEn: text,
  tipping: verified.tipping,
  tip_amount: amount,
  For_Others: orElse(boolean, false),
  Others_Mobile_Number: shownText,
  /** The customer has to agree to `confirmation_popup` before the checkout opens. */
  show_confirmation: orElse(boolean, false),
  confirmation_popup: agreement,
});
export type ErrandVerifyData = Read<typeof errandVerifyData>;

/** A record with `sent`, which is how it came. */
const withSent = <F extends Parameters<typeof record>[0]>(fields: F) =>
  converted(record(fields), (found, sent) => ({...found, sent: sent as Sent<RecordShape<F>>}));

export const quotedItem = withSent({
  /** The same in every quotation of the errand. */
  id: needed(id),
  item_name: shownText,
  item_image: text,
  quantity: number,
  unit_price: money,
  total_price: money,
});
export type QuotedItem = Read<typeof quotedItem>;

export const serviceQuotation = withSent({
  id: needed(id),
  vendor_name: shownText,
  vendor_logo: text,
  vendor_location: shownText,
  items: orElse(list(quotedItem), []),
  delivery_charge: amount,
  service_charge: amount,
});
export type ServiceQuotation = Read<typeof serviceQuotation>;

/** What goes back with the choice: all as it came, and of every item whether it is wanted. */
export type ChosenQuotation = Omit<ServiceQuotation['sent'], 'items'> & {
  items: (QuotedItem['sent'] & {selected: boolean})[];
};

/** A buy-and-deliver errand before it is paid. */
export const errandDetail = record({
  image_placed: text,
  order: needed(
    record({
      id: needed(number),
      title: shownText,
      subtitle: shownText,
      /** 1 while no shop has answered yet. */
      order_status: needed(number),
      service_type: orElse(number, 1),
      items: orElse(list(record({quantity: orElse(number, 0), item_desc: shownText})), []),
    }),
  ),
  cancel_reasons: orElse(list(record({reason_id: needed(id), reason: shownText})), []),
  quotations: orElse(list(serviceQuotation), []),
});
export type ErrandDetail = Read<typeof errandDetail>;

const place = record({short: shownText});

/**
 * A paid errand. Of a parcel, `customer_name` and `vendor_phone_number` are the sender's, `vendor_name`
 * and `mobile_number` the recipient's.
 */
export const errandTrack = record({
  data: needed(
    record({
      ...trackedOrder.fields,
      /** 1 is buy and deliver, 2 pick and drop. */
      service_type: orElse(number, 1),
      /** 0 for an errand that is followed live. */
      Tracking_type: orElse(number, 0),
      delivery_by: number,
      phone_numbers: text,
    }),
  ),
  call_driver: orElse(boolean, false),
  show_chat_support: orElse(boolean, false),
  /** Seconds between two looks. */
  refresh_interval: number,
  status_steps: orderTrack.fields.status_steps,
  info_message: text,
  payment_summary: orderTrack.fields.payment_summary,
  feedback: ratingQuestions,
  Please_wait_your_order_is_currently_being_processed: text,
  addresses: record({pickup: place, dropoff: place}),
  Customer_details: record({
    customer_name: shownText,
    mobile_number: shownText,
    customer_address: shownText,
  }),
  order_details: orElse(
    record({
      vendor_name: shownText,
      service_name: shownText,
      order_summary: list(record({...summaryRow.fields, is_visible: orElse(boolean, true)})),
      isLiveLocationEnabled: boolean,
      isMarkerRotationEnabled: boolean,
    }),
    {vendor_name: '', service_name: ''},
  ),
});
export type ErrandTrack = Read<typeof errandTrack>;

/** The page that explains an errand before the first one. */
export const errandInfo = record({
  headerImage: text,
  title: shownText,
  subtitle: shownText,
  instructions: orElse(list(text), []),
  disclaimer: orElse(list(text), []),
});

/** Short pages with a picture each, about what an errand can do. */
const learn_more = orElse(list(card), []);
export const parcelConfig = record({on_boarding: errandInfo, learn_more});
/** As the operator nests it. */
export const purchaseConfig = record({on_boarding: record({info: errandInfo}), learn_more});
export type ParcelConfig = Read<typeof parcelConfig>;
export type PurchaseConfig = Read<typeof purchaseConfig>;
