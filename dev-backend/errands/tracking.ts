import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {type OrderStatus, orderStatus, SCHEDULED} from '@dev-backend/orders/orderClock';
import {ratingFeedbackOf} from '@dev-backend/orders/ratingQuestions';
import {mayBeRated} from '@dev-backend/orders/ratings';
import {billRows, paymentLines} from '@dev-backend/orders/tracking/orderGoods';
import {addressAt, ridingFields, timeFields} from '@dev-backend/orders/tracking/trackReply';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {vendorsIn} from '@dev-backend/shops/town';
import {findDriver} from '@dev-backend/town/drivers';
import {tilePicture, vendorLogo} from '@dev-backend/town/pictures';
import {addressLine} from '@dev-backend/town/streets';
import {say, type Words} from '@dev-backend/words';

import {ORDER_STATUS} from '@/constants/enumerations';
import {errandTrackGet} from '@/records/routes/errands';
import {roundToCents} from '@/utils/price/cents';

import {findErrand, timeIn, type TownErrand} from './errands';
import {NO_ERRAND} from './prices';

export const errandTrackingRoutes = new Hono<TownEnv>();

/** "{driver}" and "{shop}" stand for their names. */
type Told = readonly [motif: string, title: Words, line: Words];

const {PICKED_UP, OUT_FOR_DELIVERY, ARRIVED, DELIVERED, CANCELLED} = ORDER_STATUS;

const WAITS: Told = [
  '💳',
  ['Waiting for payment', 'بانتظار الدفع'],
  ['We send a rider as soon as it is paid.', 'نرسل المندوب فور إتمام الدفع.'],
];
const ALWAYS: Partial<Record<OrderStatus, Told>> = {
  [SCHEDULED]: [
    '⏰',
    ['Scheduled', 'المهمة مجدولة'],
    ['Your rider sets out in good time.', 'سينطلق المندوب في الوقت المناسب.'],
  ],
  [CANCELLED]: [
    '😔',
    ['Errand cancelled', 'أُلغيت المهمة'],
    ['Anything you have paid is back in your wallet.', 'أعدنا أي مبلغ دفعته إلى محفظتك.'],
  ],
};
const PARCEL: Partial<Record<OrderStatus, Told>> = {
  ...ALWAYS,
  [PICKED_UP]: [
    '📦',
    ['Picking up', 'جارٍ الاستلام'],
    ['{driver} is picking up your parcel.', 'يستلم {driver} غرضك الآن.'],
  ],
  [OUT_FOR_DELIVERY]: [
    '🛵',
    ['On the way', 'في الطريق'],
    ['{driver} is on the way with your parcel.', '{driver} في الطريق مع غرضك.'],
  ],
  [ARRIVED]: [
    '🏠',
    ['At the door', 'عند الباب'],
    ['{driver} is handing over your parcel.', 'يسلّم {driver} غرضك الآن.'],
  ],
  [DELIVERED]: [
    '🎉',
    ['Delivered', 'تم التوصيل'],
    ['Your parcel has arrived safely.', 'وصل غرضك بأمان.'],
  ],
};
const PURCHASE: Partial<Record<OrderStatus, Told>> = {
  ...ALWAYS,
  [PICKED_UP]: [
    '🛍️',
    ['Shopping for you', 'جارٍ الشراء'],
    ['{driver} is buying your items at {shop}.', 'يشتري {driver} أغراضك من {shop} الآن.'],
  ],
  [OUT_FOR_DELIVERY]: [
    '🛵',
    ['On the way', 'في الطريق'],
    ['{driver} is on the way to you.', '{driver} في الطريق إليك.'],
  ],
  [ARRIVED]: [
    '🏠',
    ['At your door', 'عند بابك'],
    ['{driver} has arrived with your items.', 'وصل {driver} ومعه أغراضك.'],
  ],
  [DELIVERED]: [
    '🎉',
    ['Delivered', 'تم التوصيل'],
    ['Enjoy your shopping!', 'نتمنى أن تنال مشترياتك إعجابك!'],
  ],
};

const STEPS = [PICKED_UP, OUT_FOR_DELIVERY, ARRIVED];

