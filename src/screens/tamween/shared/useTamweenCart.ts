import {haptic} from '@/device/haptics';
import type {TamweenProduct} from '@/records/tamween';
import {useOfferLimitAlert} from '@/shop/cart/useOfferLimitAlert';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {
  quotaOf,
  selectTamweenCartById,
  tamweenAddToCart,
  tamweenClearCart,
  tamweenRemoveFromCart,
  tamweenUpdateCart,
} from '@/store/tamween/tamweenSlice';

import {recordTamween} from './events';

type InCart = Pick<TamweenProduct, 'id'> & Partial<TamweenProduct>;

const record = (name: string, properties = {}) =>
  recordTamween(name, 'TAMWEEN_PRODUCTS_SCREEN', properties);

const facts = ({id, name_english}: InCart) => ({product_id: id, product_name: name_english});

/** The press handlers of everything that changes the ration card's cart. */
export function useTamweenCart() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {handleShowLimitReachedWarning} = useOfferLimitAlert();
  return {
    handleAddToCart: (product: InCart, increment?: number, fromCart?: boolean) => () => {
      haptic('impactMedium');
      const held = fromCart ? 0 : (selectTamweenCartById(readState(), product.id)?.quantity ?? 0);
      const quota = quotaOf(product);
      if (held + (increment ?? 1) > quota) {
        handleShowLimitReachedWarning(quota);
      }
      if (held >= quota) {
        return;
      }
      dispatch(tamweenAddToCart({...product, increment, fromCart, added_at: Date.now()}));
      record('dazura_add_to_cart', {...facts(product), qty: increment});
    },
    handleDeleteFromCart: (product: InCart) => () => {
      haptic('notificationError');
      dispatch(tamweenRemoveFromCart(product.id));
      record('dazura_remove_from_cart', facts(product));
    },
    handleUpdateCart: (product: InCart, decrement?: number) => () => {
      haptic('impactMedium');
      dispatch(tamweenUpdateCart({id: product.id, decrement}));
      record('dazura_update_cart', {...facts(product), qty: decrement});
    },
    handleClearCart() {
      dispatch(tamweenClearCart());
      record('dazura_clear_cart');
    },
  };
}
