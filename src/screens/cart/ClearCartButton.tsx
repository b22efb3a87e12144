import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {usePopUpAlert} from '@/components/feedback';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {leaveVendor} from '@/screens/vendorPage/shared/openPages';
import {clearShownCart} from '@/store/cart/basketProxy';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {recordCartClearedEvent} from '@/store/multiCart/cartEvents';

export function ClearCartButton() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const {isPrime} = useVerticalTheme();
  const {openAlert, closeAlert} = usePopUpAlert();

  function clear() {
    closeAlert();
    // Own lines or a basket's copy: either way they stand in the legacy cart.
    dispatch(recordCartClearedEvent('legacy'));
    const vendorIds = new Set(readState().cart.items.map(line => line.vendor_id));
    dispatch(clearShownCart());
    vendorIds.forEach(vendorId => dispatch(leaveVendor(vendorId)));
  }
  function handleClearCartClicked() {
    haptic('impactLight');
    openAlert({
      title: text('Clear_Cart', 'Clear the basket?'),
      message: text('Are_you_sure_you_want_to_clear_the_cart'),
      footerType: 'horizontal',
      buttons: [
        {label: text('CANCEL', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {label: text('OK', 'OK'), onPress: clear},
      ],
    });
  }
  return (
    <CircleButtonV2
      variant={isPrime ? 'prime' : 'secondary'}
      blur={isPrime}
      iconName="delete-bin"
      accessibilityLabel={text('cart_clear', 'Clear the basket')}
      onPress={handleClearCartClicked}
    />
  );
}
