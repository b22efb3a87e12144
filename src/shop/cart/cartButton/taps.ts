import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {openBasket} from '@/store/cart/basketProxy';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {isRidir} from '@/store/multiCart/baskets';
import {getMultiCartCommonProps} from '@/store/multiCart/cartEvents';
import {setPendingSegmentSelect} from '@/store/multiCart/multiCartSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import type {AppDispatch, RootState} from '@/store/store';

import {type CartButtonOptions, crossVerticalOf, figuresOf, scopeOf} from './buttonState';

/** Where a tap leads, and what its "View Cart" event tells. */
export type Tap = {to?: 'Cart' | 'Basket'; event?: EventProperties};

export const recordViewCart = (state: RootState, event: EventProperties) =>
  AnalyticService.recordEvent('View Cart', null, {...event, ...getMultiCartCommonProps(state)});

const ofVendor = ({VendorDetails: vendor}: CartButtonOptions, count: number) => ({
  'Screen Name': 'Product List',
  'Vendor Location': vendor?.location ?? '',
  'Vendor Name': vendor?.name_english ?? '',
  'Order Items count': count,
});

function tapWithoutBaskets(state: RootState, options: CartButtonOptions): Tap {
  const {totalItemCount: count} = figuresOf(state, options);
  const to = count > 0 ? 'Cart' : undefined;
  const order_type = state.cart.takeaway_id ? 'takeaway' : 'delivery';
  const screen = options.viewCartScreenName;
  if (options.VendorDetails) {
    return {to, event: {...ofVendor(options, count), order_type}};
  }
  return screen
    ? {to, event: {'Screen Name': screen, 'Order Items count': String(count), order_type}}
    : {to};
}

/** Prepares the carts for the screen that the cart button leads to. */
export const tapCartButton =
  (options: CartButtonOptions) =>
  (dispatch: AppDispatch, getState: () => RootState): Tap => {
    const state = getState();
    const baskets = Object.values(state.multiCart.baskets);
    const [first] = baskets;
    if (!first) {
      return tapWithoutBaskets(state, options);
    }
    const {vendorIds, isStarsVendor, vertical, mode} = scopeOf(state, options);
    const isMultiorderVendor = vendorIds !== undefined && mode === 'multiorder';
    if (vendorIds && !isMultiorderVendor) {
      const {displayItemCount, totalItemCount} = figuresOf(state, options);
      const stars = isStarsVendor ? baskets.find(isRidir) : undefined;
      const own = stars ?? baskets.find(({vendor_id}) => vendorIds.includes(vendor_id));
      if (own) {
        dispatch(openBasket(own.basket_id));
        return {to: 'Cart', event: ofVendor(options, stars ? displayItemCount : totalItemCount)};
      }
      // The button counted lines of the legacy cart, which stand beside others' baskets.
      if (displayItemCount > 0) {
        return tapWithoutBaskets(state, options);
      }
    }
    // The legacy cart may hold an order beside the basket.
    if (isMultiorderVendor || selectUnifiedBaskets(state).length > 1) {
      const segment = Number(isMultiorderVendor ? vertical : (state.platform.platform_id ?? NaN));
      if (Number.isFinite(segment)) {
        dispatch(setPendingSegmentSelect(segment));
      }
      return {to: 'Basket'};
    }
    dispatch(openBasket(first.basket_id));
    return {to: 'Cart'};
  };

export const tapCrossVerticalButton =
  (options: CartButtonOptions) =>
  (dispatch: AppDispatch, getState: () => RootState): Tap => {
    const shown = crossVerticalOf(getState(), options);
    if (shown?.mode === 'multi') {
      dispatch(setPendingSegmentSelect(shown.platformId));
      return {to: 'Basket'};
    }
    if (!shown?.basketKey) {
      return {};
    }
    // Without a basket of that name, these are the legacy cart's own lines.
    dispatch(openBasket(shown.basketKey));
    dispatch(updatePlatformId(shown.platformId));
    const event = {
      'Screen Name': options.VendorDetails?.id ? 'Product List' : 'Platform Page',
      'Order Items count': getState().cart.items.length,
    };
    return {to: 'Cart', event};
  };
