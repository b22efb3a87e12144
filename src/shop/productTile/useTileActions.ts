import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useUnifiedProductQuantity} from '@/shop/cart/useUnifiedCart';
import {
  decreaseCharityQuantity,
  increaseCharityQuantity,
  removeFromCharityCart,
} from '@/store/cart/cartSlice';
import {useAppDispatch} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {
  hasOptions,
  isSoldOut,
  isStockExhausted,
  needsChoice,
  offerLimit,
} from '@/utils/productFacts';

/** The tile decides what a press means; its owner knows how a product is added and opened. */
export type TileOwner = {
  RowItem: Product;
  /** Adds the first unit. */
  cartValidation?: (product: Product, count: number) => unknown;
  /** Opens a product that cannot be added unseen. */
  callDetails?: (product: Product, count: number) => void;
  /** A tap beside the counter. */
  openProductDetails?: (product: Product) => void;
  /** The list mixes verticals: the product's becomes current before the cart changes. */
  its_from_landing_page?: boolean;
  /** A donation of the checkout, whose count is `ItemQuantity`. */
  isCharityItem?: boolean;
  ItemQuantity?: number;
  /** In the assistant's chat, a product without a price is opened too. */
  isMovaroAI?: boolean;
  /** The plus or the minus of a product in the cart was pressed; `count` is what it held before. */
  onStep?: (product: Product, step: 'plus' | 'minus', count: number) => void;
};

const stepEvent = (product: Product) => ({
  'Vendor Name': product.vendor_name ?? '',
  'Vendor ID': product.vendor_id ?? '',
  Name: product.name_english,
  'Product id': product.product_id,
  Price: product.product_price ?? '',
  Quantity: 1,
});

export function recordView(product: Product, isFromHome = false) {
  AnalyticService.recordEvent('View Vendor Product Item', null, {
    'Screen Name': isFromHome ? 'Main App Search' : 'Platform Search',
    'Vendor Name': product.vendor_name ?? '',
    'Vendor ID': product.vendor_id ?? '',
    product_id: product.product_id,
    'product name': product.name_english,
    'Category ID': product.category_id ?? '',
    Zone: product.zone_id ?? '',
    Zone_name: product.zone_name ?? '',
    'Vendor Location': product.location_name ?? '',
  });
  // The operator's reports expect the product under these names.
  AnalyticService.profileSet({
    'Last vendor viewed': product.name_english,
    'Last vendor id viewed': product.id,
  });
}

/** The count of a tile and its four presses. The carts' own steps bring their haptics. */
export function useTileActions(owner: TileOwner) {
  const {RowItem: item, its_from_landing_page, isCharityItem, ItemQuantity = 0} = owner;
  const dispatch = useAppDispatch();
  const line = useUnifiedProductQuantity(item.id, item.vendor_id, item.platform_id);
  const count = isCharityItem ? ItemQuantity : line.quantity;
  const opensDetails = owner.isMovaroAI ? needsChoice(item) : hasOptions(item);
  // In the lists of these tiles, a stock that is left out is 0.
  const stocked = {...item, current_stock: item.current_stock ?? 0};
  const isGone = !isCharityItem && isSoldOut(stocked);
  const isAtEnd = count > 0 && isStockExhausted(stocked, count);

  function enterVertical() {
    if (its_from_landing_page && item.platform_id) {
      dispatch(updatePlatformId(item.platform_id));
    }
  }

  function add() {
    haptic('impactMedium');
    if (isCharityItem) {
      owner.cartValidation?.(item, count);
      return;
    }
    enterVertical();
    if (!isGone) {
      (opensDetails ? owner.callDetails : owner.cartValidation)?.(item, count);
    }
  }

  function plus() {
    if (isAtEnd) {
      haptic('impactMedium');
      return;
    }
    enterVertical();
    owner.onStep?.(item, 'plus', count);
    AnalyticService.recordEvent(
      'Add Item to Cart',
      ATTRIBUTION_TOKENS.addItemToCart,
      stepEvent(item),
    );
    if (opensDetails) {
      haptic('impactMedium');
      owner.callDetails?.(item, count);
    } else if (isCharityItem) {
      haptic('impactMedium');
      dispatch(increaseCharityQuantity(item));
    } else {
      line.increase(offerLimit(item));
    }
  }

  function minus() {
    owner.onStep?.(item, 'minus', count);
    AnalyticService.recordEvent('Remove Item from Cart', null, stepEvent(item));
    if (count > 1) {
      haptic('impactMedium');
      enterVertical();
      return isCharityItem ? dispatch(decreaseCharityQuantity(item)) : line.decrease();
    }
    if (!isCharityItem) {
      return line.remove();
    }
    haptic('notificationError');
    return dispatch(removeFromCharityCart(item));
  }

  function open() {
    recordView(item, its_from_landing_page);
    owner.openProductDetails?.(item);
  }

  return {count, isGone, isAtEnd, add, plus, minus, open};
}
