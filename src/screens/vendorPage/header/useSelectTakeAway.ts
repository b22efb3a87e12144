import {usePopUpAlert} from '@/components/feedback/AlertProvider';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {resetCartItems} from '@/store/cart/cartSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {cartMayFollow, chooseTakeaway} from '@/store/multiCart/markOpened';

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

  function applyChoice(isTakeaway: boolean) {
    dispatch(chooseTakeaway(vendorId, isTakeaway));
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
    const state = readState();
    const {takeaway_id} = state.cart;
    const isAnothers = takeaway_id !== null && takeaway_id !== vendorId;
    if (is_takeaway_selected || cartMayFollow(state, vendorId) || !isAnothers) {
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
