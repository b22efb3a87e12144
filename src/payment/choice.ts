import {PaymentCode, WITH_WALLET} from '@/constants/payment';
import type {Id} from '@/records/shape';
import {cents} from '@/utils/price/cents';

import {amountDue, kindOf, split} from './amountDue';
import {type Choice, Means, type PaymentHost, type Shares} from './types';

/** What a choice is judged by. `offer.means` holds only what host and phone can do. */
export type Terms = Pick<PaymentHost, 'offer' | 'bill' | 'rules'>;

const NOTHING: Choice = {means: null, wallet: false};
const WALLET_ALONE: Choice = {means: Means.WALLET, wallet: true};
/** The wallet pays its part, and what pays the rest is still to be chosen. */
const WALLET_AND_NOTHING: Choice = {means: null, wallet: true};

const dueWith = ({bill}: Terms, means: Means | null) =>
  amountDue(bill(kindOf(means)), kindOf(means));

export const walletCovers = (terms: Terms, means: Means | null = Means.WALLET) =>
  dueWith(terms, means) <= cents(terms.offer.balance);

export const hasWallet = ({offer}: Terms) =>
  offer.means.includes(Means.WALLET) && cents(offer.balance) > 0;

export const isFree = (terms: Terms) =>
  terms.offer.isFree === true && dueWith(terms, Means.WALLET) === 0;

/** Whether there is a row to choose; an empty wallet is none, nor are saved cards without a card. */
export const hasMeans = (terms: Terms) =>
  isFree(terms) ||
  hasWallet(terms) ||
  terms.offer.means.some(
    means => means !== Means.WALLET && (means !== Means.SAVED_CARD || terms.offer.cards.length > 0),
  );

export const sharesOf = (choice: Choice, terms: Terms): Shares =>
  split(dueWith(terms, choice.means), choice, cents(terms.offer.balance));

function isOffered({means, cardId}: Choice, {offer}: Terms) {
  const isThere = means !== Means.SAVED_CARD || offer.cards.some(({id}) => id === cardId);
  return means === null || (offer.means.includes(means) && isThere);
}

function firstOffered(terms: Terms): Choice {
  const choices = terms.rules.preferred.map(means => ({
    means,
    wallet: false,
    ...(means === Means.SAVED_CARD && {cardId: terms.offer.cards[0]?.id}),
  }));
  return choices.find(choice => isOffered(choice, terms)) ?? NOTHING;
}

/** What is left of the customer's choice under the present offer and bill; itself while it holds. */
export function settle(choice: Choice | undefined, terms: Terms): Choice {
  if (!choice) {
    return firstOffered(terms);
  }
  if (!isOffered(choice, terms)) {
    // Nobody is moved to another means unasked.
    return settle({...choice, means: null}, terms);
  }
  const {means, wallet} = choice;
  if (!wallet) {
    return choice;
  }
  if (means === Means.WALLET) {
    return hasWallet(terms) && walletCovers(terms) ? choice : NOTHING;
  }
  if (!hasWallet(terms)) {
    return {...choice, wallet: false};
  }
  if (walletCovers(terms)) {
    return WALLET_ALONE;
  }
  // A courier's cash price may be within the balance while its online price is not.
  const hasRest =
    means === null || (terms.offer.withWallet.includes(means) && !walletCovers(terms, means));
  return hasRest ? choice : WALLET_AND_NOTHING;
}

/** A free order goes out as cash, also where cash is not offered. */
export const chosen = (choice: Choice, terms: Terms): Choice =>
  isFree(terms) ? {means: Means.CASH, wallet: false} : choice;

/** The wallet stays on where it leaves something for this means to pay. */
export function withMeans(choice: Choice, means: Means, cardId: Id | undefined, terms: Terms) {
  const wallet =
    choice.wallet &&
    terms.offer.withWallet.includes(means) &&
    !walletCovers(terms) &&
    !walletCovers(terms, means);
  return {means, cardId, wallet};
}

export function withWalletToggled(choice: Choice, terms: Terms): Choice {
  if (choice.means === Means.WALLET) {
    return NOTHING;
  }
  return settle({...choice, wallet: !choice.wallet}, terms);
}

const CODES: Record<Means, PaymentCode> = {
  [Means.WALLET]: PaymentCode.WALLET,
  [Means.CASH]: PaymentCode.CASH,
  [Means.SAVED_CARD]: PaymentCode.CARD,
  [Means.NEW_CARD]: PaymentCode.CARD,
  [Means.DEBIT_CARD]: PaymentCode.CARD,
  [Means.APPLE_PAY]: PaymentCode.APPLE_PAY,
  [Means.GOOGLE_PAY]: PaymentCode.GOOGLE_PAY,
  [Means.PAY_LATER]: PaymentCode.PAY_LATER,
};

export function getOnlinePaymentMode({means, wallet}: Choice): PaymentCode {
  const code = means === null ? PaymentCode.NONE : CODES[means];
  return (wallet && WITH_WALLET[code]) || code;
}
