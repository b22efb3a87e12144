import {Pressable, StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {WidgetCard} from '@/components/WidgetCard';
import {BG_DEFAULT_V2} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {selectIsPearlMember} from '@/screens/pearls/shared/membership';
import {usePearlsLanding} from '@/screens/pearls/shared/usePearlsLanding';
import {
  useLoyaltyExperiment,
  useLoyaltyHubBannerExperiment,
} from '@/shop/pearls/useLoyaltyExperiment';
import {useAppSelector} from '@/store/hooks';
import {selectPearlClubBanner} from '@/store/pearls/pearlsSlice';
import {wp} from '@/utils/sizing';

/** A guest would get an empty page, so has none. */
export function usePearlBannerVisible() {
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isVisible = useLoyaltyExperiment(isLogin) && isLogin;
  // Not left to the page, which may be far back in the pager: prices and carts need the tiers too.
  usePearlsLanding(useAppSelector(selectIsPearlMember), isVisible);
  return isVisible;
}

function usePearlWidgetData() {
  const widget = useAppSelector(state => state.home.loyalty_info?.widget);
  const {title, subtitle, end_text, icons = []} = widget ?? {};
  return title
    ? {titleText: title, subtitle, endText: end_text, icons: icons.filter(Boolean)}
    : undefined;
}

function PearlGameWidget() {
  const go = useGo();
  const data = usePearlWidgetData();
  const variant = useLoyaltyHubBannerExperiment(data !== undefined);
  const open = () => {
    haptic('impactLight');
    go('PEARL_NAVIGATOR', 'PEARL_GAME_HUB');
  };
  return (
    data && <WidgetCard {...data} subtitle={variant === 'a' ? '' : data.subtitle} onPress={open} />
  );
}

/** For a member the club's news, for anybody else the invitation to join. */
export function PearlGameBanner() {
  const text = useText();
  const go = useGo();
  const isMember = useAppSelector(selectIsPearlMember);
  const banner = useAppSelector(selectPearlClubBanner);

  const join = () => {
    haptic('impactLight');
    go('PEARL_NAVIGATOR', 'PEARL_onboarding', {source: 'nav_banner'});
  };
  return isMember ? (
    <PearlGameWidget />
  ) : (
    <Pressable
      accessibilityRole="button"
      aria-label={text('home_join_club', 'Join the pearls club')}
      onPress={join}>
      <Picture source={banner} style={styles.banner} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {height: wp(54), borderRadius: wp(32), backgroundColor: BG_DEFAULT_V2},
});
