import {useEffect, useEffectEvent, useState} from 'react';
import {shallowEqual} from 'react-redux';

import {openBasket} from '@/store/cart/basketProxy';
import {clearMultiCartProxy, setProxyCheckoutInProgress} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {basketsShownWith, joinLines} from '@/store/multiCart/baskets';

/**
 * The lines of the cart screen. A basket's copy lives only while the screen is in view, or its
 * checkout is; beneath any other page the screen shows the basket itself, and so is never seen empty.
 */
export function useShownCart(isFocused: boolean) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const copied = useAppSelector(state => state.cart.multiCartProxySource?.basket_id);
  const [basketId, setBasketId] = useState(copied);
  if (isFocused && copied && copied !== basketId) {
    setBasketId(copied);
  }

  useEffect(() => {
    if (isFocused && basketId && !copied) {
      dispatch(openBasket(basketId));
    }
  }, [isFocused, basketId, copied, dispatch]);

  const endCopy = useEffectEvent((isClosing: boolean) => {
    const {multiCartProxySource: source, proxyCheckoutInProgress} = readState().cart;
    // Another basket may have been opened meanwhile.
    if (source?.basket_id === basketId && (isClosing || !proxyCheckoutInProgress)) {
      dispatch(clearMultiCartProxy());
    }
  });
  useEffect(() => {
    if (isFocused) {
      dispatch(setProxyCheckoutInProgress(false));
    } else {
      endCopy(false);
    }
  }, [isFocused, dispatch]);
  useEffect(() => () => endCopy(true), []);

  return useAppSelector(
    ({cart, multiCart}) =>
      basketId && cart.multiCartProxySource?.basket_id !== basketId
        ? joinLines(basketsShownWith(multiCart.baskets, basketId))
        : cart.items,
    shallowEqual,
  );
}
