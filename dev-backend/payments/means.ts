import {readNumber, readText} from '@dev-backend/asked';
import {cardsIn} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import type {Words} from '@dev-backend/words';

import {PaymentCode} from '@/constants/payment';
import type {Params} from '@/records/common';

import {vaultIn} from './vault';

/** How the means beside the wallet answers. `keep` runs once it has paid. */
export type Verdict = {words: Words} | {needsPage: boolean; label?: string; keep?: () => void};

export const DECLINED: Words = [
  'Your bank has declined this payment. Please try another card.',
  'رفض مصرفك هذه العملية. يرجى تجربة بطاقة أخرى.',
];
const NO_MEANS: Words = ['This way of paying is not valid.', 'طريقة الدفع هذه غير صالحة.'];
export const WRONG_AMOUNT: Words = [
  'The amount has changed. Please check it and pay again.',
  'تغيّر المبلغ. يرجى مراجعته والدفع من جديد.',
];

function byCard({world, account}: SignedIn, fields: Params): Verdict {
  // Events name no provider: there the debit card is what is neither a new nor a credit card.
  if (fields.provider === 'OP_QP' || (fields.master_card === false && fields.newCard === false)) {
    return {needsPage: true};
  }
  const cards = cardsIn(world);
  const saved = cards[account.id]?.find(({id}) => id === readNumber(fields.token_id));
  const typed = vaultIn(world)[readText(fields.cardToken ?? fields.DibsyCardToken)];
  const card = saved ?? (typed?.isSpent ? undefined : typed);
  if (!card) {
    return {words: NO_MEANS};
  }
  if (typed) {
    typed.isSpent = true;
  }
  if (card.outcome === 'refused') {
    return {words: DECLINED};
  }
  const keep = () => {
    if (!saved && typed && fields.save_card === true) {
      const {isSpent: _, ...entry} = typed;
      const held = cards[account.id] ?? [];
      const others = held.filter(
        ({id, card_number}) =>
          id !== readNumber(fields.TokenToDeleteId) && card_number !== entry.card_number,
      );
      cards[account.id] = [
        ...others,
        {...entry, id: Math.max(0, ...held.map(({id}) => Number(id))) + 1},
      ];
    }
  };
  const needsPage = card.outcome === 'page' || !card.dibsy_token;
  return {needsPage, label: `•••• ${card.card_number.slice(-4)}`, keep};
}

/** The browser's stand-in writes what its sheet has shown into the token. */
function byPhoneWallet(token: string, rest: number): Verdict {
  const authorised = /cents-(\d+)/.exec(token)?.[1];
  if (!token) {
    return {words: NO_MEANS};
  }
  if (authorised && Number(authorised) !== rest) {
    return {words: WRONG_AMOUNT};
  }
  return token.includes('refuse') ? {words: DECLINED} : {needsPage: false};
}

/** `rest` is what the wallet leaves, in cents. */
export function askMeans(
  asked: SignedIn,
  code: PaymentCode,
  fields: Params,
  rest: number,
): Verdict {
  switch (code) {
    case PaymentCode.CASH:
    case PaymentCode.WALLET_PLUS_CASH:
    case PaymentCode.WALLET:
      return {needsPage: false};
    case PaymentCode.CARD:
    case PaymentCode.WALLET_PLUS_CARD:
      return byCard(asked, fields);
    case PaymentCode.APPLE_PAY:
    case PaymentCode.WALLET_PLUS_APPLE_PAY:
      return byPhoneWallet(readText(fields.applePaymentToken), rest);
    case PaymentCode.GOOGLE_PAY:
    case PaymentCode.WALLET_PLUS_GOOGLE_PAY:
      return byPhoneWallet(readText(fields.googlePaymentToken), rest);
    case PaymentCode.PAY_LATER:
    case PaymentCode.WALLET_PLUS_PAY_LATER:
      return {needsPage: true};
    case PaymentCode.NONE:
    default:
      return {words: NO_MEANS};
  }
}
