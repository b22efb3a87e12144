import {useEffect} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {Picture} from '@/components/Picture';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Prize} from '@/records/challenge';
import {GiftBox} from '@/screens/challenge/svg/GiftBox';
import {wp} from '@/utils/sizing';

import {flipDelay, getRotation, type Timings} from './reveal';

type Props = {
  index: number;
  /** The index of the chosen box. */
  selected?: number;
  onSelect: (index: number) => void;
  /** The chosen box opens at once; the others wait for their turn. */
  isRevealed: boolean;
  timings: Timings;
  lockedBoxSource?: string;
  item?: Prize;
};

export const BOX = wp(104);
const POP = Easing.bezier(0.3, 1.6, 0.5, 1);

/** One box. Its whole opening, the wait for its turn too, runs on the UI thread. */
export function AnimatedGift({
  index,
  selected,
  onSelect,
  isRevealed,
  timings,
  lockedBoxSource,
  item,
}: Props) {
  const text = useText();
  const isChosen = selected === index;
  const opacity = useSharedValue(1);
  const scale = useSharedValue(1);
  const opened = useSharedValue(0);

  useEffect(() => {
    if (selected === undefined) {
      return;
    }
    if (!isRevealed) {
      if (isChosen) {
        scale.set(
          withRepeat(
            withTiming(timings.pulseScale, {duration: timings.pulseHalfCycleMs}),
            -1,
            true,
          ),
        );
      } else {
        opacity.set(withTiming(0.4, {duration: 300}));
      }
    } else if (isChosen) {
      const {selectedOpenMs: duration, selectedPopScale} = timings;
      scale.set(selectedPopScale ? withTiming(selectedPopScale, {duration, easing: POP}) : 1);
      opened.set(withTiming(1, {duration}));
    } else {
      opacity.set(withTiming(0.4, {duration: 300}));
      opened.set(
        withDelay(
          flipDelay(index, selected, timings),
          withTiming(1, {duration: timings.otherFlipMs}),
        ),
      );
    }
  }, [index, selected, isChosen, isRevealed, timings, opacity, scale, opened]);

  const tilt = getRotation(index);
  const isWon = isChosen && isRevealed;
  const card = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      {perspective: 1000},
      {scale: scale.get()},
      {rotateY: `${isChosen ? 0 : -180 * opened.get()}deg`},
      {rotate: isWon ? tilt : '0deg'},
    ],
  }));
  const lid = useAnimatedStyle(() => ({opacity: 1 - opened.get()}));
  const inside = useAnimatedStyle(() => ({opacity: opened.get()}));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${text('challenge_box', 'Box')} ${index + 1}`}
      disabled={selected !== undefined}
      onPress={() => onSelect(index)}>
      <Animated.View style={[styles.card, isWon && styles.won, card]}>
        <Animated.View style={[styles.layer, lid]}>
          <View style={[styles.fill, {transform: [{rotate: tilt}]}]}>
            {lockedBoxSource ? (
              <Picture source={lockedBoxSource} resizeMode="contain" style={styles.fill} />
            ) : (
              <GiftBox />
            )}
          </View>
        </Animated.View>
        {/* Drawn unseen, so that it has loaded when the box turns. */}
        <Animated.View style={[styles.layer, !isChosen && styles.mirrored, inside]}>
          {item?.image ? (
            <Picture source={item.image} resizeMode="contain" style={styles.fill} />
          ) : null}
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: BOX,
    height: BOX,
    borderRadius: wp(24),
    borderCurve: 'continuous',
    backgroundColor: WHITE,
    overflow: 'hidden',
  },
  won: {borderWidth: 2, borderColor: WHITE},
  layer: {position: 'absolute', inset: wp(8)},
  fill: {flex: 1, borderRadius: wp(16)},
  mirrored: {transform: [{scaleX: -1}]},
});
