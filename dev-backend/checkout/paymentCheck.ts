import {readNumber, readText} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {grantsTreasure} from '@dev-backend/shops/treasure';
import {say} from '@dev-backend/words';

import {PaymentCode} from '@/constants/payment';
import type {Confirmation} from '@/records/routes/placeOrder';

import {cardsIn} from './means';
import {PROMO_CODES} from './promoCodes';

export const CASH_MODES = [PaymentCode.CASH, PaymentCode.WALLET_PLUS_CASH];
const CARD_MODES = [PaymentCode.CARD, PaymentCode.WALLET_PLUS_CARD];

type Paying = {mode: PaymentCode; cardId?: number; cardPrefix: string};

/** Some codes go only with the cards of one network. */
function fitsCode({world, account, fields}: SignedIn, {mode, cardId, cardPrefix}: Paying) {
  const wanted = PROMO_CODES[readText(fields.voucher_code).toUpperCase()]?.cardPrefix;
  const saved = cardsIn(world)[account.id]?.find(({id}) => id === cardId);
  const number = saved?.card_number ?? cardPrefix;
  return !wanted || (CARD_MODES.includes(mode) && number.startsWith(wanted));
}

/** The question to ask before the chosen means costs the customer a discount. A treasure excludes cash. */
export function confirmationFor(asked: SignedIn, paying: Paying): Confirmation | null {
  const {fields} = asked;
  const cancelText = say(['Pay another way', 'الدفع بطريقة أخرى'], asked);
  const hasTreasure = grantsTreasure(asked, readNumber(fields.vendor_id));
  if (hasTreasure && CASH_MODES.includes(paying.mode)) {
    return {
      title: say(['Your treasure needs an online payment', 'كنزك يتطلب الدفع الإلكتروني'], asked),
      description: say(
        [
          'If you pay in cash, the order goes on without the treasure discount.',
          'إذا دفعت نقداً فسيُستكمل الطلب دون خصم الكنز.',
        ],
        asked,
      ),
      confirmText: say(['Go on without the discount', 'المتابعة دون الخصم'], asked),
      cancelText,
    };
  }
  if (fitsCode(asked, paying)) {
    return null;
  }
  return {
    title: say(['This code needs a Visa card', 'هذا الرمز يتطلب بطاقة فيزا'], asked),
    description: say(
      [
        'If you pay this way, the order goes on without the code.',
        'إذا دفعت بهذه الطريقة فسيُستكمل الطلب دون الرمز.',
      ],
      asked,
    ),
    confirmText: say(['Go on without the code', 'المتابعة دون الرمز'], asked),
    cancelText,
  };
}
