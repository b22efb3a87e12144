import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import {flag, list, number, orElse, type Read, record, type Sent} from '@/records/shape';

const amount = orElse(number, 0);

const optionGroup = record({
  options: orElse(list(record({price: amount, quantity: amount})), []),
  /** So many of the chosen options are free: the dearest ones. Without it none is charged. */
  free_selection: number,
  min_selection: amount,
});
type OptionGroup = Read<typeof optionGroup>;

/** Lines come back from the storage and from the back end, so they are read like a reply. */
const pricedLine = record({
  product_price: amount,
  adonsList: orElse(list(record({price: amount})), []),
  optionList: orElse(list(optionGroup), []),
  Quantity: amount,
  Product: record({
    has_promotion: flag,
    promotion_type_id: orElse(number, 0),
    promotion_value: amount,
  }),
});
export type PricedLine = Sent<typeof pricedLine>;

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

function chargedOptions({options, free_selection = options.length}: OptionGroup): number {
  const cheapest = [...options].sort((a, b) => a.price - b.price);
  const charged = cheapest.slice(0, Math.max(0, options.length - free_selection));
  return sum(charged.map(({price, quantity}) => price * quantity));
}

function promoted(base: number, product: Read<typeof pricedLine>['Product']): number {
  if (!product?.has_promotion || base <= 0) {
    return base;
  }
  const value = product.promotion_value;
  switch (product.promotion_type_id) {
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
export function ProductTotalPrice(given: PricedLine): number {
  const line = pricedLine.read(given);
  if (!line) {
    return 0;
  }
  const required = line.optionList.filter(group => group.min_selection > 0);
  const optional = line.optionList.filter(group => !required.includes(group));
  const base = line.product_price + sum(required.map(chargedOptions));
  const extras = sum(line.adonsList.map(({price}) => price)) + sum(optional.map(chargedOptions));
  return (promoted(base, line.Product) + extras) * line.Quantity;
}
