import {PaymenMode} from '@/records/verify';
import {cents} from '@/utils/price/cents';

import {type Bill, type Choice, Means, type PaymentKind, type Shares} from './types';

export function kindOf(means: Means | null): PaymentKind {
  if (means === null) {
    return 'none';
  }
  return means === Means.CASH ? 'cash' : 'online';
}

/** Aramex collects the cash, and its price for that includes the goods. Its online price never does. */
export const includesGoods = (rate: NonNullable<Bill['shipping']>, kind: PaymentKind) =>
  rate.provider === 'aramex' && kind === 'cash' && rate.paymenMode !== PaymenMode.IN_ADVANCE;

/** In cents: the one amount of bill, button, sheet and request. */
export function amountDue(bill: Bill, kind: PaymentKind = 'online'): number {
  const {total, shipping, express = 0, tip = 0, donation = 0} = bill;
  if (shipping && includesGoods(shipping, kind)) {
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
