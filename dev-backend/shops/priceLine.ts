import type {World} from '@dev-backend/world';

import {ENGLISH, type LanguageId} from '@/constants/enumerations';
import {choices} from '@/records/productDetails';
import {boolean, number, record} from '@/records/shape';
import {type Line, lineTotal, unitPrice} from '@/utils/price/line';
import {
  isChoiceComplete,
  markExtras,
  restoreGroup,
  selectionsOf,
  visibleChoices,
} from '@/utils/price/options';

import {choiceLists} from './choices/choices';
import {findProduct, promotionFields} from './products';

const sentLine = record({
  ...choices.fields,
  id: number,
  product_id: number,
  Quantity: number,
  quantity: number,
  is_redeemed_by_stamps: boolean,
});

/**
 * Prices a line of an order. Only its ids, marks and quantities are believed; every price is the
 * world's. Nothing for a product that the town does not have. Amounts are unrounded.
 */
export function priceLine(world: World, line: unknown, language: LanguageId = ENGLISH) {
  const sent = sentLine.read(line);
  const found = sent && findProduct(world, sent.product_id ?? sent.id ?? 0);
  if (!sent || !found) {
    return undefined;
  }
  const {product} = found;
  const offered = choiceLists(product.id, product.choices ?? {}, language);
  const optionList = visibleChoices(
    offered.options.map(group => restoreGroup(group, sent.optionList)),
  );
  const adonsList = markExtras(offered.addons, selectionsOf(sent.adonsList));
  const removeList = markExtras(offered.removes, selectionsOf(sent.removeList));
  const quantity = sent.Quantity ?? sent.quantity ?? 1;
  const priced: Line = {...promotionFields(product), optionList, adonsList, quantity};
  return {
    ...found,
    quantity,
    optionList,
    adonsList,
    removeList,
    isComplete: isChoiceComplete(optionList),
    /** Whether the customer has the stamps for it is the order's question; the amounts ignore it. */
    isFreeDrink: sent.is_redeemed_by_stamps === true,
    unitPrice: unitPrice(priced),
    total: lineTotal(priced),
    listedTotal: lineTotal(priced, 'listed'),
  };
}
