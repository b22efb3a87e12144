import type {Provider, VaultCard} from '@/records/payment';

import {getOnlinePaymentMode, sharesOf, type Terms} from './choice';
import {type Choice, Means, type Payment} from './types';

/** What the card sheet hands over. Only the vault gets `card`. */
export type TypedCard = {card: VaultCard; brand: string; isToBeSaved: boolean};

const PREFIX_LENGTH = 8;
const PROVIDERS: Partial<Record<Means, Provider>> = {
  [Means.SAVED_CARD]: 'OP_CS',
  [Means.NEW_CARD]: 'OP_CS',
  [Means.DEBIT_CARD]: 'OP_QP',
};

/** The payment that a choice stands for, still without tokens. Nothing while no means is chosen. */
export function draftOf(choice: Choice, terms: Terms, typed?: TypedCard): Payment | undefined {
  const {means, cardId} = choice;
  if (means === null) {
    return undefined;
  }
  const isPhoneWallet = means === Means.APPLE_PAY || means === Means.GOOGLE_PAY;
  // No sheet asks for 0.
  if (isPhoneWallet && sharesOf(choice, terms).due === 0 && !terms.rules.keepsMeans) {
    return draftOf({means: Means.WALLET, wallet: true}, terms);
  }
  const {cards, chargesCards, maySaveCard} = terms.offer;
  const isNew = means === Means.NEW_CARD;
  const saved = means === Means.SAVED_CARD ? cards.find(({id}) => id === cardId) : undefined;
  const entry = isNew ? typed : undefined;
  const provider = PROVIDERS[means] ?? '';
  const master_card = chargesCards === true && (isNew || saved?.type === 'new');
  return {
    means,
    shares: sharesOf(choice, terms),
    order_payment_mode: getOnlinePaymentMode(choice),
    provider,
    cardId: saved?.id ?? 0,
    tokenVersion: saved?.token_version ?? 1,
    savedCardToken: saved?.dibsy_token ?? '',
    cardToken: '',
    card_prefix: entry?.card.cardNumber.slice(0, PREFIX_LENGTH) ?? '',
    DibsyCardType: entry?.brand ?? '',
    save_card: maySaveCard && entry?.isToBeSaved === true,
    master_card,
    needsCardForm: provider === 'OP_CS' && chargesCards !== undefined && !master_card,
    TokenToDeleteId: (isNew ? cardId : undefined) ?? null,
    applePaymentToken: '',
    googlePaymentToken: '',
  };
}

export const isSamePayment = (one: Payment, other: Payment | undefined) =>
  other !== undefined &&
  one.means === other.means &&
  one.cardId === other.cardId &&
  one.shares.due === other.shares.due &&
  one.shares.wallet === other.shares.wallet;
