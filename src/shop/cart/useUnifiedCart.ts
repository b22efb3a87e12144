import {haptic} from '@/device/haptics';
import {sumOf} from '@/store/cart/lines';
import {
  changeLine,
  countedLines,
  linesAnywhere,
  lineToLower,
  type ProductKey,
  removeLine,
  selectProductQuantity,
  setProductQuantity,
} from '@/store/cart/productLines';
import {type PriceOverrides, selectUnifiedBaskets, withPrices} from '@/store/cart/unifiedCart';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {useOfferLimitAlert} from './useOfferLimitAlert';

type Options = {
  /** `isInCart` and `removeProduct` see only free drinks. */
  isRedeemedByStamps?: boolean;
  priceOverrides?: PriceOverrides;
};

/** One view over both carts. It draws again at each of their changes: cards use the hook below. */
export function useUnifiedCart({isRedeemedByStamps = false, priceOverrides}: Options = {}) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const held = useAppSelector(selectUnifiedBaskets);
  const baskets = priceOverrides ? held.map(basket => withPrices(basket, priceOverrides)) : held;
  const counts = (line: {is_redeemed_by_stamps?: boolean}) =>
    !isRedeemedByStamps || line.is_redeemed_by_stamps;

  return {
    baskets,
    totalItemCount: sumOf(baskets, ({itemCount}) => itemCount),
    grandTotal: sumOf(baskets, ({total}) => total),

    isInCart: (productId: number, vendorId: number, platformId: number) =>
      held
        .filter(basket => basket.system === 'legacy' || basket.platformId === platformId)
        .flatMap(({items}) => items)
        .some(item => item.productId === productId && item.vendorId === vendorId && counts(item)),

    /** Removes the product's first line. */
    removeProduct: (productId: number, vendorId: number, platformId: number) => {
      const lines = linesAnywhere(readState(), {productId, vendorId, platformId});
      const first = lines.find(({line}) => counts(line));
      if (first) {
        dispatch(removeLine(first));
      }
    },
  };
}

/**
 * The counter of one product; it draws again only when that quantity changes. Each step looks the
 * lines up anew, so quick taps never hit a neighbour. The first unit comes through `useAddToCart`.
 */
export function useUnifiedProductQuantity(productId = 0, vendorId = 0, platformId = 0) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {hasReachedOfferLimit} = useOfferLimitAlert();
  const key: ProductKey = {productId, vendorId, platformId};
  const quantity = useAppSelector(state => selectProductQuantity(state, key));

  const increase = (perCustomerLimit?: number | null) => {
    haptic('impactMedium');
    const [first] = countedLines(readState(), key);
    const held = selectProductQuantity(readState(), key);
    if (!hasReachedOfferLimit(held, perCustomerLimit) && first) {
      dispatch(changeLine(first, first.line.quantity + 1));
    }
  };

  const decrease = () => {
    haptic('notificationError');
    const placed = lineToLower(countedLines(readState(), key));
    if (placed) {
      dispatch(changeLine(placed, placed.line.quantity - 1));
    }
  };

  /** One line goes, not every line of the product. */
  const remove = () => {
    haptic('notificationError');
    const placed = lineToLower(countedLines(readState(), key));
    if (placed) {
      dispatch(removeLine(placed));
    }
  };

  const setQuantity = (wanted: number) =>
    wanted > 0 ? dispatch(setProductQuantity(key, wanted)) : remove();

  return {quantity, isInCart: quantity > 0, increase, decrease, remove, setQuantity};
}
