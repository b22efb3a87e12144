import {shallowEqual} from 'react-redux';

import {haptic} from '@/device/haptics';
import {type Go, useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {shownTabs} from '@/navigation/rootReference';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {discountLevelOf} from '@/store/treasure/discountLevel';

import {
  type CartButtonOptions,
  collectCartLineItems,
  crossVerticalOf,
  figuresOf,
} from './cartButton/buttonState';
import {cartEta} from './cartButton/cartEta';
import {recordViewCart, type Tap, tapCartButton, tapCrossVerticalButton} from './cartButton/taps';

/** Where the home tabs have no "Basket", the hub opens over the page, and Back returns to that. */
const navigateToMultiBasketHub = (go: Go) =>
  shownTabs()?.includes('Basket') ? go('Bottom', 'Basket') : go('Common', 'Basket');

/** What a cart button shows, and where it leads. */
export function useProgressCartCTA(options: CartButtonOptions = {}) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const unit = useText()('min', 'min');
  const figures = useAppSelector(state => figuresOf(state, options), shallowEqual);
  const crossVerticalCTA = useAppSelector(state => crossVerticalOf(state, options), shallowEqual);
  const displayEta = useAppSelector(state =>
    cartEta(state, collectCartLineItems(state, options), unit, options.VendorDetails),
  );
  const currentDiscountLevel = useAppSelector(
    state => discountLevelOf(state, collectCartLineItems(state, options)),
    shallowEqual,
  );

  const follow = ({to, event}: Tap) => {
    haptic('impactLight');
    if (to === 'Cart') {
      go('Common', 'Cart');
    } else if (to === 'Basket') {
      navigateToMultiBasketHub(go);
    }
    if (event) {
      // The page starts to move first.
      requestAnimationFrame(() => recordViewCart(readState(), event));
    }
  };

  return {
    ...figures,
    displayEta,
    currentDiscountLevel,
    crossVerticalCTA,
    handleProgressCartPressed: () => follow(dispatch(tapCartButton(options))),
    handleCrossVerticalPressed: () => follow(dispatch(tapCrossVerticalButton(options))),
  };
}
