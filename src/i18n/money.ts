import {isRTL} from '@/device/direction';
import {minorUnits} from '@/utils/price/cents';
import {readMoney} from '@/utils/price/readMoney';

import {inOrder} from './bidi';

export {amountMissing, cents, roundToCents} from '@/utils/price/cents';
export {readMoney};

// Money is written as in en-US in both languages. The texts are made here and not by `Intl`, whose
// rounding and spaces differ between phones and browsers, and which throws on a code such as "QR".

export type Amount = number | string | null | undefined;

export const DEFAULT_CURRENCY = 'QAR';

const NO_BREAK_SPACE = '\u00A0';
const THREE_DECIMALS = ['BHD', 'IQD', 'JOD', 'KWD', 'LYD', 'OMR', 'TND'];
const NO_DECIMALS = ['JPY', 'KRW'];
const SYMBOLS: Record<string, string> = {USD: '$', EUR: '€', GBP: '£', INR: '₹', JPY: '¥'};

const decimalsOf = (code: string) =>
  THREE_DECIMALS.includes(code) ? 3 : NO_DECIMALS.includes(code) ? 0 : 2;

export type MoneyForm = {
  /** Bills and totals always show two decimals: "QAR 12.50", "QAR 12.00"; 'ifAny' leaves "QAR 12". */
  cents?: boolean | 'ifAny';
  /** For the designs that have it so: "12.5 QAR". */
  codeLast?: boolean;
};

function shownFraction(fraction: string, cents: MoneyForm['cents']) {
  if (cents === true) {
    return fraction;
  }
  return fraction.replace(cents === 'ifAny' ? /^0+$/ : /0+$/, '');
}

function grouped(amount: Amount, most: number, cents: MoneyForm['cents'] = false) {
  const decimals = cents ? 2 : most;
  const units = minorUnits(readMoney(amount) ?? 0, decimals);
  const digits = String(Math.abs(units)).padStart(decimals + 1, '0');
  const point = digits.length - decimals;
  const fraction = shownFraction(digits.slice(point), cents);
  const whole = digits.slice(0, point).replace(/\B(?=(\d{3})+$)/g, ',');
  return {sign: units < 0 ? '-' : '', figure: fraction ? `${whole}.${fraction}` : whole};
}

/** "QAR 1,234.5" in the currency given. Screens take `useCurrencyFormatter`, which knows the market's. */
export function formatCurrency(amount: Amount, currency?: string | null, form: MoneyForm = {}) {
  const code = currency || DEFAULT_CURRENCY;
  const {sign, figure} = grouped(amount, decimalsOf(code), form.cents);
  const written = form.codeLast
    ? `${sign}${figure}${NO_BREAK_SPACE}${code}`
    : `${sign}${SYMBOLS[code] ?? code + NO_BREAK_SPACE}${figure}`;
  // In Arabic a minus, and a number before its code, would move to the other end.
  return sign || form.codeLast ? inOrder(written) : written;
}

/** "1,234.5", for counts and for amounts whose currency stands elsewhere. */
export function formatNumber(amount: Amount, {cents = false}: Pick<MoneyForm, 'cents'> = {}) {
  const {sign, figure} = grouped(amount, 3, cents);
  return sign ? inOrder(sign + figure) : figure;
}

/**
 * "2 500", for pearls and points. Right to left, groups set apart by spaces would be read in the
 * wrong order.
 */
export const spaceSeparated = (amount: Amount) =>
  formatNumber(amount).replaceAll(',', isRTL() ? '' : ' ');

/** "1234.50" as requests carry it, in place of `toFixed`, which makes 1.00 of 1.005. */
export const twoDecimals = (amount: Amount): string => {
  const {sign, figure} = grouped(amount, 2, true);
  return sign + figure.replaceAll(',', '');
};

const negated = (amount: Amount) => -(readMoney(amount) ?? 0);

/** What `useCurrencyFormatter` hands to a view. */
export const currencyFormatter = (currency?: string | null) => ({
  currency: (amount?: Amount, form?: MoneyForm) => formatCurrency(amount, currency, form),
  withoutCurrency: (amount: Amount) => formatNumber(amount),
  spaceSeparated,
  off: (amount?: Amount) => formatCurrency(negated(amount), currency),
  percentage(amount?: Amount) {
    const {sign, figure} = grouped(negated(amount), 0);
    return inOrder(`${sign}${figure}%`);
  },
});
