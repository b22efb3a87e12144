import {latinDigits} from '@/utils/digits';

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
