import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useCustomModal, usePopUpAlert} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {recordTamween} from '@/screens/tamween/shared/events';
import {useAppDispatch} from '@/store/hooks';
import {tamweenLogout} from '@/store/tamween/tamweenRequests';
import {setRemainingTime, setTamweenUser} from '@/store/tamween/tamweenSlice';
import {hp, wp} from '@/utils/sizing';

/** Offers to sign the card out. */
export function SessionExpire() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {closeModal} = useCustomModal();
  const {openAlert, closeAlert} = usePopUpAlert();

  function signCardOut() {
    haptic();
    // The request takes the token along as it leaves.
    void dispatch(tamweenLogout());
    // The card first: with it, no time left would count as a login that has ended.
    dispatch(setTamweenUser(null));
    dispatch(setRemainingTime(0));
    closeAlert();
    closeModal();
    recordTamween('dazura_logout', 'TAMWEEN_PRODUCTS_SCREEN');
  }

  const ask = () =>
    openAlert({
      title: text('confirm_logout', 'Are you sure you want to logout ?'),
      footerType: 'horizontal',
      buttons: [
        {label: text('logout', 'Logout'), onPress: signCardOut},
        {
          label: text('cancel', 'Cancel'),
          variant: 'secondary',
          onPress() {
            haptic();
            closeAlert();
          },
        },
      ],
    });

  return (
    <View style={styles.sheet}>
      <ButtonV2 size="medium" onPress={ask}>
        {text('logout', 'Logout')}
      </ButtonV2>
      <ButtonV2 size="medium" variant="secondary" onPress={closeModal}>
        {text('cancel', 'Cancel')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({sheet: {gap: hp(12), padding: wp(16)}});
