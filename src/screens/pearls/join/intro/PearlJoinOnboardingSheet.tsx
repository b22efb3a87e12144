import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {ShadedText} from '@/components/ShadedText';
import {isRTL} from '@/device/direction';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {PearlIntro} from '@/records/pearlsClub';
import {resolveLabel} from '@/screens/pearls/join/resolveLabel';
import {useJoinClub} from '@/screens/pearls/join/useJoinClub';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, normalize, wp} from '@/utils/sizing';

import {DarkCloseButton} from './DarkCloseButton';
import {Glow} from './Glow';
import {PEARL_JOIN_HERO_SLOT_HEIGHT} from './PearlJoinHero';

type Props = {
  intro?: PearlIntro;
  source?: string;
  onClose: () => void;
  /** Runs before the hub opens. */
  onJoined?: () => void;
};

export function PearlJoinOnboardingSheet({intro, source = 'thank_you', onClose, onJoined}: Props) {
  const text = useText();
  const go = useGo();
  const {bottom} = useSafeAreaInsets();
  const {join, isJoining} = useJoinClub();

  const joinFromSheet = () =>
    join({
      clickEvent: 'loyalty_onboarding_join_click',
      properties: {source},
      onGuest: onClose,
      onJoined: () => {
        onClose();
        onJoined?.();
        go('PEARL_NAVIGATOR', 'PEARL_GAME_HUB');
      },
    });

  return (
    <View style={[styles.body, {paddingBottom: Math.max(bottom, hp(16))}]}>
      <Gradient
        colors={pearlsTheme.onboarding_gradient}
        locations={[0, 0.42, 1]}
        style={styles.ground}>
        <Glow
          stops={[
            [0, 0.55],
            [0.4, 0.2],
            [1, 0],
          ]}
          style={styles.glow}
        />
      </Gradient>
      <ShadedText
        type="AEONIK_BLACK"
        textAlign="center"
        fontSize={wp(32)}
        lineHeight={wp(isRTL() ? 44 : 36)}
        letterSpacing={isRTL() ? 0 : -wp(0.6)}
        colors={pearlsTheme.title_gradient}
        locations={[0, 0.5, 1]}>
        {resolveLabel(intro?.title, text('pearls_intro_title', 'Get Cashback & Exclusive Rewards'))}
      </ShadedText>
      <CustomText type="P1" textAlign="center" style={styles.description}>
        {resolveLabel(
          intro?.description,
          text(
            'pearls_intro_description',
            'Collect Pearls with every order to reach new tiers and unlock more benefits.',
          ),
        )}
      </CustomText>
      <ButtonV2
        variant="primary_light"
        isLoading={isJoining}
        onPress={joinFromSheet}
        style={styles.join}
        labelStyle={styles.label}>
        {resolveLabel(intro?.cta, text('pearls_intro_join', 'Join The Dudir Club'))}
      </ButtonV2>
      <CustomText type="P3" textAlign="center" style={styles.note}>
        {resolveLabel(
          intro?.footer_note,
          text('pearls_intro_footer', 'Get Pearls for every order you place'),
        )}
      </CustomText>
      <DarkCloseButton
        top={hp(16)}
        end={wp(16)}
        onPress={() => {
          AnalyticService.recordEvent('loyalty_onboarding_close_click', null, {source});
          onClose();
        }}
      />
    </View>
  );
}

const corners = {borderTopStartRadius: wp(52), borderTopEndRadius: wp(52)};

const styles = StyleSheet.create({
  body: {
    ...corners,
    minHeight: hp(399),
    paddingTop: PEARL_JOIN_HERO_SLOT_HEIGHT + wp(21),
    paddingHorizontal: wp(24),
    boxShadow: '0 12px 24px rgba(0, 0, 0, 0.35)',
  },
  ground: {...corners, position: 'absolute', inset: 0, overflow: 'hidden'},
  glow: {top: -hp(120), start: -wp(48), width: wp(447), height: hp(433)},
  description: {
    marginTop: hp(12),
    marginBottom: hp(24),
    fontSize: wp(16),
    lineHeight: wp(24),
    color: pearlsTheme.text_on_dark,
  },
  join: {alignSelf: 'center', minWidth: wp(238), height: hp(64), paddingVertical: 0},
  label: {fontSize: wp(20), lineHeight: wp(28)},
  note: {
    marginTop: hp(16),
    fontSize: normalize(12),
    lineHeight: normalize(16),
    color: pearlsTheme.benefit_subtitle,
  },
});
