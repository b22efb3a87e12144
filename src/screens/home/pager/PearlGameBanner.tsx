import {useEffect} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {BG_DEFAULT_V2} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useExperiment} from '@/hooks/useExperiment';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {WidgetCard} from '@/screens/home/shared/WidgetCard';
import {useLoyaltyExperiment} from '@/screens/pearls/shared/useLoyaltyExperiment';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {movaroPearlsLandingAction} from '@/store/pearls/pearlsRequests';
import {selectPearlClubBanner, selectPearlsTiers} from '@/store/pearls/pearlsSlice';
import {wp} from '@/utils/sizing';

/** A guest would get an empty page, so has none. */
export function usePearlBannerVisible() {
  const isLogin = useAppSelector(state => state.auth.isLogin);
  return useLoyaltyExperiment(isLogin) && isLogin;
}

function useLoyaltyHubBannerExperiment(isActive: boolean) {
  const experiment = useExperiment('loyalty-hub-banner');
  const arm = experiment.variant?.trim().toLowerCase();
  const variant = arm === 'a' || arm === 'b' ? arm : undefined;
  useEffect(() => {
    if (isActive && variant) {
      experiment.expose();
    }
  }, [isActive, variant, experiment]);
  return variant;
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
  const dispatch = useAppDispatch();
  const text = useText();
  const go = useGo();
  const isMember = useAppSelector(state => Boolean(selectPearlLoyaltyData(state)?.tier_level));
  const isLoaded = useAppSelector(state => isMember && selectPearlsTiers(state).length > 0);
  const banner = useAppSelector(selectPearlClubBanner);

  useEffect(() => {
    if (!isLoaded) {
      void dispatch(movaroPearlsLandingAction({has_joined: isMember}));
    }
  }, [dispatch, isLoaded, isMember]);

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
