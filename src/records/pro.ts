import {card, shownText, terms} from './common';
import {membership} from './customer';
import {paymentOptions} from './payment';
import {
  boolean,
  id,
  list,
  money,
  needed,
  number,
  oneOf,
  orElse,
  type Read,
  record,
  text,
} from './shape';

export enum PlanTypeId {
  SINGLE = 1,
  FAMILY = 2,
}

const yesOrNo = orElse(boolean, false);

export const proPlan = record({
  id: needed(number),
  name: shownText,
  /** The price, as a text. */
  amount: shownText,
  /** "QAR 30-QAR 15" is the old price and the new one. */
  description: shownText,
  image: text,
});
export type ProPlan = Read<typeof proPlan>;

const proPlanType = record({
  /** A `PlanTypeId`. */
  id: needed(number),
  title: shownText,
  banner: text,
  benefits: orElse(list(card), []),
  items: orElse(list(proPlan), []),
});
export type ProPlanType = Read<typeof proPlanType>;

/** Why a code, or the offer itself, is not for this customer. */
export const proRefusal = record({
  error: needed(oneOf('voucher_error', 'already_subscribed')),
  message: text,
  details: card,
});
export type ProRefusal = Read<typeof proRefusal>;

/** Texts of a sheet or an alert, with the label of what opens it. */
const actionData = record({label: text, title: text, description: text});
export type ActionData = Read<typeof actionData>;

export const proConfig = record({
  header: card,
  banners: orElse(list(record({image: needed(text), title: shownText})), []),
  plans: orElse(list(proPlanType), []),
  /** Offered beside the plans of every type. */
  custom_plans: record({items: orElse(list(proPlan), [])}),
  free_trial: record({description: shownText, icon: text}),
  pro_vendors: record({
    title: shownText,
    description: shownText,
    /** Columns of brands. */
    vendors: orElse(list(list(record({icon: needed(text)}))), []),
  }),
  faqs: list(record({question: needed(text), answer: shownText})),
  terms_and_conditions: terms,
  promo_code_enabled: yesOrNo,
  promo_code: record({action_data: actionData}),
  /** A voucher pays for the membership. */
  is_voucher_subscription: yesOrNo,
  voucher_code: text,
  /** These two come when an invitation was named. */
  benefits: orElse(list(card), []),
  invite: record({status: text, details: card}),
});
export type ProConfig = Read<typeof proConfig>;

export const proCashback = record({
  title: shownText,
  subtitle: shownText,
  description: shownText,
  header_image: text,
  terms_and_conditions: record({title: shownText, items: orElse(list(text), [])}),
});
export type ProCashback = Read<typeof proCashback>;

const member = record({
  id: needed(id),
  name: shownText,
  /** These two ask whether to remove the member. */
  title: shownText,
  description: shownText,
});
export type Member = Read<typeof member>;

const invitation = record({
  header: record({image: text}),
  steps: record({items: orElse(list(record({title: needed(text)})), [])}),
  invite_code: card,
  invite_link: text,
  invite_message: terms,
});
export type Invitation = Read<typeof invitation>;

export const proDetails = record({
  /** Absent for a customer without membership. */
  pro_data: membership,
  banner: text,
  savings: card,
  failed_payment: record({action: text, action_data: actionData}),
  terms_and_conditions: terms,
  rows: orElse(
    list(
      record({
        title: shownText,
        body: shownText,
        /** A state, such as "Active". */
        badge: text,
        action: record({type: text, data: actionData}),
      }),
    ),
    [],
  ),
  members: orElse(list(member), []),
  free_places: number,
  /** What the membership card offers: "upgrade" or "resubscribe". */
  extra: record({action: text}),
  invitation,
});
export type ProDetails = Read<typeof proDetails>;

/** What the card of the savings shows. Details may name the figure only beside the membership's type. */
export const savingsOf = (details: ProDetails | null) =>
  details?.savings?.title || details?.pro_data?.pro_savings || '0';

export const owesRenewal = (details: ProDetails | null) =>
  details?.failed_payment?.action === 'retry';

/** After a failed renewal, these details say that it has been paid. */
export const isPaidUp = (details: ProDetails) =>
  Boolean(details.pro_data?.pro_type) && !owesRenewal(details);

const paymentSchedule = record({
  title: shownText,
  items: orElse(list(record({title: shownText, description: shownText, is_active: yesOrNo})), []),
});
export type PaymentSchedule = Read<typeof paymentSchedule>;

/** What a plan, an upgrade or a change of card costs now, and how it may be paid. */
export const proCheck = record({
  ...paymentOptions.fields,
  total_price: needed(money),
  payment_schedule: paymentSchedule,
  /** Bold between two "#". */
  notice_banner: text,
  upgrade: boolean,
  changeCard: boolean,
});

/** What the checkout is opened with. It buys the plan that was verified, whichever is selected by then. */
export type ProCheckout = Read<typeof proCheck> & {
  subscription_id?: number;
  changeCardWithoutCheckout?: boolean;
};

export const couponSuccess = record({title: shownText, description: shownText, banner: text});
export type CouponReply = Read<typeof couponSuccess>;
