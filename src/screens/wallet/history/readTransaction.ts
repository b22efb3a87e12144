import {parseDateTime} from '@/i18n/moments';
import {readMoney} from '@/i18n/money';
import {TransactionKind, TransactionType, type WalletTransaction} from '@/records/wallet';

const ICONS: Partial<Record<number, string>> = {
  [TransactionKind.CARD]: 'bank-card',
  [TransactionKind.OTHER_CARD]: 'bank-card',
  [TransactionKind.GIFT]: 'gift',
  [TransactionKind.OTHER_GIFT]: 'gift',
};

/** "3:05 PM, 7.4.2025" in both languages; empty for what is no date. */
function dateLine(ins_date?: string) {
  const date = new Date(parseDateTime(ins_date));
  if (Number.isNaN(date.getTime())) {
    return '';
  }
  const hours = date.getHours();
  const clock = `${hours % 12 || 12}:${String(date.getMinutes()).padStart(2, '0')}`;
  const day = [date.getDate(), date.getMonth() + 1, date.getFullYear()].join('.');
  return `${clock} ${hours < 12 ? 'AM' : 'PM'}, ${day}`;
}

/** What a row shows of a transaction. */
export function readTransaction({description, type, payment_type, ins_date}: WalletTransaction) {
  const [figure = '', ...words] = description.split(':');
  const amount = /^\s*\d/.test(figure) ? readMoney(figure) : undefined;
  const isOut = type === TransactionType.OUT;
  return {
    icon: ICONS[payment_type ?? 0] ?? 'wallet',
    wording: words.join(':').trim(),
    date: dateLine(ins_date),
    isOut,
    signedAmount: `${isOut ? '-' : '+'}${amount ?? ''}`,
  };
}
