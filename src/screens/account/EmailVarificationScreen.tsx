import {useState} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {HelpSheet} from '@/components/form/HelpSheet';
import {OtpInput} from '@/components/form/OtpInput';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {clockText} from '@/hooks/useCountdown';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {useEmailVerification} from './profile/useEmailVerification';

/** Proves an e-mail address by the code that was sent there. */
export default function EmailVarificationScreen() {
  const text = useText();
  const {email, code, enter, isWrong, isSending, isVerifying, secondsLeft, verifyOtp, resend} =
    useEmailVerification();
  const [isHelping, setHelping] = useState(false);
  const resendLabel = text('resend_otp', 'Resend OTP');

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
        <OtpInput boxSpacing={10} value={code} showError={isWrong} onCodeChange={enter} />
        <View style={styles.links}>
          {secondsLeft > 0 ? (
            <CustomText color={colors.TextUnselected}>
              {`${resendLabel} ${clockText(secondsLeft)}`}
            </CustomText>
          ) : (
            <ButtonV2 variant="primary_text" size="small" isLoading={isSending} onPress={resend}>
              {resendLabel}
            </ButtonV2>
          )}
          <ButtonV2 variant="primary_text" size="small" onPress={() => setHelping(true)}>
            {text('email_code_missing', 'Did not get the code?')}
          </ButtonV2>
        </View>
      </ScrollView>
      <PageFooter isFlat>
        <ButtonV2 isLoading={isVerifying} onPress={verifyOtp}>
          {text('verify_email', 'Verify Email')}
        </ButtonV2>
      </PageFooter>
      <HelpSheet isOpen={isHelping} onClose={() => setHelping(false)} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  fill: {flex: 1},
  content: {gap: hp(24), paddingTop: hp(24), paddingHorizontal: wp(16)},
  texts: {gap: hp(4)},
  links: {alignItems: 'center', gap: hp(4)},
});
