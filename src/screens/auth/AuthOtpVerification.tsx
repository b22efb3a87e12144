import {Spinner} from '@brevant/design-system';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {clockText} from '@/hooks/useCountdown';
import {useText} from '@/hooks/useText';
import {hp} from '@/utils/sizing';

import {AuthLayout} from './AuthLayout';
import {OtpInputs} from './OtpInputs';
import {PhoneLoginHeader} from './PhoneLoginHeader';
import {useOtpVerification} from './useOtpVerification';
import {useResend} from './useResend';

export default function AuthOtpVerification() {
  const text = useText();
  const boxes = useRef<{focus: () => void}>(null);
  const {payload, code, error, isBusy, enter, verify, sendAgain, resend} = useOtpVerification();
  const {secondsLeft, pressResend} = useResend(payload, resend);
  const label = text('resend_otp', 'Resend OTP');

  const renderBottom = () => {
    if (isBusy) {
      return <Spinner size={hp(32)} color={colors.primary} />;
    }
    if (sendAgain) {
      return (
        <ButtonV2 onPress={sendAgain} style={styles.wide}>
          {text('retry', 'Try again')}
        </ButtonV2>
      );
    }
    return secondsLeft > 0 ? (
      <CustomText color={colors.TextUnselected}>{`${label} ${clockText(secondsLeft)}`}</CustomText>
    ) : (
      <ButtonV2 variant="secondary" onPress={pressResend} style={styles.wide}>
        {label}
      </ButtonV2>
    );
  };
  return (
    <AuthLayout
      header={<PhoneLoginHeader otpPage onModalClose={() => boxes.current?.focus()} />}
      bottom={<View style={styles.bottom}>{renderBottom()}</View>}>
      <OtpInputs
        ref={boxes}
        code={code}
        setOtp={enter}
        onCodeFilled={verify}
        countryCode={payload.country_mobile_code}
        phoneNumber={payload.phone_number}
        errorMessage={error}
      />
    </AuthLayout>
  );
}

const styles = StyleSheet.create({
  bottom: {alignItems: 'center', justifyContent: 'center', minHeight: hp(60)},
  wide: {alignSelf: 'stretch'},
});
