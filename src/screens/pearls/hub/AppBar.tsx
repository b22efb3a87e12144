import {letterRoom} from '@brevant/design-system';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PageHeading} from '@/components/headers/PageHeading';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {mirrored} from '@/screens/pearls/look/mirrored';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, normalize, wp} from '@/utils/sizing';

import {useOpenFromHub} from './useOpenFromHub';

const ICON = wp(20);
const BUTTON = {accessibilityRole: 'button', activeOpacity: 0.8} as const;

type Props = {
  title: string;
  currentTier?: string;
  hideInfo?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function AppBar({title, currentTier = 'Bronze', hideInfo = false, style}: Props) {
  const text = useText();
  const goBack = useGoBack();
  const open = useOpenFromHub();
  const Title = title ? PageHeading : CustomText;
  const leave = () => {
    AnalyticService.recordEvent('loyalty_hub_back_click');
    haptic('impactLight');
    goBack();
  };
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.row}>
        <TouchableOpacity
          {...BUTTON}
          aria-label={text('back', 'Back')}
          onPress={leave}
          style={styles.button}>
          <PearlsIcons.ArrowBack width={ICON} style={mirrored} />
        </TouchableOpacity>
        <Title type="AEONIK_REGULAR" textAlign="center" line={1} style={styles.title}>
          {title}
        </Title>
        {hideInfo ? (
          <View style={styles.gap} />
        ) : (
          <TouchableOpacity
            {...BUTTON}
            aria-label={text('pearls_about_club', 'About the club')}
            onPress={() =>
              open('PEARL_FAQ_Screen', 'loyalty_hub_tier_info_click', {tier_name: currentTier})
            }
            style={styles.button}>
            <PearlsIcons.Info width={ICON} />
          </TouchableOpacity>
        )}
      </View>
      <CustomText
        type="AEONIK_BLACK"
        accessibilityRole="header"
        aria-live="polite"
        textAlign="center"
        style={styles.tier}>
        {currentTier}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {zIndex: 1, paddingBottom: hp(16), paddingHorizontal: wp(16)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(16), zIndex: 1},
  // A touch margin that a browser knows too.
  button: {padding: wp(16), margin: -wp(16)},
  gap: {width: ICON},
  title: {flex: 1, fontSize: normalize(14), lineHeight: normalize(20), color: pearlsTheme.text},
  tier: {
    ...letterRoom,
    fontSize: normalize(28),
    lineHeight: normalize(32),
    letterSpacing: wp(0.4),
  },
});
