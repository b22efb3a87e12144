import {minorUnits} from '@/utils/price/cents';

/** "15" or "7.50". What is no number comes back as it is. No screen uses it: `i18n/money` writes amounts. */
export function formatPrice(value?: number | string | null, decimals = 2): string {
  if (value === undefined || value === null || value === '') {
    return '';
  }
  const amount = Number(value);
  if (Number.isNaN(amount)) {
    return String(value);
  }
  return Number.isInteger(amount)
    ? String(amount)
    : (minorUnits(amount, decimals) / 10 ** decimals).toFixed(decimals);
}
