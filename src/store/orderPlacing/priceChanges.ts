import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import type {CartProduct, PriceChange as AcceptedPrice} from '@/records/cart';
import type {OrderSummary, PriceUpdate, SummaryProduct} from '@/records/verify';
import {atListPrice} from '@/store/cart/lines';
import type {UnifiedBasket, UnifiedCartItem} from '@/store/cart/unifiedCart';
import {cents, minorUnits, roundToCents} from '@/utils/price/cents';
import {unitPrice} from '@/utils/price/line';

/** As the customer is asked to accept it: both amounts are of one unit with its choices. */
export type ShownPriceChange = {
  productId: number;
  productName: string;
  vendorName: string;
  image: string;
  oldPrice: number;
  difference: number;
};

/** `newPrice` is without the choices, as the basket stores it. */
export type PriceChange = AcceptedPrice &
  ShownPriceChange & {
    description: string;
    type: 'increased' | 'decreased';
  };

/** By the vendor's name. A basket that was filled in the other language is known by its first product. */
function summaryOf({vendorName, items}: UnifiedBasket, summaries: readonly OrderSummary[]) {
  if (!vendorName) {
    return undefined;
  }
  return (
    summaries.find(one => one.vendor_name.toLowerCase() === vendorName.toLowerCase()) ??
    summaries.find(one => one.products.some(({product_id}) => product_id === items[0]?.productId))
  );
}

const ALL_OFF = {
  has_promotion: 1,
  promotion_type_id: PROMOTION_TYPE_IDS.DISC_PERCENT,
  promotion_value: 100,
};

/**
 * The price without choices at which a unit with them costs `quoted`. A percentage may come off the
 * options too, and ends for them as well when the list price is reached.
 */
function basePriceFor(line: UnifiedCartItem, charged: number, quoted: number) {
  const {price, basePrice, adonsList, optionList} = line;
  const listed = unitPrice({product_price: price, adonsList, optionList});
  const lowersOptions = price > 0 && cents(listed - charged) > cents(price - basePrice);
  // Once accepted, one percentage lowers both, whatever price was sent before.
  const lowered = listed - unitPrice({...ALL_OFF, product_price: price, adonsList, optionList});
  const productsShare = lowersOptions && cents(quoted) < cents(listed) ? price / lowered : 1;
  // Finer than cents, or the options' share of the rounding would miss the quote.
  return minorUnits(price + (quoted - listed) * productsShare, 6) / 1e6;
}

function changeOf(
  basket: UnifiedBasket,
  line: UnifiedCartItem,
  quoted?: SummaryProduct,
): PriceChange[] {
  const oldPrice = line.itemTotal / (line.quantity || 1);
  const serverUnit = quoted?.pricePerProduct;
  const isSame = serverUnit === undefined || cents(serverUnit) === cents(oldPrice);
  if (!quoted || isSame || line.is_redeemed_by_stamps) {
    return [];
  }
  const difference = roundToCents(serverUnit - oldPrice);
  return [
    {
      vendorName: basket.vendorName,
      vendorId: line.vendorId,
      productId: line.productId,
      lineIndex: line.index,
      productName: quoted.product_name || line.name,
      description: quoted.product_description ?? '',
      image: quoted.image || quoted.product_img || line.image || '',
      oldPrice,
      newPrice: basePriceFor(line, oldPrice, serverUnit),
      difference,
      type: difference > 0 ? 'increased' : 'decreased',
    },
  ];
}

/** The lines whose price the back end quotes otherwise. `merged`: see `mergeStarsVendors`. */
export function getPriceChanges(
  merged: readonly UnifiedBasket[],
  summaries: readonly OrderSummary[] = [],
): PriceChange[] {
  return merged.flatMap(basket => {
    const quotes = summaryOf(basket, summaries)?.products ?? [];
    return basket.items.flatMap((line, index) => {
      // Lines of one product differ in their choices: the nth line meets the nth quote.
      const turn = basket.items.slice(0, index).filter(one => one.productId === line.productId);
      const own = quotes.filter(({product_id}) => product_id === line.productId);
      return changeOf(basket, line, own[turn.length]);
    });
  });
}

/** The lines of the legacy cart, or of its copy, that new list prices make dearer or cheaper. */
export const listPriceChanges = (
  lines: readonly CartProduct[],
  updates: readonly PriceUpdate[],
): ShownPriceChange[] =>
  lines.flatMap(line => {
    const update = updates.find(({product_id}) => product_id === line.product_id);
    const oldPrice = unitPrice(line);
    const newPrice = update && unitPrice({...line, ...atListPrice(line, update.new_price)});
    if (!newPrice || cents(newPrice) === cents(oldPrice) || line.is_redeemed_by_stamps) {
      return [];
    }
    return [
      {
        productId: line.product_id,
        productName: line.name,
        vendorName: line.vendor_name ?? '',
        image: line.product_img ?? '',
        oldPrice,
        difference: roundToCents(newPrice - oldPrice),
      },
    ];
  });
