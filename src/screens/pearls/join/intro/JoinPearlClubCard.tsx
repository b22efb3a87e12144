import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageTitle} from '@/components/headers/PageTitle';
import {Picture} from '@/components/Picture';
import {ShadedText} from '@/components/ShadedText';
import {isRTL} from '@/device/direction';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {resolveLabel} from '@/screens/pearls/join/resolveLabel';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsInterestsData} from '@/store/pearls/pearlsSelectors';
import {hp, normalize, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {BenefitRow} from './BenefitRow';
import {DarkCloseButton} from './DarkCloseButton';
import {Glow} from './Glow';

/** From so many benefits on, the card needs the room above the pearl. */
const MANY_BENEFITS = 5;

export function JoinPearlClubCard({isJoining, onJoin}: {isJoining: boolean; onJoin: () => void}) {
  const text = useText();
  const goBack = useGoBack();
  const {top, bottom} = useSafeAreaInsets();
  const intro = useAppSelector(state => selectPearlsInterestsData(state)?.intro);
  const benefits = intro?.features ?? [];
  const paddingTop = Math.max(top, hp(benefits.length < MANY_BENEFITS ? 60 : 20));

  const title = resolveLabel(intro?.title, text('pearls_join_title', 'Join Dudir Club'));
  return (
    <View style={[styles.card, {paddingTop, paddingBottom: Math.max(bottom, hp(16))}]}>
      <Glow
        stops={[
          [0, 0.7],
          [0.15, 0.6],
          [0.35, 0.4],
          [0.6, 0.2],
          [0.8, 0],
          [1, 0],
        ]}
        style={styles.glow}
      />
      <View style={styles.pearlBox}>
        <Picture source={PearlsIcons.PearlBgIcon} resizeMode="contain" style={styles.pearl} />
      </View>
      <PageTitle title={title} />
      <ShadedText
        type="AEONIK_BLACK"
        textAlign="center"
        fontSize={wp(54)}
        // Arabic letters reach further above and below the line.
        lineHeight={wp(isRTL() ? 72 : 58)}
        colors={pearlsTheme.title_gradient}
        locations={[0, 0.5, 1]}>
        {title}
      </ShadedText>
      <View style={styles.benefits}>
        {benefits.map((item, index) => (
          <BenefitRow key={item.key ?? item.id ?? index} item={item} />
        ))}
      </View>
      <ButtonV2
        isLoading={isJoining}
        onPress={onJoin}
        style={styles.join}
        labelStyle={styles.label}>
        {resolveLabel(intro?.cta, text('join', 'Join'))}
      </ButtonV2>
      <CustomText type="P3" textAlign="center" style={styles.note}>
        {resolveLabel(
          intro?.footer_note,
          text('pearls_join_expiry', "Pearls expire 90 days after they're earned."),
        )}
      </CustomText>
      <DarkCloseButton
        top={top + hp(20)}
        end={wp(20)}
        onPress={() => {
          AnalyticService.recordEvent('loyalty_onboarding_close_click');
          goBack();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: wp(17),
    backgroundColor: pearlsTheme.onboarding_card,
  },
  glow: {top: 0, start: (SCREEN_WIDTH - wp(500)) / 2, width: wp(500), height: hp(500)},
  pearlBox: {alignItems: 'center', justifyContent: 'center', height: hp(172), marginBottom: hp(20)},
  pearl: {width: wp(180), height: wp(180)},
  benefits: {gap: hp(16), marginTop: hp(28), paddingHorizontal: wp(20)},
  join: {height: hp(64), marginTop: hp(45), marginHorizontal: wp(20), paddingVertical: 0},
  label: {fontSize: wp(20), lineHeight: wp(28)},
  note: {
    marginTop: hp(20),
    fontSize: normalize(12),
    lineHeight: normalize(16),
    color: pearlsTheme.benefit_subtitle,
  },
});
