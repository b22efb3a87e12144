import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {selectOwnLines} from '@/store/cart/selectors';
import type {AppThunk, RootState} from '@/store/store';
import {selectVendorProductlist, setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import {deriveVendorTakeaway, getPlatformCartMode} from './cartModes';
import {setBasketTakeaway} from './multiCartSlice';

/**
 * How a customer comes to a vendor. "pick-up": from a list or map of vendors to collect from. "new pick-up":
 * only what begins now is collected, as for a café's stamps. "any": without having chosen.
 */
export type WayIn = 'pick-up' | 'new pick-up' | 'any';

/** The legacy cart is empty, or was begun with this vendor. */
export function cartMayFollow({cart}: RootState, vendorId: number) {
  const [first] = cart.items;
  return !first || Number(first.vendor_id) === vendorId;
}

const syncTakeawayToCrossVerticalBaskets =
  (vendorId: number, is_takeaway: boolean): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    for (const [basket_id, basket] of Object.entries(state.multiCart.baskets)) {
      const hasOwnChoice = getPlatformCartMode(state, basket.platform_id) === 'multiPlatform';
      if (hasOwnChoice && Number(basket.vendor_id) === vendorId) {
        const vehicle_number = is_takeaway ? basket.vehicle_number : undefined;
        dispatch(setBasketTakeaway({basket_id, is_takeaway, vehicle_number}));
      }
    }
  };

/** The customer collects at this vendor, or has it brought: also what he has begun there. */
export const chooseTakeaway =
  (vendorId: number, isTakeaway: boolean): AppThunk =>
  (dispatch, getState) => {
    const {normalVendorId, takeAwayId} = selectVendorProductlist(getState());
    const pair = [normalVendorId, takeAwayId].filter(id => id !== null);
    for (const vendor_id of pair.includes(vendorId) ? pair : [vendorId]) {
      dispatch(setIsTakeAway({vendor_id, value: isTakeaway}));
    }
    if (!isTakeaway || cartMayFollow(getState(), vendorId)) {
      dispatch(setCartToTakeAway({vendor_id: isTakeaway ? vendorId : null}));
    }
    dispatch(syncTakeawayToCrossVerticalBaskets(vendorId, isTakeaway));
  };

const hasBasket = ({multiCart}: RootState, vendorId: number) =>
  Object.values(multiCart.baskets).some(({vendor_id}) => vendor_id === vendorId);

const hasOwnLines = (state: RootState, vendorId: number) =>
  selectOwnLines(state).some(({vendor_id}) => vendor_id === vendorId);

/** The legacy cart holds his wares beside another vendor's. */
function sharesCart(state: RootState, vendorId: number) {
  const vendors = new Set(selectOwnLines(state).map(({vendor_id}) => vendor_id));
  return vendors.has(vendorId) && vendors.size > 1;
}

/**
 * Decides whether a vendor opens for pick-up. What the customer has chosen on the way here comes first,
 * and takes along what was begun with this vendor alone; a café's stamps do not. Else an order goes on
 * as it was begun, and a new one is delivered.
 */
export const markOpened =
  (vendor_id: number, wayIn: WayIn): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (wayIn === 'pick-up' && !sharesCart(state, vendor_id)) {
      dispatch(chooseTakeaway(vendor_id, true));
    } else if (!hasBasket(state, vendor_id)) {
      const value = hasOwnLines(state, vendor_id)
        ? state.cart.takeaway_id === selectOwnLines(state)[0]?.vendor_id
        : wayIn === 'new pick-up';
      dispatch(setIsTakeAway({vendor_id, value}));
    }
  };

/**
 * Ends the marks that belong to no order: of this vendor, or of all. They are stored for the baskets,
 * and would make a pick-up of some later order.
 */
export const endIdleTakeawayMarks =
  (vendorId?: number): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const marked = Object.keys(selectVendorProductlist(state).vendorTakeaway).map(Number);
    for (const vendor_id of vendorId ? [vendorId] : marked) {
      const isIdle = !hasBasket(state, vendor_id) && !hasOwnLines(state, vendor_id);
      if (isIdle && deriveVendorTakeaway(state, vendor_id)) {
        dispatch(setIsTakeAway({vendor_id, value: false}));
      }
    }
  };
