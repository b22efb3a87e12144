import type {Stay} from './stay';

const daysBefore = (day: string, days: number) =>
  new Date(Date.parse(day) - days * 86_400_000).toISOString();

/** What cancelling costs, and when: the same while a room is chosen and after it has been booked. */
export function cancellationRules(
  {checkIn, nights}: Pick<Stay, 'checkIn' | 'nights'>,
  total: number,
  isRefundable: boolean,
) {
  const rule = (from: number, until: number, estimatedValue: number) => ({
    start: daysBefore(checkIn, from),
    end: daysBefore(checkIn, until),
    estimatedValue,
  });
  return isRefundable
    ? [rule(30, 3, 0), rule(3, 0, Math.round(total / nights))]
    : [rule(30, 0, total)];
}
