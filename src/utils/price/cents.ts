/**
 * The amount in its smallest unit, halves rounded away from zero. Fifteen digits drop the noise of
 * binary fractions first: 1.005 × 100 is 100.49999999999999.
 */
export function minorUnits(amount: number, decimals: number): number {
  const units = Math.round(Number((Math.abs(amount) * 10 ** decimals).toPrecision(15)));
  return amount < 0 && units > 0 ? -units : units;
}

/** Amounts are stored unrounded and compared in cents: 37.66 + 5.94 + 6.40 has reached 50. */
export const cents = (amount: number) => minorUnits(amount, 2);

export const roundToCents = (amount: number) => cents(amount) / 100;

/** What a total lacks to reach a limit, 0 once it has. */
export const amountMissing = (total: number, limit: number) =>
  Math.max(0, cents(limit) - cents(total)) / 100;
