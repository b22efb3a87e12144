import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {haptic} from '@/device/haptics';
import type {PearlOffer} from '@/records/orderTrack';
import {JoinBannerRow} from '@/screens/pearls/join/banners/JoinBannerRow';
import {resolveCanEarnBannerCopy} from '@/screens/pearls/join/banners/offerRules';
import {
  type JoinSource,
  useOpenPearlIntroModal,
} from '@/screens/pearls/join/banners/useOpenPearlIntroModal';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {selectIsPearlMember} from './membership';

/** The row's properties, or nothing to show. An order's reply still invites who has just joined. */
function useJoinBanner(source: JoinSource, offer?: PearlOffer, onJoined?: () => void) {
  const openIntro = useOpenPearlIntroModal(source);
  const isMember = useAppSelector(selectIsPearlMember);
  const pearls = offer?.pearls_count;
  const copy = resolveCanEarnBannerCopy(source === 'track' ? offer?.track : offer?.placed, pearls);
  if (!offer || !copy || isMember) {
    return undefined;
  }
  const onPress = () => {
    AnalyticService.recordEvent('loyalty_account_card_click', null, {
      is_member: false,
      source,
      pearls,
    });
    haptic('impactLight');
    openIntro(offer, onJoined);
  };
  return {imageUrl: copy.image, title: copy.title, description: copy.description, onPress};
}

export function CanEarnPearlsTrackBanner({canEarnPearls}: {canEarnPearls?: PearlOffer}) {
  const row = useJoinBanner('track', canEarnPearls);
  return (
    row && (
      <SectionCard style={styles.card}>
        <JoinBannerRow {...row} />
      </SectionCard>
    )
  );
}

type ThankYouProps = {
  canEarnPearls?: PearlOffer;
  /** Runs after joining, before the hub opens. */
  onBeforeNavigate: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ThankYouPearlJoinBanner({canEarnPearls, onBeforeNavigate, style}: ThankYouProps) {
  const row = useJoinBanner('thank_you', canEarnPearls, onBeforeNavigate);
  return row && <JoinBannerRow {...row} style={style} />;
}

const styles = StyleSheet.create({card: {paddingHorizontal: wp(16), paddingTop: wp(16)}});
