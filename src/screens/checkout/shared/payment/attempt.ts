import {phoneWallet} from '@/device/phoneWallet';
import type {WalletOutcome} from '@/device/phoneWallet/types';
import {defaultErrorText, isCancelled, isCertainRefusal} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {fetchDibsyCardToken} from '@/services/cardVault';
import {reportIfOwnFault} from '@/services/reportError';

import {isSamePayment, type TypedCard} from './draft';
import type {OpenPage, PageResult} from './page/types';
import {
  Means,
  type Paid,
  type PaidBy,
  type Payment,
  type PaymentFailure,
  type PaymentHost,
  type PaymentReply,
} from './types';

/** Apple's sheet gives up after 30 seconds. */
const APPLE_PAY_TIMEOUT_MS = 25_000;

/** What an attempt needs of its screen. Each call answers for the present moment. */
export type Surroundings = {
  host: () => PaymentHost;
  draft: () => Payment | undefined;
  /** The same customer still looks at the checkout. */
  isWatched: () => boolean;
  /** Set while the last request may have been paid unseen. It outlasts the attempt. */
  isInDoubt: {current: boolean};
  text: (key: string, english?: string) => string;
  showLoader: () => void;
  showCardSheet: (isOpen: boolean) => void;
  showPage: (page: OpenPage) => Promise<PageResult>;
};

export type Ending =
  | {status: 'paid'; paid: Paid; road: PaidBy['road']}
  | {
      status: 'unpaid';
      notice?: string;
      /** Why the vault has refused the card, for the card sheet, which is still open. */
      cardRefusal?: string;
      failure?: PaymentFailure;
      leaves?: boolean;
    };

const STOPPED: Ending = {status: 'unpaid'};

const failed = (step: PaymentFailure['step'], notice: string, reason = notice): Ending => ({
  status: 'unpaid',
  notice,
  failure: {step, reason},
});

/** From the press of Pay to its one ending. */
export async function attempt(around: Surroundings, typed?: TypedCard): Promise<Ending> {
  const {host, text} = around;
  const pressed = around.draft();
  const earlier = around.isInDoubt.current ? await settleDoubt(around) : undefined;
  if (earlier) {
    return earlier;
  }
  if ((await host().check?.()) === false) {
    return STOPPED;
  }
  if (!pressed) {
    const notice = text('Please_choose_any_payment_methord', 'Please choose a payment method');
    return {status: 'unpaid', notice};
  }
  if (pressed.means === Means.NEW_CARD && !typed) {
    around.showCardSheet(around.isWatched());
    return STOPPED;
  }
  around.showLoader();
  if ((await host().confirm?.(pressed)) === false) {
    return STOPPED;
  }
  const stop = reasonToStop(around, pressed);
  if (stop) {
    return stop;
  }
  if (pressed.means === Means.APPLE_PAY || pressed.means === Means.GOOGLE_PAY) {
    return byPhoneWallet(around, pressed);
  }
  return pressed.means === Means.NEW_CARD && typed
    ? byNewCard(around, pressed, typed)
    : follow(around, pressed, await send(around, pressed));
}

/** Asked after every wait: what is sent is what the customer saw as they pressed. */
function reasonToStop({isWatched, draft, text}: Surroundings, pressed: Payment) {
  if (!isWatched()) {
    return STOPPED;
  }
  const notice = text('payment_amount_changed', 'The amount has changed. Please check it and pay.');
  return isSamePayment(pressed, draft()) ? undefined : ({status: 'unpaid', notice} as const);
}

async function byNewCard(around: Surroundings, pressed: Payment, {card}: TypedCard) {
  const {host, text} = around;
  const answer = await fetchDibsyCardToken(card, host().rules.vault);
  if (answer.status === 'refused') {
    const words = text(
      'payment_card_not_accepted',
      'This card was not accepted. Check it, or try another.',
    );
    const failure = {step: 'vault', reason: answer.reason ?? words} as const;
    const told = host().alertsCardRefusal ? {notice: words} : {cardRefusal: words};
    return {status: 'unpaid', failure, ...told} as const;
  }
  if (answer.status !== 'token') {
    return failed('vault', defaultErrorText());
  }
  around.showCardSheet(false);
  const payment = {...pressed, cardToken: answer.cardToken};
  return reasonToStop(around, pressed) ?? follow(around, payment, await send(around, payment));
}

const OUTCOMES: Record<Answer['status'], WalletOutcome> = {
  paid: 'success',
  page: 'unknown',
  refused: 'fail',
  unanswered: 'fail',
};

