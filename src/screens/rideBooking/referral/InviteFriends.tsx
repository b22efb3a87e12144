import {Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {CardBones, LoadFailure} from '@/components/LoadStates';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {copyText} from '@/device/clipboard';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {ReferralStep, RideReferralInfo} from '@/records/ride';
import {reportIfOwnFault} from '@/services/reportError';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {goInviteInfoApi} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp, normalize, wp} from '@/utils/sizing';

import {BenefitCard} from './BenefitCard';

/** The customer's code for the rides' friends programme, and what it brings to both. */
export default function InviteFriends() {
  const text = useText();
  const goBack = useGoBack();
  const dispatch = useAppDispatch();
  const top = useBarTop();
  const info = useAppSelector(state => selectRideBooking(state).go_invite_data?.data);
  // Whoever opens the page has asked already, unless it was loaded anew or that has failed.
  const {status, failure, retry} = useLoad(async signal => {
    if (!info) {
      await dispatch(goInviteInfoApi({is_from: 'go'}, {signal})).unwrap();
    }
  });
  const stepOf = (type: string) => info?.steps.find(step => step.type === type);
  const referral = stepOf('referral');
  const message = referral?.shareMessage || referral?.referralCode || '';
  const handleShare = () => {
    haptic('impactLight');
    share(message).catch((error: unknown) => reportIfOwnFault('Error sharing', error));
  };
  return (
    <View style={styles.page}>
      <FocusedStatusBar backgroundColor={colors.primary} barStyle="light-content" />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <View style={styles.header}>
          <Picture source={info?.headerImage} resizeMode="cover" style={styles.picture} />
        </View>
        <View style={styles.sheet}>
          {!info && status === 'loading' && <CardBones />}
          {!info && status === 'failed' && <LoadFailure message={failure} onRetry={retry} />}
          {referral && <Referral step={referral} />}
          {['invitees', 'voucher'].map(type => {
            const step = stepOf(type);
            return step && <BenefitCard key={type} {...step} />;
          })}
          {info?.termsAndConditions && <Terms terms={info.termsAndConditions} />}
        </View>
      </ScrollView>
      <View style={[styles.back, {top}]}>
        <BackArrowButton onPress={goBack} />
      </View>
      <PageFooter>
        <ButtonV2 size="medium" disabled={message === ''} onPress={handleShare}>
          {text('shareCode', 'Share Code')}
        </ButtonV2>
      </PageFooter>
    </View>
  );
}

function Referral({step}: {step: ReferralStep}) {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const handleCopyCode = async () => {
    haptic('impactLight');
    if (await copyText(step.referralCode)) {
      openSnackbar({
        variant: 'success',
        position: 'top',
        message: text('copied', 'Text copied'),
        button: {label: text('OK', 'Ok'), variant: 'grey'},
      });
    }
  };
  return (
    <Card style={styles.referral}>
      <PageHeading type="P1_SB" color={colors.TextSelected}>
        {step.title}
      </PageHeading>
      <View style={styles.code}>
        <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected} style={styles.letters}>
          {step.referralCode}
        </CustomText>
        <ButtonV2 size="xs" variant="secondary" onPress={() => void handleCopyCode()}>
          {text('copy_code', 'Copy')}
        </ButtonV2>
      </View>
      <CustomText type="P3_MEDIUM" textAlign="center" color={colors.TextUnselected}>
        {step.subtitle}
      </CustomText>
    </Card>
  );
}

function Terms({terms}: {terms: NonNullable<RideReferralInfo['termsAndConditions']>}) {
  const text = useText();
  const go = useGo();
  const handleNavigateToTC = () => {
    haptic('impactLight');
    go('Settings', 'TermsAndConditions', {source: terms.web_view_content, title: terms.title});
  };
  return (
    <Pressable accessibilityRole="link" style={styles.terms} onPress={handleNavigateToTC}>
      <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
        {`${text(
          'go_terms_text',
          'For more details about the Movaro Go Referral program, please check the',
        )} `}
        <CustomText type="P3" color={colors.TextUnselected} style={styles.link}>
          {text('terms')}
        </CustomText>
      </CustomText>
    </Pressable>
  );
}

const OVERLAP = hp(28);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  header: {height: hp(260), backgroundColor: colors.primary},
  picture: {width: '100%', height: '100%'},
  sheet: {
    gap: hp(12),
    marginTop: -OVERLAP,
    paddingVertical: hp(16),
    paddingHorizontal: wp(16),
    borderTopStartRadius: normalize(28),
    borderTopEndRadius: normalize(28),
    backgroundColor: colors.background,
  },
  back: {position: 'absolute', start: wp(16)},
  referral: {gap: hp(12)},
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: hp(56),
    paddingStart: wp(16),
    paddingEnd: wp(10),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: normalize(20),
    borderColor: colors.graphic,
  },
  letters: {flex: 1, letterSpacing: 2},
  terms: {paddingVertical: hp(8), paddingHorizontal: wp(24)},
  link: {textDecorationLine: 'underline'},
});
