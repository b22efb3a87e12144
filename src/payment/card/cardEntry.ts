import {checkCardNumber} from '@/device/cardNumber';
import type {VaultCard} from '@/records/payment';
import type {CardType} from '@/records/startup';

export const DEFAULT_CARD_TYPE: CardType = {
  id: 'default',
  name: 'Default',
  prefixes: [],
  saveCard: true,
  icon: '',
  numCVV: 3,
  numDigits: 16,
};

/** Both of two digits. */
export type Expiry = {month: string; year: string};

export type CardEntry = {digits: string; expiry?: Expiry; code: string};

export const inGroups = (digits: string, space = ' ') =>
  digits.replace(/\d{4}(?=\d)/g, `$&${space}`);

export const isPast = ({month, year}: Expiry, today: Date) =>
  Number(year) === today.getFullYear() % 100 && Number(month) < today.getMonth() + 1;

/** The card for the vault, or the first field that is wrong. */
export function readCard(
  {digits, expiry, code}: CardEntry,
  type: CardType,
): VaultCard | 'number' | 'expiry' | 'code' {
  if (digits.length !== type.numDigits || !checkCardNumber(digits).isPossible) {
    return 'number';
  }
  if (!expiry) {
    return 'expiry';
  }
  if (code.length !== type.numCVV) {
    return 'code';
  }
  return {
    cardNumber: digits,
    cardCVC: code,
    cardExpiryMonth: expiry.month,
    cardExpiryYear: expiry.year,
  };
}
