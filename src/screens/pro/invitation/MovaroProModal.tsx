import {useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {Page} from '@/components/Page';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {AnimatedBrandList} from '@/screens/pro/parts/AnimatedBrandList';
import {BenefitList} from '@/screens/pro/parts/BenefitList';
import {Block} from '@/screens/pro/parts/Block';
import {AppBar, ProHero} from '@/screens/pro/parts/ProHero';
import {TermsLink} from '@/screens/pro/parts/TermsLink';
import {recordOnInvitation} from '@/screens/pro/proEvents';
import {useOpenTerms} from '@/screens/pro/useOpenTerms';
import {useAppSelector} from '@/store/hooks';
import {selectProSubscription} from '@/store/proSubscription/proSubscriptionSlice';

import {useInvitation} from './useInvitation';

/** What an invitation to a family plan opens. */
export default function MovaroProModal() {
  const {inv}: {inv?: string} = useRoute().params ?? {};
  const leave = useEffectEvent(useGoBack());
  useEffect(() => {
    if (!inv) {
      leave();
    }
  }, [inv]);
  return <View style={styles.page}>{inv ? <Invitation inv={inv} /> : null}</View>;
}

function Invitation({inv}: {inv: string}) {
  const text = useText();
  const openTerms = useOpenTerms();
  const terms = useAppSelector(state => selectProSubscription(state).terms_and_conditions);
  const {load, isValid, benefits, isAccepting, handleAccept, handleDecline} = useInvitation(inv);

  function handleNavigateToTC() {
    recordOnInvitation('pro_navigated_to_terms_and_conditions');
    haptic('impactLight');
    openTerms(terms);
  }

  if (load.status !== 'ready') {
    return <Page load={load}>{null}</Page>;
  }
  return (
    <>
      <FocusedStatusBar barStyle="light-content" />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <ProHero />
        <AnimatedBrandList />
        {benefits.length > 0 && (
          <Block>
            <BenefitList
              title={text('your_monthly_benefits', 'Your monthly benefits')}
              benefits={benefits}
            />
          </Block>
        )}
      </ScrollView>
      <AppBar />
      <PageFooter>
        <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
          {text(
            'benefit_tc',
            'By accepting this invite you agree to share your Movaro Information with other Family plan members',
          )}{' '}
          <TermsLink
            onPress={
              handleNavigateToTC
            }>{`${text('t_and_c')} ${text('applay_for_review')}`}</TermsLink>
        </CustomText>
        <View style={styles.buttons}>
          <ButtonV2
            flex
            variant="secondary"
            size="medium"
            icon="close-line"
            disabled={isAccepting}
            onPress={handleDecline}>
            {text('decline', 'Decline')}
          </ButtonV2>
          <ButtonV2
            flex
            variant="pro"
            size="medium"
            icon="check-line"
            iconPosition="end"
            disabled={!isValid}
            isLoading={isAccepting}
            onPress={handleAccept}>
            {text('accept', 'Accept')}
          </ButtonV2>
        </View>
      </PageFooter>
    </>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  buttons: {flexDirection: 'row', gap: 8},
});
