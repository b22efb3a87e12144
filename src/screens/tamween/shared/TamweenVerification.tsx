import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {OtpInput} from '@/components/form/OtpInput';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {clockText, useCountdown} from '@/hooks/useCountdown';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import {recordTamween} from '@/screens/tamween/shared/events';
import {useTamweenNotice} from '@/screens/tamween/shared/useTamweenNotice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {startTamweenTimerThunk} from '@/store/tamween/startTamweenTimer';
import {tamweenLoginAction, tamweenVerifyOtp} from '@/store/tamween/tamweenRequests';
import {selectTamweenConfig} from '@/store/tamween/tamweenSlice';
import {hp, wp} from '@/utils/sizing';

import {keepCredentials} from './useDazuraFrom';

export type CodeSheetProps = {
  card_number: string;
  pin: string;
  /** Where the code went. */
  phone?: string;
  /** Absent after a login has ended: what the phone remembers then stays as it is. */
  remember?: boolean;
};

const CODE_LENGTH = 6;
const WAIT_MINUTES = 3;

/** The one-time code that signs a card in. */
export function TamweenVerification({card_number, pin, phone, remember}: CodeSheetProps) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {closeModal} = useCustomModal();
  const {closeNotice, tellFailure, tellSuccess} = useTamweenNotice();
  const info = useAppSelector(selectTamweenConfig)?.otp_verification_info;
  const waitMs = (info?.otp_ttl || WAIT_MINUTES) * 60_000;
  const [mayResendAt, setMayResendAt] = useState(() => Date.now() + waitMs);
  const waiting = useCountdown(mayResendAt);
  const checking = useSend();
  const resending = useSend();
  const lastCode = useRef('');

  function verify(code: string) {
    if (code.length !== CODE_LENGTH) {
      return;
    }
    lastCode.current = code;
    closeNotice();
    void checking.send({
      keepsSession: true,
      request: () => dispatch(tamweenVerifyOtp({card_number, pin, otp: code})).unwrap(),
      // Whoever has closed the sheet meanwhile has given the sign-in up.
      async onDone({data: {token, session_ttl}}) {
        const login = {card_number, pin, token, token_exp: String(session_ttl)};
        if (!dispatch(startTamweenTimerThunk(login))) {
          tellFailure('', 'top');
          return;
        }
        closeModal();
        recordTamween('dazura_otp_verified', 'TAMWEEN_LOGIN');
        if (remember !== undefined) {
          await keepCredentials({card_number, pin, remember}, readState().auth.userData.id);
        }
      },
      onFailed: message => tellFailure(message, 'top'),
    });
  }

  const resend = () =>
    resending.send({
      keepsSession: true,
      request: () => dispatch(tamweenLoginAction({card_number, pin})).unwrap(),
      onDone() {
        tellSuccess(text('otp_sent_successfully', 'OTP sent successfully'));
        setMayResendAt(Date.now() + waitMs);
        recordTamween('dazura_login_otp_resend', 'TAMWEEN_LOGIN');
      },
      onFailed: message => tellFailure(message),
    });

  return (
    <View style={[styles.sheet, {paddingBottom: Math.max(bottom, hp(16))}]}>
      {info?.image ? (
        <Picture source={info.image} resizeMode="contain" style={styles.picture} />
      ) : null}
      <CustomText type="H3" textAlign="center" color={colors.TextSelected}>
        {info?.title || text('tamween_enter_code', 'Enter Verification Code')}
      </CustomText>
      <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
        {info?.description || text('tamween_code_sent', 'We’ve sent OTP to')}
      </CustomText>
      {phone ? (
        <CustomText type="P1_SB" textAlign="center" color={colors.primary}>
          {inOrder(phone)}
        </CustomText>
      ) : null}
      <OtpInput pinCount={CODE_LENGTH} boxSpacing={8} boxWidth={44} onCodeFilled={verify} />
      <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
        {`${text('request_otp_again', 'Request OTP Again')} ${clockText(waiting).replace(/^0/, '')}`}
      </CustomText>
      <ButtonV2
        variant="primary_text"
        size="x"
        disabled={waiting > 0}
        isLoading={resending.isBusy}
        onPress={() => void resend()}>
        {text('OTP_not_received', 'Did not receive OTP')}
      </ButtonV2>
      <ButtonV2
        size="medium"
        isLoading={checking.isBusy}
        onPress={() => verify(lastCode.current)}
        style={styles.wide}>
        {text('continue', 'Continue')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: hp(12),
    padding: wp(16),
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  picture: {width: wp(198), height: hp(149)},
  wide: {alignSelf: 'stretch'},
});
