import type {CartProduct, UnavailableItem, UnavailableReason} from '@/records/cart';
import type {LostProduct, OrderVerifyResponse, VerifiedOrder} from '@/records/verify';
import type {UnifiedBasket, UnifiedCartItem} from '@/store/cart/unifiedCart';
import {createBasketId} from '@/store/multiCart/baskets';

const determineReason = (product: LostProduct): UnavailableReason =>
  product.deleted === 1 || product.product_availability === 0 || product.product_status === 0
    ? 'product_removed'
    : 'out_of_stock';

/** The back end has no code for why it refuses a whole order, only its English words. */
export function determineVendorReason(message = ''): UnavailableReason {
  return /zone|area/i.test(message) && !/closed/i.test(message) ? 'out_of_zone' : 'vendor_closed';
}

const productOf = (line: UnifiedCartItem): CartProduct => ({
  id: line.id,
  product_id: line.productId,
  vendor_id: line.vendorId,
  vendor_name: line.vendorName,
  platform_id: line.platformId,
  name: line.name,
  name_english: line.name,
  name_ar: line.nameAr,
  product_img: line.image,
  product_price: line.price,
  quantity: line.quantity,
  itemTotal: line.itemTotal,
  has_promotion: line.hasPromotion ? 1 : 0,
  promotion_price: line.promotionPrice,
  adonsList: line.adonsList,
  removeList: line.removeList,
  optionList: line.optionList,
  comments: line.comments,
  tags: [],
  is_odz: false,
  use_stock_system: 1,
  multi_basket: 1,
  has_options: 0,
  address_validation: 1,
  added_at: Date.now(),
});

const isLineOf = (product: LostProduct) => (line: UnifiedCartItem) =>
  line.productId === product.id || line.id === product.id;

/**
 * The lines that the refusal of a whole order is about. A Ridir order has several vendors, and only the
 * words tell which of them is meant; when they name none, all are.
 */
function refusedLines({items}: UnifiedBasket, error: VerifiedOrder['error']) {
  const words = [error?.message_en, error?.message_ar].join(' ').toLowerCase();
  const nameOf = (line: UnifiedCartItem) => line.vendorName.toLowerCase();
  const named = items.filter(line => line.vendorName && words.includes(nameOf(line)));
  // "Noor Home is closed" is not about "Noor".
  const meant = named.filter(
    line => !named.map(nameOf).some(name => name !== nameOf(line) && name.includes(nameOf(line))),
  );
  const vendors = new Set(meant.map(line => line.vendorId));
  return vendors.size > 0 ? items.filter(line => vendors.has(line.vendorId)) : items;
}

function entriesOf({error}: VerifiedOrder, basket: UnifiedBasket, pool: LostProduct[]) {
  const entry = (line: UnifiedCartItem, reason: UnavailableReason): UnavailableItem => ({
    // In the merged Ridir order each line goes back to its own vendor's basket.
    basket_id: createBasketId(line.vendorId, basket.platformId),
    product: productOf(line),
    reason,
    message: error?.message_en,
    message_ar: error?.message_ar,
    has_alternatives: false,
    alternatives_loaded: false,
  });
  const lost = [
    error?.unavailable_products,
    pool.filter(product => basket.items.some(isLineOf(product))),
    error?.product_details,
  ].find(products => products?.length);
  if (!lost) {
    const reason = determineVendorReason(error?.message_en);
    return refusedLines(basket, error).map(line => entry(line, reason));
  }
  return lost.flatMap(product => {
    const line = basket.items.find(isLineOf(product));
    return line ? [entry(line, determineReason(product))] : [];
  });
}

/** `merged` is `mergeStarsVendors` of the baskets that were sent: result i answers basket i. */
export function parseUnavailableFromVerifyResponse(
  {orders = [], unavailable_products}: OrderVerifyResponse,
  merged: readonly UnifiedBasket[],
): UnavailableItem[] {
  const pool = unavailable_products.flatMap(({product_details}) => product_details);
  return orders.flatMap((result, index) => {
    const basket = merged[index];
    return result.success === false && basket ? entriesOf(result, basket, pool) : [];
  });
}

/** The baskets without their unavailable lines; one that has no other is left out. */
export function withAvailableLines<Basket extends UnifiedBasket>(
  baskets: readonly Basket[],
  unavailable: readonly UnavailableItem[],
): Basket[] {
  return baskets.flatMap(basket => {
    const items = basket.items.filter(
      line =>
        !unavailable.some(
          ({basket_id, product}) =>
            basket_id === createBasketId(line.vendorId, basket.platformId) &&
            product.product_id === line.productId,
        ),
    );
    return items.length > 0 ? [{...basket, items}] : [];
  });
}
