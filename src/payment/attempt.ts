import {phoneWallet} from '@/device/phoneWallet';
import type {WalletOutcome} from '@/device/phoneWallet/types';
import {defaultErrorText} from '@/services/api/errors';
import {fetchDibsyCardToken} from '@/services/cardVault';

import type {TypedCard} from './draft';
import {type Ending, failed, STOPPED, type Surroundings} from './ending';
import {settleEarlier} from './inquiry';
import {type Answer, follow, reasonToStop, send, usualAnswer} from './send';
import {Means, type Payment} from './types';

/** From the press of Pay to its one ending. */
export async function attempt(around: Surroundings, typed?: TypedCard): Promise<Ending> {
  const {host, text} = around;
  const pressed = around.draft();
  const earlier = await settleEarlier(around);
  if (earlier) {
    return earlier;
  }
  const check = host().check?.();
  if (typeof check === 'object') {
    around.showLoader();
  }
  if ((await check) === false) {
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

async function byNewCard(around: Surroundings, pressed: Payment, {card}: TypedCard) {
  const {host, text} = around;
  const answer = await fetchDibsyCardToken(card, host().rules.vault);
  if (answer.status === 'refused') {
    const words = text(
      'payment_card_not_accepted',
      'This card was not accepted. Check it, or try another.',
    );
    return failed({step: 'vault', reason: answer.reason}, words);
  }
  if (answer.status !== 'token') {
    return failed({step: 'vault'}, defaultErrorText());
  }
  // After a long wait the loader may be closed, and then the sheet: that calls the payment off.
  if (!around.isCardSheetOpen()) {
    return reasonToStop(around, pressed) ?? STOPPED;
  }
  around.showCardSheet(false);
  return follow(around, await send(around, {...pressed, cardToken: answer.cardToken}));
}

const OUTCOMES: Record<Answer['status'], WalletOutcome> = {
  paid: 'success',
  page: 'unknown',
  refused: 'fail',
  stopped: 'fail',
  unanswered: 'unknown',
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
    return failed({step: 'phoneWallet', reason: `${name}_error`}, notice);
  }
  if (sheet.status !== 'authorised') {
    return {status: 'unpaid', failure: {step: 'phoneWallet', reason: `${name}_${sheet.status}`}};
  }
  const token = {[isApple ? 'applePaymentToken' : 'googlePaymentToken']: sheet.token};
  const sent = await send(around, {...pressed, ...token});
  const answer = await usualAnswer(sent);
  await sheet.complete(answer ? OUTCOMES[answer.status] : 'unknown');
  return follow(around, sent);
}
