import {haptic} from '@/device/haptics';
import type {CartProduct} from '@/records/cart';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useOfferLimitAlert} from '@/shop/cart/useOfferLimitAlert';
import {addToCart, decreaseQuantity, removeFromCart} from '@/store/cart/cartSlice';
import {countOf} from '@/store/cart/lines';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {isStockExhausted} from '@/utils/productFacts';

/** The controls of the cart's line at `RowIndex`. */
export function useLineQuantity(line: CartProduct, RowIndex: number) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {hasReachedOfferLimit} = useOfferLimitAlert();
  const {id} = line;
  const record = (event: string) =>
    AnalyticService.recordEvent(event, null, {
      'Vendor ID': line.vendor_id,
      Quantity: 1,
      Name: line.name_english,
      'Product id': id,
      Price: line.product_price,
    });

  return {
    handleIncreaseQuantity: () => {
      haptic('impactMedium');
      // Stock and limit are the product's, over however many lines it is spread.
      const held = countOf(
        readState().cart.items.filter(one => one.id === id && !one.is_redeemed_by_stamps),
      );
      if (!isStockExhausted(line, held) && !hasReachedOfferLimit(held, line.per_customer_limit)) {
        dispatch(addToCart({item: line, increase: true, RowIndex}));
        record('Increase Item qty from Cart');
      }
    },
    handleDecreaseQuantity: () => {
      dispatch(decreaseQuantity({id, decrease: true, RowIndex}));
      record('Decrease Item qty from Cart');
    },
    handleRemoveFromCart: () => {
      dispatch(removeFromCart({id, index: RowIndex}));
      record('Remove Item from Cart');
    },
  };
}
