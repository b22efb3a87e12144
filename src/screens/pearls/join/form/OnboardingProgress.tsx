import {StyleSheet, View} from 'react-native';

import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

type Props = {
  /** From 0 to 1; it holds over `currentStep`. */
  progress?: number;
  segments?: number;
  currentStep?: number;
};

export function OnboardingProgress({progress, segments = 2, currentStep = 1}: Props) {
  const reached = progress === undefined ? currentStep : Math.round(progress * segments);
  const filled = Math.min(Math.max(reached, 0), segments);
  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={segments}
      aria-valuenow={filled}
      style={styles.row}>
      {Array.from({length: segments}, (_, index) => (
        <View key={index} style={[styles.bar, index < filled && styles.filled]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(4)},
  bar: {flex: 1, height: hp(4), borderRadius: 6, backgroundColor: pearlsTheme.surface_secondary},
  filled: {backgroundColor: pearlsTheme.text},
});
