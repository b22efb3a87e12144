import {cents} from '@/utils/price/cents';

import {type Bill, type Choice, Means, type PaymentKind, type Shares} from './types';

export function kindOf(means: Means | null): PaymentKind {
  if (means === null) {
    return 'none';
  }
  return means === Means.CASH ? 'cash' : 'online';
}

/** In cents: the one amount of bill, button, sheet and request. */
export function amountDue(bill: Bill, kind: PaymentKind = 'online'): number {
  const {total, shipping, express = 0, tip = 0, donation = 0} = bill;
  // This courier collects the cash, and its price includes the goods.
  if (shipping?.provider === 'aramex' && kind === 'cash') {
    return cents(shipping.price);
  }
  const parts = [total, shipping?.price ?? 0, express, tip, donation];
  const sum = parts.reduce((all, part) => all + cents(part), 0);
  return Math.max(0, sum);
}

/** The wallet pays first, up to its balance. `due` and `balance` are cents. */
export function split(due: number, choice: Choice, balance: number): Shares {
  const wallet = choice.wallet ? Math.min(due, Math.max(0, balance)) : 0;
  return {due, wallet, rest: due - wallet};
}
