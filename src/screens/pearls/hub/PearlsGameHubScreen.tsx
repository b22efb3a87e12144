import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LoadFailure} from '@/components/LoadStates';
import {isRTL} from '@/device/direction';
import {useExperiment} from '@/hooks/useExperiment';
import {useText} from '@/hooks/useText';
import {CentredSpinner} from '@/screens/pearls/look/CentredSpinner';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {useTier} from '@/screens/pearls/useTier';
import {useAppSelector} from '@/store/hooks';
import {
  selectCurrentTierBenefits,
  selectCurrentTierRedeemables,
  selectInViewTierDetails,
  selectPearlHubConfig,
} from '@/store/pearls/pearlsSelectors';
import {hp} from '@/utils/sizing';

import {AppBar} from './AppBar';
import {OverlayEllipse} from './OverlayEllipse';
import {useAnimationContext, withAnimationContext} from './pager/animationContext';
import {Pearls} from './pager/Pearls';
import {PearlsPagerSwipeArea} from './pager/PearlsPagerSwipeArea';
import {Actions} from './sections/Actions';
import {BenefitList} from './sections/BenefitList';
import {ScoreBoard} from './sections/ScoreBoard';
import {useHub, useHubTitle} from './useHub';
import {useOpenFromHub} from './useOpenFromHub';

/** The benefits, the balance and the rewards of the tier in view. */
function TierSections() {
  const text = useText();
  const open = useOpenFromHub();
  const {isTierLocked, isTierUnlocked, isCurrentTierInView} = useTier();
  const tier = useAppSelector(selectInViewTierDetails);
  const benefits = useAppSelector(selectCurrentTierBenefits);
  const rewards = useAppSelector(selectCurrentTierRedeemables);
  const config = useAppSelector(selectPearlHubConfig);

  const showsRewards =
    isCurrentTierInView ||
    (isTierLocked && config?.show_pearl_store_locked_tier) ||
    (isTierUnlocked && config?.show_pearl_store_prev_tier);
  const words = [tier?.name || 'Bronze', text('benefits', 'Benefits')];
  // In Arabic the name follows the noun.
  const lockedTitle = (isRTL() ? words.reverse() : words).join(' ');
  return (
    <>
      <BenefitList
        hideInfoButton
        title={isTierLocked ? lockedTitle : text('your_benefits', 'Your Benefits')}
        items={benefits}
      />
      {isCurrentTierInView && <ScoreBoard />}
      {showsRewards ? (
        <BenefitList
          isProductList
          title={text('redeem_pearls', 'Redeem Pearls')}
          items={rewards}
          hasMoreItems={tier?.has_more_redeemables}
          onViewAllPress={() =>
            open('PEARL_REDEEM_ITEMS_LIST', 'loyalty_hub_view_all_click', {
              list_type: 'redeemables',
            })
          }
        />
      ) : null}
    </>
  );
}

function PearlsGameHub() {
  const insets = useSafeAreaInsets();
  const {status, failure, retry} = useHub();
  const title = useHubTitle();
  const tier = useAppSelector(selectInViewTierDetails);
  const canSwipe = useExperiment('enable-pearls-swipe').isOn;
  const {pearlsPagerSwipeHandlersRef} = useAnimationContext();
  const barInset = {paddingTop: Math.max(insets.top, hp(20))};

  if (status !== 'ready') {
    return (
      <View style={styles.page}>
        <AppBar title="" currentTier="" hideInfo style={barInset} />
        {status === 'loading' ? (
          <CentredSpinner />
        ) : (
          <LoadFailure message={failure} onRetry={retry} />
        )}
      </View>
    );
  }
  return (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={{paddingBottom: Math.max(insets.bottom, hp(32))}}>
      <OverlayEllipse bgColor={tier?.ui_config?.bg_colors} tierLevel={tier?.level} />
      <PearlsPagerSwipeArea
        enabled={canSwipe}
        onNext={() => pearlsPagerSwipeHandlersRef?.current?.goNext()}
        onPrev={() => pearlsPagerSwipeHandlersRef?.current?.goPrev()}>
        <AppBar title={title} currentTier={tier?.name ?? ''} style={barInset} />
        <Pearls />
      </PearlsPagerSwipeArea>
      <TierSections />
      <Actions />
    </ScrollView>
  );
}

export default withAnimationContext(PearlsGameHub);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: pearlsTheme.surface_secondary},
});
