import type {SignedIn} from '@dev-backend/guards';
import {canBeRepeated, EVENT_TICKETS, orderTotal, type TownOrder} from '@dev-backend/orders/order';
import {
  deliveredAt,
  isCurrentOrder,
  orderDriver,
  orderEta,
  type OrderStatus,
  orderStatus,
  orderWay,
  SCHEDULED,
  SHIPPING_DAYS,
} from '@dev-backend/orders/orderClock';
import {ratingFeedbackOf} from '@dev-backend/orders/ratingQuestions';
import {mayBeRated} from '@dev-backend/orders/ratings';
import {slotAt} from '@dev-backend/orders/slots';
import {flag, vendorRef} from '@dev-backend/shops/records';
import type {TownVendor} from '@dev-backend/shops/town';
import {RATION_SHOP} from '@dev-backend/tamween/rations';
import {addressRecord, bookOf, shippingRecord} from '@dev-backend/town/addresses';
import {findDriver} from '@dev-backend/town/drivers';
import {tilePicture, vendorLogo} from '@dev-backend/town/pictures';
import {postalAddress} from '@dev-backend/town/streets';
import {arabicMinutes, say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {ORDER_STATUS, PlatformType} from '@/constants/enumerations';
import type {orderTrack} from '@/records/orderTrack';
import type {Sent} from '@/records/shape';

import {markerPictures} from './markers';
import {billRows, orderedLine, orderMoney, paymentLines} from './orderGoods';
import {earningsOf, lateVoucher, onTimePromise} from './rewards';
import {CANCEL_REASONS, toldAt, UNPAID_TICKETS, WAITS_FOR_CHOICE, type Way} from './statusWords';

const {PLACED, ACCEPTED, PREPARATION, READY, OUT_FOR_DELIVERY, ARRIVED, DELIVERED} = ORDER_STATUS;

/** Until the order is ready. */
export const mayBeCancelled = (status: OrderStatus) => status < READY || status === SCHEDULED;

function wayOf(order: TownOrder, vendor: TownVendor): Way {
  if (vendor.platform === PlatformType.CHARITY) {
    return 'none';
  }
  return order.is_takeaway ? 'takeaway' : order.courier ? 'shipment' : 'delivery';
}

/** One end of an order's way, as the customer's address book or the map names it. */
export function addressAt({world, account, language}: SignedIn, end: TownOrder['to']) {
  const saved = bookOf(world, account.id).local.find(({id}) => id === end.address_id);
  if (saved) {
    const {address_label, location_name, custumer_address} = addressRecord(saved, language);
    return {location_name: address_label || location_name, custumer_address};
  }
  const {area, street} = postalAddress(end, language);
  return {location_name: area, custumer_address: street};
}

function addressOf(asked: SignedIn, {to}: TownOrder, way: Way) {
  if (way === 'shipment') {
    const {world, account, language} = asked;
    const {shipping} = bookOf(world, account.id);
    const far = shipping.find(({id}) => id === to.address_id) ?? shipping[0];
    const told = far && shippingRecord(far, language);
    return (
      told && {
        location_name: told.delivery_address_shortname,
        custumer_address: told.custumer_address,
      }
    );
  }
  return addressAt(asked, to);
}

/** The rider, and what the map shows. */
export function ridingFields(asked: SignedIn, order: TownOrder, status: OrderStatus, time: number) {
  const place = orderDriver(order, time);
  const driver = status >= READY && status <= ARRIVED ? findDriver(order.driver_id) : undefined;
  const road = orderWay(order);
  return {
    ...markerPictures(asked.origin),
    customer_lat: order.to.latitude.toFixed(6),
    customer_long: order.to.longitude.toFixed(6),
    driver_id: driver?.id ?? null,
    driver_name: driver?.name[asked.language] ?? null,
    driver_mobile_number: driver?.phone ?? null,
    driver_lat: place?.latitude.toFixed(6) ?? null,
    driver_long: place?.longitude.toFixed(6) ?? null,
    polyline: place
      ? [{latitude: place.latitude, longitude: place.longitude}, ...road.slice(place.leg + 1)]
      : road,
  };
}

export function timeFields(asked: SignedIn, order: TownOrder, way: Way, time: number) {
  const status = orderStatus(order, time);
  const isThere = status === (way === 'takeaway' ? READY : ARRIVED);
  const minutes = way === 'delivery' || way === 'takeaway' ? orderEta(order, time) : null;
  const etaUnit = say(['min', 'دقيقة'], asked);
  const label =
    way === 'takeaway'
      ? say(['Ready in', 'جاهز خلال'], asked)
      : say(['Arriving in', 'يصل خلال'], asked);
  const otherwise =
    way === 'shipment'
      ? `${SHIPPING_DAYS} ${say(['days', 'أيام'], asked)}`
      : say(toldAt(way, status).title, asked);
  const moment = (at: number | null) => (at === null ? null : new Date(at).toISOString());
  return {
    eta: minutes,
    etaUnit,
    within_message: minutes === null || isThere ? '' : label,
    eta_for_thank_you:
      minutes === null ? otherwise : say([`${minutes} min`, arabicMinutes(minutes)], asked),
    eta_label_for_thank_you:
      minutes === null && way !== 'shipment' ? say(['Your order', 'طلبك'], asked) : label,
    placed_at: moment(order.placed_at),
    preorder_date_time: slotAt(order.scheduled_for),
    delivered_time: moment(deliveredAt(order, time)),
  };
}

const STEP_STARTS = {
  takeaway: [PLACED, ACCEPTED, READY],
  other: [PLACED, ACCEPTED, ORDER_STATUS.PICKED_UP, ARRIVED],
};

export function trackReply(
  asked: SignedIn,
  order: TownOrder,
  vendor: TownVendor,
): Sent<typeof orderTrack> {
  const {world, language} = asked;
  const time = now(world).getTime();
  const status = orderStatus(order, time);
  const way = wayOf(order, vendor);
  const isUnderWay = status >= PLACED && status <= ARRIVED;
  const waitsForChoice = status === PREPARATION && order.missing.length > 0;
  const isUnpaidTicket =
    status === ORDER_STATUS.UNPAID &&
    order.lines.some(({product_id}) => product_id === EVENT_TICKETS);
  const {motif, title, line} = waitsForChoice
    ? WAITS_FOR_CHOICE
    : isUnpaidTicket
      ? UNPAID_TICKETS
      : toldAt(way, status);
  const isCooking = motif === '🛒' && vendor.platform === PlatformType.RESTAURANT;
  const starts = STEP_STARTS[way === 'takeaway' ? way : 'other'];
  const hasRider = way === 'delivery';
  const due = orderMoney(order, orderTotal(order));

  return {
    data: {
      id: order.id,
      order_status: status,
      platform_id: vendor.platform,
      message_title: say(title, asked),
      message: say(line, asked)
        .replace('{vendor}', say(vendor.name, asked))
        .replace('{driver}', findDriver(order.driver_id)?.name[language] ?? ''),
      status_image: tilePicture(asked, isCooking ? '🍳' : motif),
      ...timeFields(asked, order, way, time),
      ...(hasRider && ridingFields(asked, order, status, time)),
      has_suggestions: flag(waitsForChoice),
      rateTheOrder: mayBeRated(world, order),
      isTakeAwayOrder: flag(way === 'takeaway'),
      is_without_delivery: way === 'none',
      shipment_provider: way === 'shipment' ? Number(order.courier !== 'dhl') : null,
      vendor_id: vendor.id,
      vendor_lat: vendor.latitude,
      vendor_long: vendor.longitude,
      name_english: say(vendor.name, asked),
      name_arabic: vendor.name[1],
      rest_logo: vendorLogo(asked, vendor),
      vendor_phone_number: isCurrentOrder(order, time) ? `+974440${vendor.id}` : null,
      total_order_value: orderTotal(order),
      order_payment_mode: order.payment_mode,
    },
    order_details: {
      ...vendorRef(vendor, asked),
      order_status: status,
      vendor_name: say(vendor.name, asked),
      isTamweenOrder: vendor.id === RATION_SHOP,
      products: order.lines.map(one => orderedLine(asked, order, one)),
      order_summary: billRows(asked, order, hasRider || way === 'shipment'),
      isLiveLocationEnabled: 1,
      isMarkerRotationEnabled: true,
    },
    status_steps: starts.map((start, stage) => ({
      stage,
      is_active: start <= status,
      is_done: (starts[stage + 1] ?? DELIVERED) <= status,
    })),
    refresh_interval: 5,
    info_message:
      hasRider && order.payment_mode === 1 && status >= OUT_FOR_DELIVERY && status <= ARRIVED
        ? say([`Please have ${due} ready in cash.`, `يرجى تجهيز ${due} نقداً.`], asked)
        : null,
    Please_wait_your_order_is_currently_being_processed: say(
      ['Thank you! We’ll keep you posted.', 'شكراً لك! سنبقيك على اطلاع.'],
      asked,
    ),
    live_activity_notification_enabled: hasRider,
    Customer_details: addressOf(asked, order, way),
    payment_summary: paymentLines(asked, order),
    orderCancellEnable: mayBeCancelled(status),
    cancel_reasons: CANCEL_REASONS.map(words => ({reason: say(words, asked)})),
    need_show_re_order_button: !isCurrentOrder(order, time) && canBeRepeated(order),
    call_driver: 1,
    show_chat_support: true,
    feedback: ratingFeedbackOf(language),
    ...(way !== 'none' && earningsOf(asked, order)),
    ...(hasRider && isUnderWay && onTimePromise(asked)),
    ...(hasRider && status === DELIVERED && lateVoucher(asked, order)),
  };
}