/** Whom the shop of the chosen quotation, or the two ends of a parcel's way, belong to. */
function partiesOf(asked: SignedIn, {parcel, purchase}: TownErrand) {
  const {world, account, language} = asked;
  const chosen = purchase?.quotations.find(({id}) => id === purchase.chosen);
  const shop = vendorsIn(world)[chosen?.vendor_id ?? 0];
  return {
    chosen,
    shop,
    sender: parcel?.pickup ?? {name: account.first_name, phone: null},
    recipient: parcel?.dropoff ?? {name: shop?.name[language], phone: account.mobile_number},
  };
}

/** The order holds one amount for the way and the shopping; the checkout has named them apart. */
function errandBill(asked: SignedIn, order: TownOrder, service = 0) {
  // A parcel has no goods to pay for.
  const rows = billRows(asked, order, true).filter(
    ({id, value}) => id !== 'sub_total' || value > 0,
  );
  return rows.flatMap(row =>
    row.id === 'delivery_charge' && service > 0
      ? [
          {...row, value: roundToCents(row.value - service)},
          {
            ...row,
            id: 'service_charge',
            label: say(['Service fee', 'رسوم الخدمة'], asked),
            value: service,
          },
        ]
      : [row],
  );
}

function trackErrand(asked: SignedIn, order: TownOrder, errand: TownErrand) {
  const {world, language} = asked;
  const time = timeIn(world);
  const status = orderStatus(order, time);
  const [motif, title, line] = (errand.parcel ? PARCEL : PURCHASE)[status] ?? WAITS;
  const {chosen, shop, sender, recipient} = partiesOf(asked, errand);
  const driver = findDriver(order.driver_id);
  const riding = ridingFields(asked, order, status, time);
  const lineOf = (end: TownOrder['to']) => {
    const {custumer_address, location_name} = addressAt(asked, end);
    // A saved address names its part of town itself.
    return addressLine([custumer_address, end.address_id ? '' : location_name], language);
  };
  const dropoff = lineOf(order.to);
  return {
    data: {
      id: order.id,
      service_type: order.service_type,
      order_status: status,
      Tracking_type: order.courier ? 1 : 0,
      shipment_provider: order.courier ? Number(order.courier !== 'dhl') : null,
      message_title: say(title, asked),
      message: say(line, asked)
        .replace('{driver}', driver?.name[language] ?? '')
        .replace('{shop}', shop?.name[language] ?? ''),
      status_image: tilePicture(asked, motif),
      ...timeFields(asked, order, 'delivery', time),
      ...riding,
      // Empty texts hide the rider's card.
      driver_name: riding.driver_name ?? '',
      phone_numbers: driver?.phone,
      rateTheOrder: mayBeRated(world, order),
      vendor_lat: order.from.latitude,
      vendor_long: order.from.longitude,
      name_english: shop?.name[language] ?? say(['Pick-up', 'مكان الاستلام'], asked),
      rest_logo: shop ? vendorLogo(asked, shop) : tilePicture(asked, '📦'),
      vendor_phone_number: sender.phone,
      order_payment_mode: order.payment_mode,
    },
    call_driver: true,
    show_chat_support: true,
    refresh_interval: 5,
    status_steps: STEPS.map((start, stage) => ({
      stage,
      is_active: start <= status,
      is_done: (STEPS[stage + 1] ?? DELIVERED) <= status,
    })),
    payment_summary: paymentLines(asked, order),
    feedback: ratingFeedbackOf(language)[0]?.rider,
    Please_wait_your_order_is_currently_being_processed: say(
      ['Thank you! We’ll keep you posted.', 'شكراً لك! سنبقيك على اطلاع.'],
      asked,
    ),
    addresses: {
      pickup: {short: lineOf(order.from)},
      dropoff: {short: dropoff},
    },
    Customer_details: {
      customer_name: sender.name,
      mobile_number: recipient.phone,
      customer_address: dropoff,
    },
    order_details: {
      vendor_name: recipient.name,
      service_name: errand.parcel
        ? say(['Pick and drop', 'استلام وتوصيل'], asked)
        : say(['Buy for me', 'اشترِ لي'], asked),
      order_summary: errandBill(asked, order, chosen?.service_charge),
      isLiveLocationEnabled: true,
      isMarkerRotationEnabled: true,
    },
  };
}

serveCustomer(errandTrackingRoutes, errandTrackGet, (asked, context) => {
  const {order, errand} = findErrand(asked, readNumber(asked.fields.order_id)) ?? {};
  return order && errand ? trackErrand(asked, order, errand) : refuse(context, 404, NO_ERRAND);
});
