import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {OtpInput} from '@/components/form/OtpInput';
import {PageHeading} from '@/components/headers/PageHeading';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import {useAppSelector} from '@/store/hooks';
import {hp} from '@/utils/sizing';

type OtpInputsProps = {
  ref?: Ref<{focus: () => void}>;
  code: string;
  setOtp: (code: string) => void;
  onCodeFilled: (code: string) => void;
  countryCode: string;
  phoneNumber: string;
  errorMessage: string;
};

/** Where the code went, and the boxes for it. */
export function OtpInputs({
  ref,
  code,
  setOtp,
  onCodeFilled,
  countryCode,
  phoneNumber,
  errorMessage,
}: OtpInputsProps) {
  const text = useText();
  const answer = useAppSelector(state => state.common.responseTextToShow);
  return (
    <View style={styles.block}>
      <View style={styles.texts}>
        <PageHeading type="H2" line={1} textAlign="center" color={colors.TextSelected}>
          {text('enter_verification_code', 'Enter the code')}
        </PageHeading>
        <CustomText type="P1" line={2} textAlign="center" color={colors.TextUnselected}>
          {answer || text('new_otp_sent', 'We have sent a code to')}
        </CustomText>
        <CustomText type="P1_BOLD" line={2} textAlign="center" color={colors.TextSelected}>
          {leftToRight(`${countryCode} ${phoneNumber}`)}
        </CustomText>
      </View>
      <OtpInput
        ref={ref}
        boxSpacing={10}
        value={code}
        onCodeChange={setOtp}
        onCodeFilled={onCodeFilled}
        showError={errorMessage !== ''}
      />
      {errorMessage ? (
        <CustomText textAlign="center" color={colors.red.tag} accessibilityRole="alert">
          {errorMessage}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({block: {gap: hp(24)}, texts: {gap: hp(8)}});
