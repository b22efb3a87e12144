import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useCodeSheet} from '@/screens/tamween/shared/useCodeSheet';
import {useTamweenNotice} from '@/screens/tamween/shared/useTamweenNotice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {tamweenLoginAction} from '@/store/tamween/tamweenRequests';
import {selectTamweenConfig, selectTamweenUser, setTamweenUser} from '@/store/tamween/tamweenSlice';
import {hp, wp} from '@/utils/sizing';

/** Gives `trigger`: offers a new code for the same card when its login has ended. */
export function useRequestNewToken() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {openModal, closeModal} = useCustomModal();
  const {tellFailure} = useTamweenNotice();
  const openCodeSheet = useCodeSheet();
  const {send} = useSend();
  // The sheet can be cancelled while its request is under way.
  const isOffered = useRef(false);

  async function requestCode() {
    haptic();
    const {card_number, pin} = selectTamweenUser(readState()) ?? {};
    if (!card_number || !pin) {
      closeModal();
      dispatch(setTamweenUser(null));
      return;
    }
    await send({
      keepsSession: true,
      request: () => dispatch(tamweenLoginAction({card_number, pin})).unwrap(),
      onDone: ({data}) =>
        isOffered.current && openCodeSheet({card_number, pin, phone: data?.mobile_number}),
      onFailed: message => isOffered.current && tellFailure(message),
    });
  }

  return {
    trigger: () => {
      haptic('notificationError');
      isOffered.current = true;
      openModal({
        children: <RequestNewOtp />,
        nonDismissible: true,
        primaryButton: {label: text('request_for_otp', 'Request for OTP'), onPress: requestCode},
        secondaryButton: {
          label: text('cancel', 'Cancel'),
          variant: 'secondary',
          onPress() {
            haptic();
            isOffered.current = false;
            closeModal();
          },
        },
      });
    },
  };
}

/** Says that the time is over. */
function RequestNewOtp() {
  const text = useText();
  const info = useAppSelector(selectTamweenConfig)?.session_expired_info;
  return (
    <View style={styles.sheet}>
      {info?.image ? (
        <Picture source={info.image} resizeMode="contain" style={styles.picture} />
      ) : null}
      <CustomText type="H3" textAlign="center" color={colors.TextSelected}>
        {info?.title ?? text('tamween_time_over', 'Session Time Expire')}
      </CustomText>
      <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
        {info?.description ??
          text('tamween_sign_in_again', 'Your time is expire are you want to login again')}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {alignItems: 'center', gap: hp(8), padding: wp(16)},
  picture: {width: wp(96), height: wp(96)},
});
