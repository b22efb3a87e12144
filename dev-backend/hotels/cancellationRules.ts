import {roundToCents} from '@/utils/price/cents';

import type {Stay} from './stay';

const daysBefore = (day: string, days: number) =>
  new Date(Date.parse(day) - days * 86_400_000).toISOString();

/** What cancelling one room costs, and when: the same while it is chosen and after it has been booked. */
export function cancellationRules(
  {checkIn, nights, rooms}: Pick<Stay, 'checkIn' | 'nights' | 'rooms'>,
  total: number,
  isRefundable: boolean,
) {
  const rule = (from: number, until: number, estimatedValue: number) => ({
    start: daysBefore(checkIn, from),
    end: daysBefore(checkIn, until),
    estimatedValue,
  });
  const price = total / rooms.length;
  return isRefundable
    ? [rule(30, 3, 0), rule(3, 0, Math.round(price / nights))]
    : [rule(30, 0, roundToCents(price))];
}
