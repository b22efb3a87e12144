import {formatDateTime, parseDateTime} from '@/i18n/dates';
import {formatNumber, readMoney} from '@/i18n/money';
import {TransactionKind, TransactionType, type WalletTransaction} from '@/records/wallet';

const ICONS: Partial<Record<number, string>> = {
  [TransactionKind.CARD]: 'bank-card',
  [TransactionKind.OTHER_CARD]: 'bank-card',
  [TransactionKind.GIFT]: 'gift',
  [TransactionKind.OTHER_GIFT]: 'gift',
};

/** What a row shows of a transaction. */
export function readTransaction({description, type, payment_type, ins_date}: WalletTransaction) {
  const [figure = '', ...words] = description.split(':');
  const amount = /^\s*\d/.test(figure) ? readMoney(figure) : undefined;
  const isOut = type === TransactionType.OUT;
  return {
    icon: ICONS[payment_type ?? 0] ?? 'wallet',
    wording: words.join(':').trim(),
    date: formatDateTime(parseDateTime(ins_date), 'h:mm A, D.M.YYYY', 'en'),
    isOut,
    amount,
    signedAmount: `${isOut ? '-' : '+'}${amount === undefined ? '' : formatNumber(amount)}`,
  };
}