async function byPhoneWallet(around: Surroundings, pressed: Payment): Promise<Ending> {
  const {text} = around;
  const isApple = pressed.means === Means.APPLE_PAY;
  const name = isApple ? 'apple_pay' : 'google_pay';
  const sheet = await phoneWallet
    .pay({
      kind: isApple ? 'applePay' : 'googlePay',
      cents: pressed.shares.rest,
      currency: around.host().currency,
      label: text('Movaro', 'Movaro'),
      isWanted: around.isWatched,
    })
    .catch(() => undefined);
  if (!sheet) {
    const notice = text('something_wrong_try_again', 'Something went wrong. Try again');
    return failed('phoneWallet', notice, `${name}_error`);
  }
  if (sheet.status !== 'authorised') {
    return {status: 'unpaid', failure: {step: 'phoneWallet', reason: `${name}_${sheet.status}`}};
  }
  const stop = reasonToStop(around, pressed);
  if (stop) {
    await sheet.complete('fail');
    return stop;
  }
  const payment = isApple
    ? {...pressed, applePaymentToken: sheet.token, timeout: APPLE_PAY_TIMEOUT_MS}
    : {...pressed, googlePaymentToken: sheet.token};
  const answer = await send(around, payment);
  await sheet.complete(OUTCOMES[answer.status]);
  return follow(around, payment, answer);
}

type Answer = PaymentReply | {status: 'unanswered'; message: string};

/** Only a 3xx, a 4xx or a reply that gives its reason says for certain that nothing was charged. Never rejects. */
async function send({host, isInDoubt}: Surroundings, payment: Payment): Promise<Answer> {
  isInDoubt.current = false;
  try {
    const reply = await host().send(payment);
    // Neither paid, nor a page, nor a reason: the reply has lost what it was to say.
    return reply.status === 'refused' && !reply.message
      ? {status: 'unanswered', message: defaultErrorText()}
      : reply;
  } catch (error) {
    reportIfOwnFault('Paying', error);
    const isCertain = isCertainRefusal(error);
    const message = isCancelled(error) ? '' : replyText(error, '');
    return {status: isCertain ? 'refused' : 'unanswered', message: message || defaultErrorText()};
  }
}

async function follow(around: Surroundings, payment: Payment, answer: Answer): Promise<Ending> {
  switch (answer.status) {
    case 'paid':
      return {status: 'paid', paid: answer, road: 'reply'};
    case 'refused':
      return failed('request', answer.message || defaultErrorText());
    case 'unanswered':
      return (await lookAgain(around)) ?? failed('request', answer.message);
    case 'page':
      return around.isWatched() ? byPage(around, {...answer, payment}) : STOPPED;
  }
}

/** For a payment that may have gone through unseen. Gives `ifUnknown` when the host cannot look. */
async function lookAgain({host, isInDoubt}: Surroundings, ifUnknown?: Ending) {
  try {
    const paid = await host().reload?.();
    isInDoubt.current = !paid;
    return paid ? ({status: 'paid', paid, road: 'reload'} as const) : undefined;
  } catch (error) {
    reportIfOwnFault('Reloading after a payment', error);
    isInDoubt.current = true;
    return ifUnknown;
  }
}

const unknownOutcome = ({text}: Surroundings): Ending => ({
  status: 'unpaid',
  notice: text(
    'payment_outcome_unknown',
    'We cannot tell yet whether your last payment went through. Please check before you pay again.',
  ),
});

/** A request that has timed out may still have been at work when the host first looked. */
function settleDoubt(around: Surroundings) {
  around.showLoader();
  return lookAgain(around, unknownOutcome(around));
}

/** A page has said that it was paid. */
async function claimed(around: Surroundings, paid: Paid, road: PaidBy['road']): Promise<Ending> {
  const isTrue = !around.host().checksPages || (await lookAgain(around));
  return isTrue ? {status: 'paid', paid, road} : unknownOutcome(around);
}

async function byPage(around: Surroundings, page: OpenPage): Promise<Ending> {
  const {text} = around;
  const result = await around.showPage(page);
  switch (result.status) {
    case 'paid':
      return claimed(around, result, 'link');
    case 'closedPaid':
      return claimed(around, {status: 'paid', id: page.id, message: page.message}, 'closedPage');
    case 'cancelled':
      return failed('cancelled', text('Payment_mode_has_been_cancelled', 'Payment cancelled'));
    case 'failed':
      return failed('page', result.message || text('payment_failed_notice', 'Payment failed'));
    case 'closedUnpaid':
    case 'abandoned': {
      const step = result.status === 'abandoned' ? 'cancelled' : 'closedPage';
      const failure = {step, reason: 'payment_webview_failed'} as const;
      const leaves = around.host().rules.leavesWithPage;
      return (await lookAgain(around)) ?? {status: 'unpaid', failure, leaves};
    }
  }
}
