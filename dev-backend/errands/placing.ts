import {type Context, Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {balanceOf} from '@dev-backend/checkout/means';
import {noteUsualTip} from '@dev-backend/checkout/offers';
import {CASH_MODES} from '@dev-backend/checkout/paymentCheck';
import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {nextOrderId, ordersOf, payOrder, placeOrder} from '@dev-backend/orders/orders';
import {timeOfSlot} from '@dev-backend/orders/slots';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {say, type Words} from '@dev-backend/words';

import {parcelPlace, purchasePay} from '@/records/routes/errands';
import {boolean} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

import {errandsIn, findErrand, timeIn} from './errands';
import {readParcel} from './parcels';
import {
  isRefused,
  NO_ERRAND,
  orderFieldsOf,
  type PricedErrand,
  priceParcel,
  pricePurchase,
} from './prices';

export const placingRoutes = new Hono<TownEnv>();

const NO_TIP: Words = ['This errand takes no such tip.', 'لا تقبل هذه المهمة هذه الإكرامية.'];
const NO_SLOT: Words = ['Please choose a delivery time.', 'يرجى اختيار موعد للتوصيل.'];
const NO_RECIPIENT: Words = ['Please name the recipient’s number.', 'يرجى إدخال رقم المستلم.'];

/** What the customer has added at the checkout, or why it cannot be taken. */
function choicesOf({world, fields}: SignedIn) {
  const payment_mode = readNumber(fields.order_payment_mode) ?? 0;
  const tip = readNumber(fields.tip_amount) ?? 0;
  const scheduled_for =
    fields.is_pre_order === true ? timeOfSlot(readText(fields.preorder_date_time)) : null;
  if (tip < 0 || (tip > 0 && CASH_MODES.includes(payment_mode))) {
    return {fault: NO_TIP};
  }
  if (scheduled_for !== null && !(scheduled_for > timeIn(world))) {
    return {fault: NO_SLOT};
  }
  return fields.For_Others === true && !readText(fields.Others_Mobile_Number)
    ? {fault: NO_RECIPIENT}
    : {payment_mode, tip, scheduled_for};
}

type Placing = {
  id: number;
  /** The order that waits for the payment: a purchase's own, or one that is made for the parcel. */
  order: () => TownOrder;
  title: Words;
};

/** Takes one payment for the errand as it is priced now. A refusal changes nothing. */
function payErrand(
  asked: SignedIn,
  context: Context<TownEnv>,
  priced: PricedErrand,
  {id, order, title}: Placing,
) {
  const {world, account, language, fields} = asked;
  const choices = choicesOf(asked);
  if (choices.fault) {
    return refuse(context, 400, choices.fault);
  }
  const due = roundToCents(priced.total + choices.tip);
  const wallet_share = Math.min(due, balanceOf(asked));
  const isFirstOrder = !ordersOf(world, account.id).some(({started_at}) => started_at !== null);
  const charged = charge(asked, {
    due,
    stated: readNumber(fields.total_amount),
    title,
    result: {name: 'order_id', id},
    isDue: () => order().started_at === null,
    onPaid() {
      const errand = errandsIn(world)[id];
      if (errand?.purchase) {
        errand.purchase.chosen = priced.quotation?.id;
        errand.comment = readText(fields.comment) || errand.comment;
      }
      Object.assign(order(), orderFieldsOf(priced), choices, {wallet_share, language});
      payOrder(world, order());
      if (!CASH_MODES.includes(choices.payment_mode)) {
        noteUsualTip(asked, choices.tip, boolean.read(fields.save_tip_amount));
      }
    },
  });
  return charged.status === 'refused'
    ? refuse(context, 400, charged.words)
    : {
        ...payReplyOf(asked, charged),
        status: 200,
        message_en: say(['Your errand is under way.', 'بدأنا بتنفيذ طلبك.'], asked),
        order_id: order().id,
        isFirstOrder,
      };
}

/** Made for its payment, and only once that is accepted or waits for its page. */
function parcelOrder(asked: SignedIn, priced: PricedErrand, id: number) {
  const {world, account} = asked;
  let made: TownOrder | undefined;
  return function order(): TownOrder {
    if (!made) {
      errandsIn(world)[id] = readParcel(asked);
      const waiting = {customer_id: account.id, started_at: null};
      made = placeOrder(world, {...orderFieldsOf(priced), ...waiting});
    }
    return made;
  };
}

serveCustomer(placingRoutes, parcelPlace, (asked, context) => {
  const priced = priceParcel(asked);
  if (isRefused(priced)) {
    return refuse(context, 302, priced.words);
  }
  const id = nextOrderId(asked.world);
  const order = parcelOrder(asked, priced, id);
  return payErrand(asked, context, priced, {id, order, title: ['Pick and drop', 'استلام وتوصيل']});
});

serveCustomer(placingRoutes, purchasePay, (asked, context) => {
  const {order} = findErrand(asked, readNumber(asked.fields.order_id)) ?? {};
  if (!order) {
    return refuse(context, 404, NO_ERRAND);
  }
  const priced = pricePurchase(asked);
  return isRefused(priced)
    ? refuse(context, 302, priced.words)
    : payErrand(asked, context, priced, {
        id: order.id,
        order: () => order,
        title: ['Buy for me', 'اشترِ لي'],
      });
});
