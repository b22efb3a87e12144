import {phoneWallet} from '@/device/phoneWallet';
import type {WalletOutcome} from '@/device/phoneWallet/types';
import {defaultErrorText} from '@/services/api/errors';
import {fetchDibsyCardToken} from '@/services/cardVault';

import {isSamePayment, type TypedCard} from './draft';
import {type Ending, failed, STOPPED, type Surroundings} from './ending';
import {type Answer, findEarlierPayment, follow, send} from './outcome';
import {Means, type Payment} from './types';

/** Apple's sheet gives up after 30 seconds. */
const APPLE_PAY_TIMEOUT_MS = 25_000;

/** From the press of Pay to its one ending. */
export async function attempt(around: Surroundings, typed?: TypedCard): Promise<Ending> {
  const {host, text} = around;
  const pressed = around.draft();
  const earlier = await findEarlierPayment(around);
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
    : follow(around, await send(around, pressed));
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
  return reasonToStop(around, pressed) ?? follow(around, await send(around, payment));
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
  const sent = await send(around, payment);
  await sheet.complete(OUTCOMES[sent.answer.status]);
  return follow(around, sent);
}
