import {type Context, Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {cardsIn} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {charge, type Charged, payReplyOf} from '@dev-backend/payments/charge';
import {DECLINED} from '@dev-backend/payments/means';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {say, type Words} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {PaymentCode} from '@/constants/payment';
import {PlanTypeId} from '@/records/pro';
import {
  cardChangeCheckout,
  cardChangeVerify,
  paymentRetry,
  planVerify,
  subscribe,
} from '@/records/routes/pro';
import {roundToCents} from '@/utils/price/cents';

import {
  dateText,
  DAY_MS,
  endOf,
  type Membership,
  membershipOf,
  planOf,
  startMembership,
  unusedValue,
} from './memberships';
import {findPlan, type Plan, priceText} from './plans';
import {ALREADY_MEMBER, NO_MEMBER} from './words';

export const proPurchaseRoutes = new Hono<TownEnv>();

const title: Words = ['Movaro Pro', 'موفارو برو'];

/** An upgrade costs the family plan's price less what is left of the present plan. */
function quote(asked: SignedIn): {plan: Plan; due: number} | {words: Words} {
  const plan = findPlan(readNumber(asked.fields.subscription_id));
  if (!plan) {
    return {words: ['This plan is no longer offered.', 'لم تعد هذه الباقة متاحة.']};
  }
  if (!asked.account.pro) {
    return {plan, due: plan.price};
  }
  const held = membershipOf(asked);
  const isUpgrade = asked.fields.upgrade === true && plan.type === PlanTypeId.FAMILY;
  return held && isUpgrade && planOf(held).type === PlanTypeId.SINGLE
    ? {plan, due: Math.max(0, roundToCents(plan.price - unusedValue(asked.world, held)))}
    : {words: ALREADY_MEMBER};
}

function checkOf(asked: SignedIn, plan: Plan, due: number, renewal: number) {
  const line = (name: string, amount: number, is_active = false) => ({
    title: name,
    description: priceText(asked, amount),
    is_active,
  });
  const price = priceText(asked, plan.price);
  return {
    ...paymentOptionsOf(asked, due),
    total_price: due,
    // Renewals need a card that is kept, which the bank's debit page does not give.
    OP_QP: false,
    isEnableSaveTheCard: false,
    payment_schedule: {
      title: say(plan.name, asked),
      items: [
        line(say(['Today', 'اليوم'], asked), due, true),
        line(dateText(asked, renewal), plan.price),
        line(dateText(asked, renewal + plan.days * DAY_MS), plan.price),
      ],
    },
    notice_banner: say(
      [
        `Renews for #${price}# every ${plan.days} days, until you cancel.`,
        `يتجدد مقابل #${price}# كل ${plan.days} يوماً إلى أن تلغيه.`,
      ],
      asked,
    ),
  };
}

/** Once paid: a new card has been kept by then, as the last one. */
function meansOf({world, account, fields}: SignedIn): Membership['means'] {
  if (fields.applePaymentToken || fields.googlePaymentToken) {
    return {label: fields.applePaymentToken ? 'Apple Pay' : 'Google Pay'};
  }
  const cards = cardsIn(world)[account.id] ?? [];
  const card = cards.find(({id}) => id === readNumber(fields.token_id)) ?? cards.at(-1);
  return {label: `•••• ${card?.card_number.slice(-4) ?? ''}`, cardId: card?.id};
}

const answer = (
  asked: SignedIn,
  context: Context<TownEnv>,
  charged: Charged,
  heading: Words,
  message: Words,
) =>
  charged.status === 'refused'
    ? refuse(context, 400, charged.words)
    : {
        ...payReplyOf(asked, charged),
        ...(charged.status === 'paid' && {
          title_en: say(heading, asked),
          message_en: say(message, asked),
        }),
      };

const periodFromNow = ({world}: SignedIn, plan: Plan) => now(world).getTime() + plan.days * DAY_MS;
const owed = (held: Membership) => (held.hasFailedRenewal ? planOf(held).price : 0);

function renewIfOwed({world}: SignedIn, held: Membership) {
  if (held.hasFailedRenewal) {
    Object.assign(held, {since: now(world).getTime(), paid: owed(held), hasFailedRenewal: false});
  }
}

serveCustomer(proPurchaseRoutes, planVerify, (asked, context) => {
  const offer = quote(asked);
  return 'words' in offer
    ? refuse(context, 302, offer.words)
    : {data: checkOf(asked, offer.plan, offer.due, periodFromNow(asked, offer.plan))};
});

serveCustomer(proPurchaseRoutes, subscribe, (asked, context) => {
  const offer = quote(asked);
  if ('words' in offer) {
    return refuse(context, 302, offer.words);
  }
  const {plan, due} = offer;
  const onPaid = () => startMembership(asked, plan, plan.price, meansOf(asked));
  return answer(
    asked,
    context,
    charge(asked, {due, title, isDue: () => !('words' in quote(asked)), onPaid}),
    ['Welcome to Pro', 'أهلاً بك في برو'],
    ['Your benefits start with your next order.', 'تبدأ مزاياك مع طلبك القادم.'],
  );
});

serveCustomer(proPurchaseRoutes, cardChangeVerify, (asked, context) => {
  const held = membershipOf(asked);
  if (!held) {
    return refuse(context, 302, NO_MEMBER);
  }
  const renewal = held.hasFailedRenewal ? periodFromNow(asked, planOf(held)) : endOf(held);
  const check = checkOf(asked, planOf(held), owed(held), renewal);
  return {
    data: {
      ...check,
      changeCard: true,
      walletAmount: 0,
      applePayEnabled: false,
      googlePayEnabled: false,
    },
  };
});

serveCustomer(proPurchaseRoutes, cardChangeCheckout, (asked, context) => {
  const held = membershipOf(asked);
  if (!held) {
    return refuse(context, 302, NO_MEMBER);
  }
  const due = owed(held);
  const isDue = () => membershipOf(asked) === held && owed(held) === due;
  const onPaid = () => {
    held.means = meansOf(asked);
    renewIfOwed(asked, held);
  };
  return answer(
    asked,
    context,
    charge(asked, {due, title, isDue, onPaid}),
    ['Card changed', 'تم تغيير البطاقة'],
    ['Your renewals go to this card from now on.', 'ستُخصم التجديدات من هذه البطاقة من الآن.'],
  );
});

serveCustomer(proPurchaseRoutes, paymentRetry, (asked, context) => {
  const held = membershipOf(asked);
  if (!held?.hasFailedRenewal) {
    return refuse(context, 302, ['Nothing is due.', 'لا يوجد مبلغ مستحق.']);
  }
  const fields = {payment_type: PaymentCode.CARD, token_id: held.means?.cardId};
  const charged = charge(asked, {
    due: owed(held),
    fields,
    title,
    onPaid: () => renewIfOwed(asked, held),
  });
  return charged.status === 'paid'
    ? {message_en: say(['Your membership has been renewed.', 'تم تجديد عضويتك.'], asked)}
    : refuse(context, 400, DECLINED);
});
