import {usePopUpAlert} from '@/components/feedback/AlertProvider';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {resetCartItems, setCartToTakeAway} from '@/store/cart/cartSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {getPlatformCartMode} from '@/store/multiCart/cartModes';
import {setBasketTakeaway} from '@/store/multiCart/multiCartSlice';
import {selectVendorProductlist, setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

/** Gives `selectTakeAway`, which keeps the vendor's mark, the legacy cart and the baskets in step. */
export function useSelectTakeAway(vendorId: number) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {openAlert, closeAlert} = usePopUpAlert();

  function recordChoice(is_takeaway_selected: boolean) {
    AnalyticService.recordEvent('takeaway_toggle_clicked', null, {
      takeaway_id: vendorId,
      click_source: 'vendor_product_list',
      is_takeaway_selected,
    });
  }

  function markVendor(value: boolean) {
    const {normalVendorId, takeAwayId} = selectVendorProductlist(readState());
    const pair = [normalVendorId, takeAwayId].filter(id => id !== null);
    for (const vendor_id of pair.includes(vendorId) ? pair : [vendorId]) {
      dispatch(setIsTakeAway({vendor_id, value}));
    }
  }

  function syncTakeawayToCrossVerticalBaskets(is_takeaway: boolean) {
    const state = readState();
    for (const [basket_id, basket] of Object.entries(state.multiCart.baskets)) {
      const hasOwnChoice = getPlatformCartMode(state, basket.platform_id) === 'multiPlatform';
      if (hasOwnChoice && Number(basket.vendor_id) === vendorId) {
        const vehicle_number = is_takeaway ? basket.vehicle_number : undefined;
        dispatch(setBasketTakeaway({basket_id, is_takeaway, vehicle_number}));
      }
    }
  }

  function cartMayFollow() {
    const [first] = readState().cart.items;
    return !first || Number(first.vendor_id) === vendorId;
  }

  function applyChoice(isTakeaway: boolean) {
    markVendor(isTakeaway);
    if (!isTakeaway || cartMayFollow()) {
      dispatch(setCartToTakeAway({vendor_id: isTakeaway ? vendorId : null}));
    }
    syncTakeawayToCrossVerticalBaskets(isTakeaway);
    recordChoice(isTakeaway);
  }

  function clearCartForDelivery() {
    closeAlert();
    dispatch(resetCartItems());
    applyChoice(false);
    // The operator's reports count this button beside the choice itself.
    recordChoice(false);
  }

  return function selectTakeAway(is_takeaway_selected: boolean) {
    if (is_takeaway_selected || cartMayFollow() || !readState().cart.takeaway_id) {
      applyChoice(is_takeaway_selected);
      return;
    }
    openAlert({
      title: text('Clear_Cart', 'Clear the basket?'),
      message: text(
        'TAKEAWAY_CLEAR_CART_MESSAGE',
        'You are already have take away items in the cart, do you want to clear the cart?',
      ),
      footerType: 'horizontal',
      buttons: [
        {label: text('CANCEL', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {label: text('CLEAR', 'Clear'), onPress: clearCartForDelivery},
      ],
    });
  };
}
