import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import {isOn} from '@/utils/isOn';

type Amount = number | string;

type OptionGroup = {
  options?: {price: Amount; quantity: Amount}[];
  /** So many of the chosen options are free: the dearest ones. */
  free_selection?: number;
  min_selection?: number;
};

export type PricedLine = {
  product_price: Amount;
  adonsList?: {price: Amount}[];
  optionList?: OptionGroup[];
  Quantity: Amount;
  Product?: {
    has_promotion?: unknown;
    promotion_type_id?: Amount | null;
    promotion_value?: Amount | null;
  };
};

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

function chargedOptions({options = [], free_selection}: OptionGroup): number {
  const count = free_selection === undefined ? 0 : options.length - free_selection;
  const cheapest = [...options].sort((a, b) => Number(a.price) - Number(b.price));
  return sum(
    cheapest
      .slice(0, Math.max(0, count))
      .map(({price, quantity}) => Number(price) * Number(quantity)),
  );
}

function promoted(base: number, product: PricedLine['Product'] = {}): number {
  const value = Number(product.promotion_value ?? 0);
  if (!isOn(product.has_promotion) || base <= 0) {
    return base;
  }
  switch (Number(product.promotion_type_id)) {
    case PROMOTION_TYPE_IDS.DISC_QAR:
      return base - value;
    case PROMOTION_TYPE_IDS.DISC_PERCENT:
      return base - (base * value) / 100;
    default:
      return base;
  }
}

/**
 * What events and the voucher minimum count for a line of the single cart. The promotion lowers the
 * product and its required options, never the extras. Customers pay by another rule.
 */
export function ProductTotalPrice(line: PricedLine): number {
  const groups = line.optionList ?? [];
  const isRequired = ({min_selection = 0}: OptionGroup) => min_selection > 0;
  const base = Number(line.product_price) + sum(groups.filter(isRequired).map(chargedOptions));
  const extras =
    sum((line.adonsList ?? []).map(({price}) => Number(price))) +
    sum(groups.filter(group => !isRequired(group)).map(chargedOptions));
  return (promoted(base, line.Product) + extras) * Number(line.Quantity);
}
