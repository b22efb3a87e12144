import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import LocationPurplePin from '@/components/icons/LocationPurplePin';
import Loader from '@/components/Loader';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {followEditedAddress} from '@/shop/cart/followEditedAddress';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setConfirmAddressModalAction} from '@/store/modal/modalSlice';
import {giveUpVerify} from '@/store/orderPlacing/verifyUnderLoader';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {useCheckout} from './useCheckout';

/** Room for three lines of address on a small phone. */
const LEAST_HEIGHT = 280;

/** Before a parcel leaves the country the customer confirms where it goes. */
export default function ConfirmAddressesModal() {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const checkOut = useCheckout();
  const {bottom} = useSafeAreaInsets();
  const isOpen = useAppSelector(state => state.modal.isConfirmAddressModalCartOpen);
  const isChecking = useAppSelector(state => state.cart.isLoading);
  const isSignedIn = useAppSelector(state => state.auth.isLogin);
  const address = useAppSelector(state => state.app.deliveryDetails?.address);
  useEffect(() => {
    if (isOpen) {
      dispatch(followEditedAddress());
    }
  }, [dispatch, isOpen]);

  if (isChecking) {
    return (
      <Loader
        onBack={giveUpVerify}
        customMessage={text(
          'request_processing_message',
          'Please wait while we are processing your request',
        )}
      />
    );
  }
  const close = () =>
    void dispatch(setConfirmAddressModalAction({isConfirmAddressModalCartOpen: false}));
  const press = (then: () => void) => () => {
    haptic('impactLight');
    close();
    then();
  };
  return (
    <Sheet
      isOpen={isOpen && isSignedIn}
      onClose={close}
      label={text('Confirm_the_Address', 'Is this the right address?')}
      height={Math.max(SCREEN_HEIGHT * 0.4, LEAST_HEIGHT)}
      cornerRadius={25}>
      <View style={[styles.content, {paddingBottom: Math.max(bottom, hp(16))}]}>
        <View style={styles.texts}>
          <LocationPurplePin width={28} height={34} />
          <CustomText type="H3" textAlign="center" accessibilityRole="header">
            {text('Confirm_the_Address', 'Is this the right address?')}
          </CustomText>
          <CustomText type="P1" line={3} textAlign="center" color={colors.TextUnselected}>
            {readable(address)}
          </CustomText>
        </View>
        <View style={styles.buttons}>
          <ButtonV2 size="medium" onPress={press(() => void checkOut())}>
            {text('Confirm_address', 'Yes, deliver here')}
          </ButtonV2>
          <ButtonV2
            size="medium"
            variant="secondary"
            onPress={press(() => go('Private', 'GCCAddresses'))}>
            {text('Change_Location', 'Change the address')}
          </ButtonV2>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, justifyContent: 'space-between', paddingHorizontal: wp(16)},
  texts: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: hp(6)},
  buttons: {gap: hp(8)},
});
