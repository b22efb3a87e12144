/*
 * Shows a thumb button whose selection belongs to the parent: a press hands up the opposite state,
 * and the look follows when `isSelected` comes back. Until a first press, an unselected button is
 * a plain icon with no shared values. From then on the icon sits in an animated wrapper, whose
 * effect turns a change of selection into a gesture: like grows and glows, dislike shrinks and
 * shakes, and both carry a check mark.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {Icon} from '@/components/Icon';
import {BG_DEFAULT_V2, colors, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {bounce, spring} from './springs';

type Props = {
  kind: 'like' | 'dislike';
  isSelected: boolean;
  /** Gets the new state. */
  onPress: (isSelected: boolean) => void;
};

const QUICK = {duration: 200};

/** Rates an answer: a liked one glows, a disliked one shakes its head. */
export function FeedbackButton({kind, isSelected, onPress}: Props) {
  const text = useText();
  // A long chat has many of these, and few are ever pressed.
  const [isMoving, setMoving] = useState(isSelected);
  // Both branches below draw this same icon. Dislike is the like icon turned by 180 degrees.
  const icon = (
    <View style={kind === 'dislike' && styles.turned}>
      <Icon
        name={isSelected ? 'thumb-up-fill' : 'thumb-up-line'}
        size={wp(18)}
        color={isSelected ? colors.primary : colors.TextUnselected}
      />
    </View>
  );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={
        kind === 'like'
          ? text('assistant_like', 'Good answer')
          : text('assistant_dislike', 'Bad answer')
      }
      {...chosen(isSelected)}
      hitSlop={8}
      onPress={() => {
        // Never goes back to false, so the wrapper is still there to play the way back when the
        // choice is withdrawn.
        setMoving(true);
        onPress(!isSelected);
      }}
      style={styles.button}>
      {isMoving ? (
        <Moving kind={kind} isSelected={isSelected}>
          {icon}
        </Moving>
      ) : (
        icon
      )}
    </Pressable>
  );
}

type MovingProps = Pick<Props, 'kind' | 'isSelected'> & {children: ReactNode};

function Moving({kind, isSelected, children}: MovingProps) {
  const feedbackScale = useSharedValue(1);
  const feedbackGlow = useSharedValue(0);
  const feedbackShake = useSharedValue(0);
  const checkmarkScale = useSharedValue(0);

  // Also runs on mount, so a wrapper that comes in already selected plays its gesture at once.
  useEffect(() => {
    checkmarkScale.set(isSelected ? withSpring(1, spring(200, 3)) : withTiming(0, QUICK));
    if (!isSelected) {
      // Brings the values to rest, whichever gesture ran before, as a new animation replaces the
      // one under way.
      bounce(feedbackScale, [1, 300, 10]);
      feedbackGlow.set(withTiming(0, QUICK));
      feedbackShake.set(withTiming(0, QUICK));
    } else if (kind === 'like') {
      bounce(feedbackScale, [1.3, 200, 3], [1, 300, 10]);
      // Lights up in 200 ms, holds for 200 ms and fades in 800 ms.
      feedbackGlow.set(
        withSequence(withTiming(1, QUICK), withDelay(200, withTiming(0, {duration: 800}))),
      );
    } else {
      bounce(feedbackScale, [0.8, 200, 3], [1, 300, 10]);
      // Five steps of 50 ms make 250 ms, and the last goes to 0 so that the button ends in its
      // place.
      feedbackShake.set(
        withSequence(...[-10, 10, -8, 8, 0].map(to => withTiming(to, {duration: 50}))),
      );
    }
  }, [kind, isSelected, feedbackScale, feedbackGlow, feedbackShake, checkmarkScale]);

  const button = useAnimatedStyle(() => ({
    transform: [{translateX: feedbackShake.get()}, {scale: feedbackScale.get()}],
  }));
  const light = useAnimatedStyle(() => ({opacity: feedbackGlow.get()}));
  // The spring swings past 1, so opacity is capped while the size may overshoot: 0 gives half
  // size, 1 full size and 1.2 gives 1.1.
  const check = useAnimatedStyle(() => ({
    opacity: Math.min(1, checkmarkScale.get()),
    transform: [{scale: 0.5 + 0.5 * checkmarkScale.get()}],
  }));
  return (
    <Animated.View style={[styles.button, button]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.glow, light]} />
      {children}
      <Animated.View style={[styles.mark, check]}>
        <Icon name="check-line" size={wp(8)} color={WHITE} />
      </Animated.View>
    </Animated.View>
  );
}

const SIDE = wp(32);
const MARK = wp(13);

const styles = StyleSheet.create({
  button: {width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center'},
  glow: {borderRadius: SIDE / 2, backgroundColor: 'rgba(124, 28, 218, 0.18)'},
  turned: {transform: [{rotate: '180deg'}]},
  mark: {
    position: 'absolute',
    bottom: -wp(1),
    end: -wp(2),
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK / 2,
    // Sets it off from the icon, which has its colour.
    borderWidth: wp(1.5),
    borderColor: BG_DEFAULT_V2,
    backgroundColor: colors.primary,
  },
});
