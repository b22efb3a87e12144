import {latinDigits} from '@/utils/digits';
import {minorUnits} from '@/utils/price/cents';

export {amountMissing, cents, roundToCents} from '@/utils/price/cents';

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

function written(amount: Amount, decimals: number) {
  const units = minorUnits(Number(amount) || 0, decimals);
  const digits = String(Math.abs(units)).padStart(decimals + 1, '0');
  const point = digits.length - decimals;
  return {sign: units < 0 ? '-' : '', whole: digits.slice(0, point), fraction: digits.slice(point)};
}

function grouped(amount: Amount, decimals: number, prefix = '') {
  const {sign, whole, fraction} = written(amount, decimals);
  const rest = fraction.replace(/0+$/, '');
  return `${sign}${prefix}${whole.replace(/\B(?=(\d{3})+$)/g, ',')}${rest && `.${rest}`}`;
}

/** "QAR 1,234.5": the code first, no zeros at the end. */
export function formatCurrency(amount: Amount, currency?: string | null): string {
  const code = currency || DEFAULT_CURRENCY;
  return grouped(amount, decimalsOf(code), SYMBOLS[code] ?? code + NO_BREAK_SPACE);
}

export const money = formatCurrency;

/** "1,234.568" */
export const formatNumber = (amount: Amount) => grouped(amount, 3);

/** "1234.50", in place of `toFixed`, which makes 1.00 of 1.005. */
export function twoDecimals(amount: Amount): string {
  const {sign, whole, fraction} = written(amount, 2);
  return `${sign}${whole}.${fraction}`;
}

/** What `useCurrencyFormatter` hands to a view. */
export const currencyFormatter = (currency: string | null | undefined, isRTL: boolean) => ({
  currency: (amount?: Amount) => formatCurrency(amount, currency),
  withoutCurrency: formatNumber,
  /** Right to left, groups set apart by spaces would be read in the wrong order. */
  spaceSeparated: (amount: Amount) => formatNumber(amount).replaceAll(',', isRTL ? '' : ' '),
  off: (amount?: Amount) => formatCurrency(-Number(amount), currency),
  percentage: (amount?: Amount) => `${grouped(-Number(amount), 0)}%`,
});

/** The amount in a text such as "QR 1,250.50"; nothing when there is none, which is not 0. */
export function readMoney(value: unknown): number | undefined {
  if (typeof value !== 'string') {
    return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
  }
  const text = latinDigits(value).replaceAll('٬', ',').replaceAll('٫', '.').trim();
  const found = /(-?)((?:\d{1,3}(?:,\d{3})+(?!\d)|\d+)(?:\.\d+)?|^\.\d+)/.exec(text);
  if (!found?.[2]) {
    return undefined;
  }
  const amount = Number(found[2].replaceAll(',', ''));
  return found[1] || text.startsWith('-') ? -amount : amount;
}
