import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {LoadFailure} from '@/components/LoadStates';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useLoad} from '@/hooks/useLoad';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {useProConfigError} from '@/screens/pro/codes/useProConfigError';
import {AnimatedBrandList} from '@/screens/pro/parts/AnimatedBrandList';
import {BenefitList} from '@/screens/pro/parts/BenefitList';
import {Block} from '@/screens/pro/parts/Block';
import {PageBones} from '@/screens/pro/parts/PageBones';
import {AppBar, ProHero} from '@/screens/pro/parts/ProHero';
import {PlanSheet} from '@/screens/pro/plans/PlanSheet';
import {PlanTypeToggle} from '@/screens/pro/plans/PlanTypeToggle';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {movaroProConfigAction} from '@/store/proSubscription/proSubscriptionRequests';
import {selectBenefits, selectFaqs} from '@/store/proSubscription/proSubscriptionSelectors';
import {
  type ProSubscriptionState,
  selectProSubscription,
} from '@/store/proSubscription/proSubscriptionSlice';
import {isProFailure} from '@/store/proSubscription/refusal';

import {Faq} from './Faq';
import {LandingHero} from './LandingHero';

/** The membership's sales page. */
export default function MovaroProScreen() {
  const dispatch = useAppDispatch();
  // Read before the request goes out: that is what joins the partition to the store.
  const offer = useAppSelector(selectProSubscription);
  const isPresent = usePresence();
  const showProConfigError = useProConfigError();
  const {status, failure, retry} = useLoad(signal =>
    dispatch(movaroProConfigAction({}, {signal}))
      .unwrap()
      .catch((error: unknown) => {
        if (isProFailure(error) && isPresent()) {
          showProConfigError(error, {navigateBack: true});
        }
        throw error;
      }),
  );
  return (
    <View style={styles.page}>
      <FocusedStatusBar barStyle="dark-content" />
      {status === 'ready' ? <Offer offer={offer} /> : <ProHero />}
      {status === 'loading' && <PageBones />}
      {status === 'failed' && <LoadFailure message={failure} onRetry={retry} />}
      <AppBar />
    </View>
  );
}

function Offer({offer: {banners, plans, is_voucher_subscription}}: {offer: ProSubscriptionState}) {
  const text = useText();
  const benefits = useAppSelector(selectBenefits);
  // Of any type: the toggle must not vanish under the finger. The plan sheet has one too.
  const hasBenefits = plans.some(type => type.benefits.length > 0);
  const faqs = useAppSelector(selectFaqs);
  const [isSheetOpen, setSheetOpen] = useState(false);
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false}>
        <LandingHero isSheetOpen={isSheetOpen} />
        {hasBenefits && (
          <Block>
            <PlanTypeToggle />
            <BenefitList benefits={benefits} />
          </Block>
        )}
        {banners.map(({image, title}) => (
          <Picture
            key={image}
            source={{uri: image}}
            accessibilityLabel={title}
            style={styles.banner}
          />
        ))}
        <AnimatedBrandList />
        <Faq title={text('pro_faq_title', 'Questions and answers')} faqs={faqs} />
      </ScrollView>
      <PlanSheet isOpen={isSheetOpen} setOpen={setSheetOpen} isVoucher={is_voucher_subscription} />
    </>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  banner: {aspectRatio: 3, marginBottom: 8, borderRadius: 24},
});
