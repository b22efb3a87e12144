import {useEffect} from 'react';
import {StyleSheet, TouchableOpacity} from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import type {PearlStoreFilter} from '@/records/pearlsClub';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, normalize, wp} from '@/utils/sizing';

export const CHIP_HEIGHT = hp(36);
const {surface, surface_secondary: plain, text: ink} = pearlsTheme;

type Props = {item: PearlStoreFilter; isSelected: boolean; onSelect: () => void};

export function FilterItem({item, isSelected, onSelect}: Props) {
  const selection = useSharedValue(0);
  useEffect(() => {
    selection.set(
      withTiming(isSelected ? 1 : 0, {duration: 300, easing: Easing.out(Easing.cubic)}),
    );
  }, [isSelected, selection]);
  const colours = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(selection.get(), [0, 1], [plain, surface]),
    borderColor: interpolateColor(selection.get(), [0, 1], [plain, ink]),
  }));
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      activeOpacity={0.8}
      onPress={onSelect}>
      <Animated.View style={[styles.chip, colours]}>
        <CustomText
          type="AEONIK_BOLD"
          fontSize={normalize(14)}
          lineHeight={normalize(16)}
          color={ink}>
          {item.name}
        </CustomText>
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: CHIP_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: wp(14),
    borderWidth: hp(2),
    borderRadius: CHIP_HEIGHT / 2,
  },
});
