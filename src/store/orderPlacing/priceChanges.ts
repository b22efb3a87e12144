import type {PriceChange as AcceptedPrice} from '@/records/cart';
import type {OrderSummary, SummaryProduct} from '@/records/verify';
import type {UnifiedBasket, UnifiedCartItem} from '@/store/cart/unifiedCart';
import {cents, roundToCents} from '@/utils/price/cents';

/**
 * `oldPrice` and `difference` are of one unit with its choices. `newPrice` is without them, as the
 * basket stores it.
 */
export type PriceChange = AcceptedPrice & {
  vendorName: string;
  productName: string;
  description: string;
  image: string;
  difference: number;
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
      productName: quoted.product_name || line.name,
      description: quoted.product_description ?? '',
      image: quoted.image || quoted.product_img || line.image || '',
      oldPrice,
      newPrice: roundToCents(line.basePrice + difference),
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
