import {useCustomModal} from '@/components/feedback';
import type {PearlOffer} from '@/records/orderTrack';
import {PearlJoinOnboardingHeroHeader} from '@/screens/pearls/join/intro/PearlJoinHero';
import {PearlJoinOnboardingSheet} from '@/screens/pearls/join/intro/PearlJoinOnboardingSheet';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useReadState} from '@/store/hooks';
import {selectPearlsInterestsData} from '@/store/pearls/pearlsSelectors';

import {resolveCanEarnIntro} from './offerRules';

export type JoinSource = 'track' | 'thank_you';

/** Without any introduction the sheet opens all the same, with its own words. */
export function useOpenPearlIntroModal(source: JoinSource) {
  const {openModal, closeModal} = useCustomModal();
  const readState = useReadState();
  return (offer: PearlOffer, onJoined?: () => void) => {
    const intro = resolveCanEarnIntro(offer, selectPearlsInterestsData(readState())?.intro);
    AnalyticService.recordEvent('loyalty_onboarding_viewed', null, {source});
    openModal({
      variant: 'pearls',
      fullFlow: true,
      overflowVisible: true,
      hideHandle: true,
      sheetHeaderComponent: (
        <PearlJoinOnboardingHeroHeader imageUri={intro?.image ?? offer.intro?.image} />
      ),
      children: (
        <PearlJoinOnboardingSheet
          intro={intro}
          source={source}
          onClose={closeModal}
          onJoined={onJoined}
        />
      ),
    });
  };
}
