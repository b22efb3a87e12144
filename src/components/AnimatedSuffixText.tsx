import {useEffect, useEffectEvent} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

import {CustomText} from './CustomText';

type Props = {
  /** Stands still before the words. */
  preText?: string;
  /** Roll one after another. */
  suffixes?: string[];
  /** How long each word stays, in ms. */
  interval?: number;
  animationDuration?: number;
  /** Of the strip that shows one word, in `hp` points. */
  itemHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  preTextStyle?: StyleProp<TextStyle>;
  suffixTextStyle?: StyleProp<TextStyle>;
};

const WORDS = ['pizza', 'burger', 'pasta'];

/** A hint such as "Search for pizza", whose last word keeps changing. */
export function AnimatedSuffixText({
  preText = 'Search for',
  suffixes = WORDS,
  interval = 2000,
  animationDuration = 500,
  itemHeight = 28,
  containerStyle,
  preTextStyle,
  suffixTextStyle,
}: Props) {
  const height = hp(itemHeight);
  const count = suffixes.length;
  const position = useSharedValue(0);
  const strip = useAnimatedStyle(() => ({
    transform: [{translateY: -(position.get() + 1) * height}],
  }));

  const roll = useEffectEvent(() => {
    const next = Math.round(position.get()) + 1;
    const easing = Easing.inOut(Easing.back(1));
    position.set(
      withTiming(next, {duration: animationDuration, easing}, isFinished => {
        // The first word stands at both ends, so nobody sees the strip start anew.
        if (isFinished && next >= count) {
          position.set(0);
        }
      }),
    );
  });
  useEffect(() => {
    position.set(0);
    if (count < 2) {
      return;
    }
    const timer = setInterval(() => roll(), interval);
    return () => clearInterval(timer);
  }, [count, interval, position]);

  return (
    <View style={[styles.row, containerStyle]}>
      {preText !== '' && (
        <CustomText
          type="DM_SANS_BOLD_14"
          line={1}
          color={colors.secondary.text}
          style={[styles.lead, preTextStyle]}>
          {preText}
        </CustomText>
      )}
      <View aria-hidden style={[styles.window, {height}]}>
        <Animated.View style={strip}>
          {/* The easing reaches a little past both ends. */}
          {[suffixes.at(-1), ...suffixes, ...suffixes.slice(0, 2)].map((word, index) => (
            <View key={index} style={[styles.word, {height}]}>
              <CustomText
                type="DM_SANS_BOLD_14"
                line={1}
                color={colors.secondary.text}
                style={suffixTextStyle}>
                {word}
              </CustomText>
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(3)},
  lead: {flexShrink: 0},
  window: {flexShrink: 1, width: wp(200), overflow: 'hidden'},
  word: {justifyContent: 'center'},
});
