import {unwrapResult} from '@reduxjs/toolkit';

import {deviceInfo} from '@/device/deviceInfo';
import AnalyticService from '@/services/analytics/AnalyticService';
import {setVehicleNumber} from '@/store/cart/cartSlice';
import {sumOf} from '@/store/cart/lines';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import {getMultiCartCommonProps} from '@/store/multiCart/cartEvents';
import {toggleBasketSelection} from '@/store/multiCart/multiCartSlice';
import {createVerifyPayload, verifySetting} from '@/store/orderPlacing/createVerifyPayload';
import {verifyUnderLoader} from '@/store/orderPlacing/verifyUnderLoader';
import type {AppDispatch, RootState} from '@/store/store';
import {roundToCents} from '@/utils/price/cents';

export function recordCheckoutClick(state: RootState, selected: UnifiedBasket[], total: number) {
  AnalyticService.recordEvent('Checkout clicked', null, {
    'Screen Name': 'MultiCart',
    ...getMultiCartCommonProps(state),
    checkout_type: selected.length > 1 ? 'multi_checkout' : 'single_vendor_checkout',
    selected_vendors_count: selected.length,
    selected_items_count: sumOf(selected, ({items}) => items.length),
    selected_value_total: roundToCents(total),
    unavailable_items_count: state.multiCart.unavailable_items.length,
  });
}

/** Makes the hub's selection the store's, which the address screens of a shipping market verify. */
export const selectInStore =
  (baskets: UnifiedBasket[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const held = getState().multiCart.selected_basket_ids;
    const wanted = baskets.map(basket => basket.basketId);
    for (const basket_id of new Set([...held, ...wanted])) {
      if (held.includes(basket_id) !== wanted.includes(basket_id)) {
        dispatch(toggleBasketSelection({basket_id}));
      }
    }
  };

export const verifyBaskets =
  (baskets: UnifiedBasket[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const Device_id = await deviceInfo.getUniqueId();
    const body = createVerifyPayload({baskets, Device_id, ...verifySetting(getState())});
    const outcome = await dispatch(verifyUnderLoader(body));
    dispatch(setVehicleNumber(''));
    return unwrapResult(outcome);
  };
