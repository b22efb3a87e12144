import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {usePopUpAlert} from '@/components/feedback';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {clearShownCart} from '@/store/cart/basketProxy';
import {useAppDispatch} from '@/store/hooks';
import {recordCartClearedEvent} from '@/store/multiCart/cartEvents';

export function ClearCartButton() {
  const dispatch = useAppDispatch();
  const text = useText();
  const {isPrime} = useVerticalTheme();
  const {openAlert, closeAlert} = usePopUpAlert();

  function clear() {
    closeAlert();
    // Own lines or a basket's copy: either way they stand in the legacy cart.
    dispatch(recordCartClearedEvent('legacy'));
    dispatch(clearShownCart());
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
