import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import {type CartItem, type CartProduct, cartProduct} from '@/records/cart';
import type {Choices} from '@/records/productDetails';
import {cents} from '@/utils/price/cents';
import {hasPricePromotion, lineTotal, unitPrice} from '@/utils/price/line';

export const sumOf = <Entry>(entries: readonly Entry[], amount: (entry: Entry) => number) =>
  entries.reduce((sum, entry) => sum + amount(entry), 0);
export const countOf = (lines: readonly CartProduct[]) => sumOf(lines, line => line.quantity);
export const totalOf = (lines: readonly CartProduct[]) => sumOf(lines, line => line.itemTotal);

const filterAddedItems = <Entry extends {added?: boolean}>(entries: Entry[] = []) =>
  entries.filter(({added}) => added);

/** The groups in which something is chosen, with only that. */
const processOptionList = (groups: Choices['optionList'] = []) =>
  groups
    .map(group => ({...group, options: filterAddedItems(group.options)}))
    .filter(({options}) => options.length > 0);

const calculateItemTotal = (line: CartProduct, quantity: number) =>
  lineTotal({...line, quantity}, 'charged');

function recalculateItemTotal(line: CartProduct) {
  line.itemTotal = calculateItemTotal(line, line.quantity);
}

export function setLineQuantity(line: CartProduct, quantity: number) {
  line.quantity = line.is_redeemed_by_stamps ? 1 : quantity;
  recalculateItemTotal(line);
}

/** Some products tell their promotion by its price alone; labels and orders also need its value. */
function workOutPromotion(line: CartProduct) {
  const off = line.product_price - unitPrice({...line, adonsList: [], optionList: []});
  if (line.promotion_value || off <= 0) {
    return;
  }
  if (line.promotion_type_id === PROMOTION_TYPE_IDS.DISC_PERCENT) {
    line.promotion_value = (off / line.product_price) * 100;
  } else {
    line.promotion_type_id = PROMOTION_TYPE_IDS.DISC_QAR;
    line.promotion_value = off;
  }
}

/** A line with only what is chosen, and its total. Nothing for a product without id or vendor. */
export function makeLine(fields: Partial<CartItem>): CartProduct | undefined {
  const line = cartProduct.read(fields);
  if (line) {
    line.adonsList = filterAddedItems(line.adonsList);
    line.removeList = filterAddedItems(line.removeList);
    line.optionList = processOptionList(line.optionList);
    workOutPromotion(line);
    setLineQuantity(line, line.quantity);
  }
  return line;
}

/** Prices a stored line by the rules of today. */
export function restoreLine(line: CartProduct) {
  workOutPromotion(line);
  setLineQuantity(line, Math.max(1, line.quantity));
}

/** The promoted price that came with another list price says nothing any more: the rule gives the new one. */
export const atListPrice = (line: CartProduct, product_price: number) =>
  cents(product_price) === cents(line.product_price)
    ? {}
    : {product_price, promotion_price: undefined};

/** A promotion goes on, at the new price. */
export function setListPrice(line: CartProduct, price: number) {
  Object.assign(line, atListPrice(line, price));
  recalculateItemTotal(line);
}

/** The customer has agreed to this price: no promotion comes off it again. */
export function acceptPrice(line: CartProduct, price: number) {
  line.last_validated_price = price;
  line.promotion_price = price;
  if (!hasPricePromotion(line)) {
    line.product_price = price;
  } else if (price > 0 && price < line.product_price) {
    line.promotion_value = 0;
    workOutPromotion(line);
  } else {
    line.product_price = price;
    line.promotion_value = 0;
    line.has_promotion = 0;
  }
  recalculateItemTotal(line);
}

const sortedIds = (entries: Choices['adonsList']) => entries.map(({id}) => String(id)).sort();

/** Equal for two lines of a product that are ordered as one. */
const signature = (line: CartProduct) =>
  JSON.stringify([
    line.comments,
    line.custom_sticker?.display_name ?? '',
    line.custom_sticker?.message ?? '',
    Boolean(line.is_redeemed_by_stamps),
    sortedIds(line.adonsList),
    sortedIds(line.removeList),
    line.optionList
      .flatMap(group => group.options.map(({id, quantity}) => `${group.id}:${id}:${quantity || 1}`))
      .sort(),
  ]);

type Edit = {fromItem?: boolean; RowIndex?: number};

/** The line that `added` edits or joins; -1 when it is a new one. */
export const findMatchingProductIndex = (
  lines: readonly CartProduct[],
  added: CartProduct,
  {fromItem, RowIndex}: Edit = {},
) =>
  lines.findIndex(
    (line, index) =>
      line.product_id === added.product_id &&
      line.vendor_id === added.vendor_id &&
      (fromItem ? index === RowIndex : signature(line) === signature(added)),
  );

/** Adds a line of `makeLine` to those of either cart. */
export function putLine(lines: CartProduct[], added: CartProduct, edit: Edit = {}) {
  const line = lines[findMatchingProductIndex(lines, added, edit)];
  if (!line) {
    lines.push(added);
  } else if (edit.fromItem) {
    line.adonsList = added.adonsList;
    line.removeList = added.removeList;
    line.optionList = added.optionList;
    line.comments = added.comments;
    line.custom_sticker = added.custom_sticker;
    line.is_redeemed_by_stamps = added.is_redeemed_by_stamps;
    setLineQuantity(line, added.quantity);
  } else {
    setLineQuantity(line, line.quantity + added.quantity);
  }
}
