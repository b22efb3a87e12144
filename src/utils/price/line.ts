import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';

import {cents} from './cents';

/** Old stored lines and the assistant's records hold numbers as text. */
type Amount = number | string | null;

export type Promotion = {
  has_promotion?: unknown;
  promotion_type_id?: Amount;
  promotion_value?: Amount;
};

type PricedChoice = {price?: Amount; quantity?: Amount; added?: boolean};

export type PricedGroup = {
  free_selection?: Amount;
  promotion_include_options?: boolean;
  options?: readonly PricedChoice[];
};

/** A product with its choices. Only entries marked `added` count; removals never change a price. */
export type Line = Promotion & {
  product_price?: Amount;
  promotion_price?: Amount;
  quantity?: Amount;
  adonsList?: readonly PricedChoice[];
  optionList?: readonly PricedGroup[];
};

/** "charged" is what the customer pays; "listed" is the same without the promotion. */
export type PriceRule = 'charged' | 'listed';

const amountOf = (value: Amount | undefined) => Number(value) || 0;
const unitsOf = ({quantity}: {quantity?: Amount}) => amountOf(quantity) || 1;
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

const isPromoted = ({has_promotion}: Promotion) => has_promotion === 1 || has_promotion === true;
const isOfType = (product: Promotion, type: PROMOTION_TYPE_IDS) =>
  isPromoted(product) && Number(product.promotion_type_id) === type;

/** True for the promotions that lower a price; other kinds are only labels. */
export const hasPricePromotion = (product: Promotion) =>
  isOfType(product, PROMOTION_TYPE_IDS.DISC_QAR) ||
  isOfType(product, PROMOTION_TYPE_IDS.DISC_PERCENT);

/** A price after the product's promotion, never below 0. */
export function calculatePromotionalPrice(product: Promotion, price: number): number {
  if (price <= 0 || !hasPricePromotion(product)) {
    return price;
  }
  const value = amountOf(product.promotion_value);
  const off = isOfType(product, PROMOTION_TYPE_IDS.DISC_QAR) ? value : (price * value) / 100;
  return Math.max(0, price - off);
}

/**
 * The promoted price as it was sent: the operator may have rounded or capped it. Without one the promotion's
 * rule gives it, and also where both are the same in cents: accepted prices need the exact one.
 */
function promotedBase(line: Line): number {
  const price = amountOf(line.product_price);
  const isLowered = hasPricePromotion(line) || (isPromoted(line) && !line.promotion_type_id);
  const sent = isLowered ? Math.min(amountOf(line.promotion_price), price) : 0;
  const ruled = calculatePromotionalPrice(line, price);
  const isSame = ruled < price && cents(sent) === cents(ruled);
  return sent > 0 && !isSame ? sent : ruled;
}

/** What each chosen option of a group costs. The free ones are the dearest, with all their units. */
function chargedOptions({options = [], free_selection}: PricedGroup): number[] {
  const chosen = options.filter(option => option.added);
  return chosen
    .sort((a, b) => amountOf(a.price) - amountOf(b.price))
    .slice(0, Math.max(0, chosen.length - amountOf(free_selection)))
    .map(option => amountOf(option.price) * unitsOf(option));
}

/** One unit of a line. The product page, both carts, the checkout and the local back end use it. */
export function unitPrice(line: Line, rule: PriceRule = 'charged'): number {
  const isCharged = rule === 'charged';
  const lowersOptions = isCharged && isOfType(line, PROMOTION_TYPE_IDS.DISC_PERCENT);
  const addons = (line.adonsList ?? []).filter(addon => addon.added);
  const options = (line.optionList ?? []).flatMap(group =>
    chargedOptions(group).map(cost =>
      lowersOptions && group.promotion_include_options
        ? calculatePromotionalPrice(line, cost)
        : cost,
    ),
  );
  const base = isCharged ? promotedBase(line) : amountOf(line.product_price);
  return base + sum(addons.map(addon => amountOf(addon.price))) + sum(options);
}

/** Unrounded. A line without a quantity is one unit. */
export const lineTotal = (line: Line, rule: PriceRule = 'charged') =>
  unitPrice(line, rule) * unitsOf(line);

export const calculateChoiceTotal = (
  product: Line,
  optionList: Line['optionList'],
  adonsList: Line['adonsList'],
  quantity: number,
) => unitPrice({...product, optionList, adonsList}) * quantity;

/** No screen uses it. */
export const getUnitPriceWithPromotions = (
  product_price: Amount | undefined,
  adonsList: Line['adonsList'] = [],
  optionList: Line['optionList'] = [],
  line: Line = {},
) => unitPrice({...line, product_price, adonsList, optionList});

/** No screen uses it. */
export const getUnitOriginalPrice = (line: Line = {}) => unitPrice(line, 'listed');

export function sumCartPromotionalTotals(lines: readonly Line[] = []) {
  const originalTotal = sum(lines.map(line => lineTotal(line, 'listed')));
  const promotionalTotal = sum(lines.map(line => lineTotal(line)));
  return {originalTotal, promotionalTotal, discount: Math.max(0, originalTotal - promotionalTotal)};
}
