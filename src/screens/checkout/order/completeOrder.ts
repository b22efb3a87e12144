import {resetTo} from '@/hooks/moves';
import type {Id} from '@/records/shape';
import {attempt} from '@/services/analytics/attempt';
import {resetFlow} from '@/store/app/appSlice';
import {
  clearMultiCartProxy,
  resetCartItems,
  resetCharityItems,
  setCartComments,
  setVehicleNumber,
} from '@/store/cart/cartSlice';
import {paidLinesOf, removePaidLines} from '@/store/cart/paidLines';
import {refreshRewards} from '@/store/home/refreshRewards';
import {setIsThankYouPageShow} from '@/store/modal/modalSlice';
import {basketIdOf, joinLines} from '@/store/multiCart/baskets';
import {leaveForLater, removeSuccessfulBaskets} from '@/store/multiCart/multiCartSlice';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {
  selectOrderPlacing,
  updateApplyTipValue,
  updateCardMessage,
  updateGiftTerms,
  updateOthersMobileNumber,
  updateTipping,
} from '@/store/orderPlacing/orderPlacingSlice';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';
import {setFragmentIndex} from '@/store/orders/ordersSlice';
import {clearUTMParams} from '@/store/services/servicesRequests';
import type {AppDispatch, RootState} from '@/store/store';
import {tamweenGetProducts} from '@/store/tamween/tamweenRequests';
import {tamweenClearCart} from '@/store/tamween/tamweenSlice';
import {settakeaway_id} from '@/store/vendor/vendorProductlistSlice';

import type {OrderFacts} from './events/orderFacts';
import {logPlaceOrderEvent, type Placed} from './events/placedEvents';

/** Empties the carts that were paid for, and no other: the legacy cart may hold an order of its own. */
const clearPaidCarts =
  ({cartLines, baskets, isTakeaway}: CheckoutOrder, isWatched: boolean) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (isWatched) {
      const paid = new Set(cartLines.map(basketIdOf));
      if (getState().cart.items.some(line => paid.has(basketIdOf(line)))) {
        dispatch(resetCartItems());
      }
      dispatch(removeSuccessfulBaskets([...paid]));
      dispatch(clearMultiCartProxy());
    } else {
      // Whoever has left the checkout may have gone on shopping.
      dispatch(removePaidLines(paidLinesOf(cartLines)));
    }
    if (getState().cart.items.length === 0) {
      dispatch(setCartComments(''));
    }
    if (isTakeaway) {
      const {cart, multiCart} = getState();
      const left = [...cart.items, ...joinLines(Object.values(multiCart.baskets))];
      // What has joined since is collected as well.
      baskets
        .filter(({vendorId}) => !left.some(line => line.vendor_id === vendorId))
        .forEach(({vendorId}) => dispatch(settakeaway_id({vendor_id: vendorId, value: false})));
    }
  };

/** Leaves the checkout for good: going back from the order leads home. */
export const handleOnSuccess = (order_id: Id, from?: 'tamween') => (dispatch: AppDispatch) => {
  const home = {name: 'Bottom', params: {screen: 'Home'}} as const;
  const params = {order_id, isFromPlaceOrder: true};
  if (from === 'tamween') {
    // Only an order's own page greets: a flag raised here would greet the next order that is opened.
    resetTo(home);
  } else {
    dispatch(setIsThankYouPageShow({isThankYouPageShow: true}));
    resetTo(home, {name: 'Private', params: {screen: 'OrderTrack', params}});
  }
};

function clearExtras(dispatch: AppDispatch) {
  dispatch(updateApplyTipValue({tip_amount: 0}));
  dispatch(updateTipping(null));
  dispatch(resetCharityItems());
  dispatch(leaveForLater([]));
  dispatch(setVehicleNumber(''));
  dispatch(updateCardMessage({From: '', To: '', CardMessage: ''}));
  dispatch(updateOthersMobileNumber(''));
  dispatch(updateGiftTerms({}));
}

/**
 * Ends an order that is placed and paid, whether at once or on the payment page. A customer who has
 * left the checkout meanwhile (`isWatched` false) keeps what they have chosen in another one.
 */
export const completeOrder =
  (facts: OrderFacts, placed: Placed, isWatched: boolean) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (facts.from === 'tamween') {
      if (isWatched) {
        dispatch(tamweenClearCart());
      } else {
        dispatch(removePaidLines(paidLinesOf(facts.cartLines)));
      }
      // What was bought is gone from the month's quota.
      void dispatch(tamweenGetProducts());
    } else {
      dispatch(clearPaidCarts(facts, isWatched));
    }
    if (isWatched || selectOrderPlacing(getState()).openedBy === facts.openedBy) {
      dispatch(clearExtras);
    }
    attempt('Order events failed:', () => logPlaceOrderEvent(facts, placed));
    if (facts.isCharityOrder) {
      dispatch(resetFlow());
    }
    void dispatch(clearUTMParams());
    void dispatch(getOrdersAction(FIRST_ORDERS));
    // Home learns of the order now, or it would not notice that it has ended under its own page.
    void dispatch(getOrdersActionHome(CURRENT_ORDERS));
    dispatch(refreshRewards());
    dispatch(setFragmentIndex(0));
  };
