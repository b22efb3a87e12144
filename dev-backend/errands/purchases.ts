import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {type OrderStatus, orderStatus} from '@dev-backend/orders/orderClock';
import {cancelOrder, placeOrder} from '@dev-backend/orders/orders';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {findProduct} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {bookOf} from '@dev-backend/town/addresses';
import {scenePicture, vendorLogo, warePicture} from '@dev-backend/town/pictures';
import {postalAddress} from '@dev-backend/town/streets';
import {say, type Words} from '@dev-backend/words';

import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import type {serviceQuotation} from '@/records/errand';
import {errandCancel, errandDetailGet, purchaseAsk, purchaseVerify} from '@/records/routes/errands';
import type {Sent} from '@/records/shape';

import {errandsIn, findErrand, recordsIn, timeIn, type WantedItem} from './errands';
import {isRefused, NO_ERRAND, pricePurchase} from './prices';
import {quoteItems, type TownQuotation} from './quotations';
import {verifyReplyOf} from './verifyReply';

export const purchaseRoutes = new Hono<TownEnv>();

/** From so many pieces on, the back end asks whether they fit. */
const MANY_PIECES = 10;

const itemsOf = (items: unknown): WantedItem[] =>
  recordsIn(items)
    .map(item => ({
      item_desc: readText(item.item_desc),
      quantity: readNumber(item.quantity) ?? 1,
    }))
    .filter(({item_desc, quantity}) => item_desc && quantity > 0);

serveCustomer(purchaseRoutes, purchaseAsk, (asked, context) => {
  const {world, account, language, fields} = asked;
  const address = bookOf(world, account.id).local.find(
    ({id}) => id === readNumber(fields.delivery_address),
  );
  const items = itemsOf(fields.items);
  if (!address) {
    return refuse(context, 302, [
      'Choose a saved address, so that the rider finds your door.',
      'اختر عنواناً محفوظاً ليصل المندوب إلى بابك.',
    ]);
  }
  if (items.length === 0) {
    return refuse(context, 302, ['Your list is empty.', 'قائمتك فارغة.']);
  }
  const pieces = items.reduce((sum, {quantity}) => sum + quantity, 0);
  if (pieces > MANY_PIECES && fields.is_confirmed !== true) {
    return {
      status: 200,
      confirmation_popup: {
        title: say(['That is a lot to carry', 'هذه كمية كبيرة'], asked),
        description: say(
          [
            `A rider's bag holds about ${MANY_PIECES} pieces. Larger lists take a little longer.`,
            `تتسع حقيبة المندوب لحوالي ${MANY_PIECES} قطع، وقد تستغرق القوائم الأكبر وقتاً أطول.`,
          ],
          asked,
        ),
        confirmText: say(['Send it anyway', 'إرسال على أي حال'], asked),
        cancelText: say(['Change the list', 'تعديل القائمة'], asked),
      },
    };
  }
  const {latitude, longitude} = address;
  const order = placeOrder(world, {
    customer_id: account.id,
    service_type: ServiceType.BUY_AND_DELIVER,
    from: {latitude, longitude},
    to: {latitude, longitude, address_id: address.id},
    language,
    started_at: null,
  });
  errandsIn(world)[order.id] = {
    comment: readText(fields.comment),
    purchase: {items, quotations: quoteItems(world, order.id, items, address)},
  };
  return {status: 200, id: order.id, order_id: order.id};
});

const REASONS: Words[] = [
  ['I no longer need it', 'لم أعد بحاجة إليه'],
  ['I want to change my list', 'أريد تعديل قائمتي'],
  ['The offers are too expensive', 'العروض غالية'],
  ['It takes too long', 'مدة الانتظار طويلة'],
  ['Another reason', 'سبب آخر'],
];

