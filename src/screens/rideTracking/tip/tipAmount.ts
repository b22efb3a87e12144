import {formatNumber} from '@/i18n/money';
import type {TipAmount} from '@/records/ride';
import {typedNumber} from '@/utils/digits';

const AMOUNT = /^\d*(\.\d{0,2})?$/;

/** What the customer has typed; null while it is no amount above 0 that can be paid. */
export function readAmount(typed: string): number | null {
  const amount = typedNumber(typed);
  return AMOUNT.test(amount) && Number(amount) > 0 ? Number(amount) : null;
}

/** The back end marks the entry for an amount of one's own; it has no button like the others. */
export function choicesOf(amounts: TipAmount[]) {
  const own = amounts.find(({inputRequired}) => inputRequired);
  return {
    suggestedAmounts: amounts.flatMap(({inputRequired, displayAmount: label, amount: value}) =>
      inputRequired || !value ? [] : [{label: label || formatNumber(value), value}],
    ),
    customTip: own && {placeholder: own.placeHolder},
  };
}
