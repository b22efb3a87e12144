import {type OrderStatus, SCHEDULED} from '@dev-backend/orders/orderClock';
import type {Words} from '@dev-backend/words';

import {ORDER_STATUS} from '@/constants/enumerations';

/** "{vendor}" and "{driver}" stand for their names. */
export type Told = {motif: string; title: Words; line: Words};

export type Way = 'delivery' | 'takeaway' | 'shipment' | 'none';

const told = (motif: string, title: Words, line: Words): Told => ({motif, title, line});

const {UNPAID, PLACED, ACCEPTED, PREPARATION, READY, PICKED_UP} = ORDER_STATUS;
const {OUT_FOR_DELIVERY, ARRIVED, DELIVERED, CANCELLED, BAD_ORDER} = ORDER_STATUS;

const DELIVERY: Record<OrderStatus, Told> = {
  [UNPAID]: told(
    '💳',
    ['Waiting for payment', 'بانتظار الدفع'],
    [
      'We send your order to {vendor} as soon as it is paid. To pay, check out your basket again.',
      'نرسل طلبك إلى {vendor} فور إتمام الدفع. للدفع، افتح سلتك وأتمم الطلب من جديد.',
    ],
  ),
  [SCHEDULED]: told(
    '⏰',
    ['Scheduled', 'طلبك مجدول'],
    ['{vendor} will have it ready in good time.', 'سيجهّزه {vendor} في الوقت المناسب.'],
  ),
  [PLACED]: told(
    '🧾',
    ['Order placed', 'تم إرسال الطلب'],
    ['We have sent your order to {vendor}.', 'أرسلنا طلبك إلى {vendor}.'],
  ),
  [ACCEPTED]: told(
    '👍',
    ['Order accepted', 'تم قبول الطلب'],
    ['{vendor} has accepted your order.', 'قبِل {vendor} طلبك.'],
  ),
  [PREPARATION]: told(
    '🛒',
    ['Being prepared', 'قيد التحضير'],
    ['{vendor} is preparing your order.', 'يجهّز {vendor} طلبك الآن.'],
  ),
  [READY]: told(
    '🛍️',
    ['Ready', 'الطلب جاهز'],
    ['Your order is packed and waits for {driver}.', 'طلبك جاهز وبانتظار {driver}.'],
  ),
  [PICKED_UP]: told(
    '🛵',
    ['Picked up', 'استلمه المندوب'],
    ['{driver} has picked up your order.', 'طلبك الآن مع {driver}.'],
  ),
  [OUT_FOR_DELIVERY]: told(
    '🛵',
    ['On the way', 'في الطريق'],
    ['{driver} is on the way to you.', '{driver} في الطريق إليك.'],
  ),
  [ARRIVED]: told(
    '🏠',
    ['At your door', 'عند بابك'],
    ['{driver} has arrived with your order.', 'وصل طلبك مع {driver}.'],
  ),
  [DELIVERED]: told(
    '🎉',
    ['Delivered', 'تم التوصيل'],
    ['Enjoy your order!', 'نتمنى أن ينال طلبك إعجابك!'],
  ),
  [CANCELLED]: told(
    '😔',
    ['Order cancelled', 'تم إلغاء الطلب'],
    ['Anything you have paid is back in your wallet.', 'أعدنا أي مبلغ دفعته إلى محفظتك.'],
  ),
  [BAD_ORDER]: told(
    '😔',
    ['Not delivered', 'لم يتم التوصيل'],
    ['Customer care will be in touch.', 'سيتواصل معك فريق خدمة العملاء.'],
  ),
};

const IN_TRANSIT = told(
  '✈️ 📦',
  ['Shipped', 'تم الشحن'],
  ['Your parcel is with the courier, on its way to you.', 'شحنتك لدى شركة الشحن وفي طريقها إليك.'],
);
const PASSED_ON = told(
  '💝',
  ['Almost done', 'أوشكنا على الانتهاء'],
  ['{vendor} is completing your order.', 'يعمل {vendor} على إتمام طلبك.'],
);

const OTHER_WAYS: Record<Way, Partial<Record<OrderStatus, Told>>> = {
  delivery: {},
  takeaway: {
    [READY]: told(
      '🛍️',
      ['Ready for pick-up', 'جاهز للاستلام'],
      ['Give your order number at the counter.', 'اذكر رقم طلبك عند الاستلام.'],
    ),
    [DELIVERED]: {...DELIVERY[DELIVERED], title: ['Picked up', 'تم الاستلام']},
  },
  shipment: {
    [READY]: told(
      '📦',
      ['Packed', 'تم التغليف'],
      ['Your parcel waits for the courier.', 'شحنتك بانتظار شركة الشحن.'],
    ),
    [PICKED_UP]: IN_TRANSIT,
    [OUT_FOR_DELIVERY]: IN_TRANSIT,
    [ARRIVED]: IN_TRANSIT,
  },
  none: {
    [PREPARATION]: PASSED_ON,
    [READY]: PASSED_ON,
    [PICKED_UP]: PASSED_ON,
    [OUT_FOR_DELIVERY]: PASSED_ON,
    [ARRIVED]: PASSED_ON,
    [DELIVERED]: told('💝', ['Completed', 'اكتمل الطلب'], ['Thank you!', 'شكراً لك!']),
  },
};

/** Printed event tickets are in no basket. */
export const UNPAID_TICKETS = told('💳', DELIVERY[UNPAID].title, [
  'We send your order to {vendor} as soon as it is paid.',
  'نرسل طلبك إلى {vendor} فور إتمام الدفع.',
]);

export const WAITS_FOR_CHOICE = told(
  '🤔',
  ['Waiting for you', 'بانتظار اختيارك'],
  [
    '{vendor} goes on once you have chosen replacements.',
    'يتابع {vendor} التحضير بعد اختيارك البدائل.',
  ],
);

export const toldAt = (way: Way, status: OrderStatus) =>
  OTHER_WAYS[way][status] ?? DELIVERY[status];

export const CANCEL_REASONS: Words[] = [
  ['I ordered by mistake', 'طلبت عن طريق الخطأ'],
  ['I want to change my order', 'أريد تعديل طلبي'],
  ['The address is wrong', 'العنوان غير صحيح'],
  ['It takes too long', 'مدة الانتظار طويلة'],
  ['Another reason', 'سبب آخر'],
];