function quotationRecord(
  asked: SignedIn,
  {vendor_id, items, ...quotation}: TownQuotation,
): Sent<typeof serviceQuotation> {
  const {world, language} = asked;
  const vendor = vendorsIn(world)[vendor_id];
  return {
    ...quotation,
    vendor_name: vendor?.name[language],
    vendor_logo: vendor && vendorLogo(asked, vendor),
    vendor_location: vendor && postalAddress(vendor, language).area,
    items: items.map(({product_id = 0, item_desc, ...item}) => {
      const product = findProduct(world, product_id)?.product;
      return {
        ...item,
        item_name: product?.name[language] ?? item_desc,
        item_image: product
          ? warePicture(asked, product)
          : scenePicture(asked, 'square', '🛍️', item.id),
        total_price: item.unit_price * item.quantity,
      };
    }),
  };
}

type Told = {motif: string; title: Words; line: Words};

const {ACCEPTED, PREPARATION, CANCELLED} = ORDER_STATUS;

/** What the customer is told about a request at each status, and the picture for it. */
const TOLD: Partial<Record<OrderStatus, Told>> = {
  [ACCEPTED]: {
    // Alone, because the page that says "sent" shows only the middle of it.
    motif: '📝',
    title: ['We are asking the shops', 'نسأل المتاجر الآن'],
    line: [
      'Their offers arrive here in a moment. You pay only when you choose one.',
      'ستصلك عروضهم هنا بعد لحظات، ولا تدفع إلا عندما تختار أحدها.',
    ],
  },
  [PREPARATION]: {
    motif: '🛍️ 🏷️ 🏪',
    title: ['Your offers are here', 'وصلت عروضك'],
    line: ['Compare them, and choose the shop you like.', 'قارن بينها واختر المتجر الذي يناسبك.'],
  },
  [CANCELLED]: {
    motif: '🛍️',
    title: ['Request cancelled', 'أُلغي الطلب'],
    line: ['Nothing was charged.', 'لم يُخصم أي مبلغ.'],
  },
};
const PAID: Told = {
  motif: '🛵 🛍️',
  title: ['Paid and under way', 'تم الدفع والطلب قيد التنفيذ'],
  line: ['Follow your rider to the door.', 'تابع المندوب حتى بابك.'],
};

serveCustomer(purchaseRoutes, errandDetailGet, (asked, context) => {
  const {world, fields} = asked;
  const {order, errand} = findErrand(asked, readNumber(fields.order_id)) ?? {};
  if (!order || !errand?.purchase) {
    return refuse(context, 404, NO_ERRAND);
  }
  const {items, quotations} = errand.purchase;
  const status = orderStatus(order, timeIn(world));
  const {motif, title, line} = TOLD[status] ?? PAID;
  return {
    status: 200,
    image_placed: scenePicture(asked, 'cover', motif, order.id),
    order: {
      id: order.id,
      title: say(title, asked),
      subtitle: say(line, asked),
      order_status: status,
      service_type: order.service_type,
      items,
    },
    cancel_reasons: REASONS.map((reason, index) => ({
      reason_id: index + 1,
      reason: say(reason, asked),
    })),
    quotations: status === ACCEPTED ? [] : quotations.map(one => quotationRecord(asked, one)),
  };
});

serveCustomer(purchaseRoutes, purchaseVerify, (asked, context) => {
  const priced = pricePurchase(asked);
  return isRefused(priced)
    ? refuse(context, 302, priced.words)
    : {status: 200, ...verifyReplyOf(asked, priced)};
});

/** Until it has been paid. */
serveCustomer(purchaseRoutes, errandCancel, (asked, context) => {
  const {world, fields} = asked;
  const {order} = findErrand(asked, readNumber(fields.order_id)) ?? {};
  if (!order) {
    return refuse(context, 404, NO_ERRAND);
  }
  if (orderStatus(order, timeIn(world)) > PREPARATION) {
    return refuse(context, 302, [
      'It is too late to cancel: your rider is on the way.',
      'فات وقت الإلغاء: المندوب في الطريق.',
    ]);
  }
  cancelOrder(world, order);
  return {status: 200, message: say(['Your request is cancelled.', 'تم إلغاء طلبك.'], asked)};
});
