import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {isRTL} from '@/device/direction';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

export function SectionHeader({title = '', subtitle = ''}: {title?: string; subtitle?: string}) {
  return (
    <View style={styles.header}>
      <CustomText type="AEONIK_REGULAR" accessibilityRole="header" style={styles.title}>
        {title}
      </CustomText>
      {subtitle ? (
        <CustomText type="AEONIK_REGULAR" style={styles.subtitle}>
          {subtitle}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: hp(8)},
  title: {
    fontSize: wp(28),
    lineHeight: wp(32),
    fontWeight: '900',
    // Joined Arabic letters would come apart.
    letterSpacing: isRTL() ? 0 : 0.4,
    color: pearlsTheme.text,
  },
  subtitle: {fontSize: wp(16), lineHeight: wp(24), fontWeight: '400', color: pearlsTheme.text},
});
