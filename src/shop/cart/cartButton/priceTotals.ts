export type CartPriceTotals = {
  showStrikethrough: boolean;
  strikethroughTotal: number;
  /** What the customer pays for the lines. */
  finalTotal: number;
  /** The same before the treasure's discount. */
  displayTotal: number;
};

type Sums = {originalTotal: number; promotionalTotal: number; discount: number};

/** Less than this is the noise of binary fractions. */
const LEAST_DISCOUNT = 0.009;

export function priceTotals(sums: Sums, treasureDiscount = 0): CartPriceTotals {
  const isPromoted = sums.discount > LEAST_DISCOUNT;
  return {
    showStrikethrough: isPromoted || treasureDiscount !== 0,
    strikethroughTotal: isPromoted ? sums.originalTotal : sums.promotionalTotal,
    finalTotal: Math.max(0, sums.promotionalTotal - treasureDiscount),
    displayTotal: sums.promotionalTotal,
  };
}
