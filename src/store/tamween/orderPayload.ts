import {getCheckoutItems} from '@/store/cart/getCheckoutItems';
import type {RootState} from '@/store/store';

import {selectAllTamweenCart, selectTamweenVendor} from './tamweenSlice';

/** The body that verifies the ration card's cart: that of any cart, with these lines. Null while it is empty. */
export function selectTamweenOrderPayload(state: RootState) {
  const items = selectAllTamweenCart(state);
  const body = getCheckoutItems({...state, cart: {...state.cart, items}});
  const ofVendor = selectTamweenVendor(state)?.multi_basket;
  return body && {...body, multi_basket: ofVendor ?? items[0]?.multi_basket ?? 0};
}
