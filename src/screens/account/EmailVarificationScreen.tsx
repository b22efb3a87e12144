import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {returnTo} from '@/hooks/moves';
import {useContact} from '@/hooks/useContact';
import {clockText, useCountdown} from '@/hooks/useCountdown';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {RootParams} from '@/navigation/params';
import {OtpInput} from '@/screens/auth/shared/OtpInput';
import {hp, wp} from '@/utils/sizing';

import {useEmailCode} from './shared/useEmailCode';

const DIGITS = 6;
const RESEND_MS = 300_000;

/** Proves an e-mail address by the code that was sent there. */
export default function EmailVarificationScreen() {
  const text = useText();
  const insets = useSafeAreaInsets();
  const goBack = useGoBack();
  const contact = useContact();
  const emailCode = useEmailCode();
  const {openSnackbar} = useSnackbar();
  const {email, isFromHomeScreen} =
    useRoute<RouteProp<RootParams, 'EmailVarificationScreen'>>().params.params;
  const [code, setCode] = useState('');
  const [busy, setBusy] = useState<'verifying' | 'sending' | null>(null);
  const [endsAt, setEndsAt] = useState(() => Date.now() + RESEND_MS);
  const secondsLeft = useCountdown(endsAt);

  const verifyOtp = async () => {
    if (code.length !== DIGITS) {
      emailCode.showError(text('please_enter_otp', 'Plase enter 6 digits OTP'));
      return;
    }
    setBusy('verifying');
    haptic('impactLight');
    Keyboard.dismiss();
    const isRight = await emailCode.verify(email, code);
    setBusy(null);
    if (!isRight) {
      return;
    }
    openSnackbar({
      variant: 'success',
      title: text('verify_email', 'Email Verify'),
      message: text('you_email_is_verified_now', 'You email is verified now'),
    });
    if (isFromHomeScreen) {
      returnTo('Private', 'ProfileDetails', {isEmailUpdated: true});
    } else {
      goBack();
    }
  };

  const resend = async () => {
    haptic('impactLight');
    setBusy('sending');
    const reply = await emailCode.send(email);
    setBusy(null);
    if (reply) {
      setEndsAt(Date.now() + RESEND_MS);
      openSnackbar({
        variant: 'success',
        title: text('email_sent', 'Email Sent!'),
        message:
          reply.message_en || text('email_sent_content', 'OTP sent to your email successfully'),
      });
    }
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <TopNavbarV3 left="go_back" disableShadow title={text('verify_email', 'Verify Email')} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <CustomText type="P1" textAlign="center" color={colors.TextUnselected}>
            {text('new_otp_sent', 'We have sent a code to')}
          </CustomText>
          <CustomText type="P1_BOLD" textAlign="center" color={colors.TextSelected}>
            {email}
          </CustomText>
        </View>
        <OtpInput boxSpacing={10} value={code} onCodeChange={setCode} />
        <View style={styles.links}>
          {secondsLeft > 0 ? (
            <CustomText color={colors.TextUnselected}>
              {`${text('resend_otp', 'Resend OTP')} ${clockText(secondsLeft)}`}
            </CustomText>
          ) : (
            <ButtonV2
              variant="primary_text"
              size="small"
              isLoading={busy === 'sending'}
              onPress={resend}>
              {text('resend_otp', 'Resend OTP')}
            </ButtonV2>
          )}
          <ButtonV2
            variant="primary_text"
            size="small"
            icon="ri-phone-line"
            onPress={() => void contact.callCare()}>
            {text('call_to_cc', 'Call To Customer Care')}
          </ButtonV2>
        </View>
      </ScrollView>
      <View style={[styles.bottom, {paddingBottom: Math.max(insets.bottom, hp(16))}]}>
        <ButtonV2 isLoading={busy === 'verifying'} onPress={verifyOtp}>
          {text('verify_email', 'Verify Email')}
        </ButtonV2>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  fill: {flex: 1},
  content: {gap: hp(24), paddingTop: hp(24), paddingHorizontal: wp(16)},
  texts: {gap: hp(4)},
  links: {alignItems: 'center', gap: hp(4)},
  bottom: {paddingTop: hp(12), paddingHorizontal: wp(16)},
});
