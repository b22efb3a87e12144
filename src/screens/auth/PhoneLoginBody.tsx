import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PhoneInput} from '@/components/form/PhoneInput';
import {PageHeading} from '@/components/headers/PageHeading';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {PhoneNumberEntry} from '@/store/auth/loginPayload';
import {useAppSelector} from '@/store/hooks';
import {selectNotificationFlowReferralCode} from '@/store/services/servicesSlice';
import {selectGamificationReferralEnabled} from '@/store/splash/splashSlice';
import {hp, normalize, wp} from '@/utils/sizing';

import {InviteReferralLabel} from './InviteReferralLabel';

/** The size of any H1, but smaller on a small phone: a browser does not shrink what is too long. */
const HEADING = Math.min(normalize(30), wp(30));

type PhoneLoginBodyProps = {
  onChangeNumber: (entry: PhoneNumberEntry) => void;
  showError: boolean;
};

export function PhoneLoginBody({onChangeNumber, showError}: PhoneLoginBodyProps) {
  const text = useText();
  const hasReferrals = useAppSelector(selectGamificationReferralEnabled);
  const referralCode = useAppSelector(selectNotificationFlowReferralCode);

  return (
    <>
      {hasReferrals && referralCode ? (
        <InviteReferralLabel referralCode={referralCode} style={styles.invitation} />
      ) : null}
      <View style={styles.texts}>
        <PageHeading
          type="H1"
          fontSize={HEADING}
          line={1}
          adjustsFontSizeToFit
          color={colors.TextSelected}>
          {text('new_welcome_login', 'Login or join us')}
        </PageHeading>
        <CustomText type="P1" color={colors.TextUnselected}>
          {text('login_description', "To take full advantage of the app's features")}
        </CustomText>
      </View>
      <PhoneInput
        onChangeNumber={onChangeNumber}
        showError={showError}
        errorMessage={text('invalid_phone_number', 'Please enter a valid phone number')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  invitation: {marginBottom: hp(16)},
  texts: {gap: hp(8), marginBottom: hp(28)},
});
