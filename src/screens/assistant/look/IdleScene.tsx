/*
 * Places the character and its words in the space left between what covers the page at the top and
 * at the bottom. The outer component measures the height, and the scene mounts only once that and
 * the bottom cover are above zero, so its shared values start at a measured place instead of
 * gliding in from zero. Later changes of room are animated, with the words following the
 * character's moving values. Hints take turns below the greeting on a clock of their own.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import type {Covered} from './AssistantFrame';
import {MovaroAICharacter} from './MovaroAICharacter';
import type {useMovaroAIAnimations} from './useMovaroAIAnimations';

type Props = {
  covered: Covered;
  motion: ReturnType<typeof useMovaroAIAnimations>;
  /** What the assistant suggests in passing, one after the other. */
  hints?: string[];
  /** The assistant gets ready. */
  isStarting?: boolean;
};

const SIZE = wp(170);
const WORDS = hp(96);
const SMALLEST = 0.4;
const HINT_MS = 4000;

/** A conversation that has not begun: the assistant waits between the header and the suggestions. */
export function IdleScene(props: Props) {
  const {top, bottom} = props.covered;
  const [height, setHeight] = useState(0);
  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && bottom > 0 && <Scene {...props} room={height - top - bottom} />}
    </View>
  );
}

function Scene({covered, room, motion, hints = [], isStarting = false}: Props & {room: number}) {
  const text = useText();
  // With the keyboard open there is less room: it moves up and becomes smaller, or gives way to its words.
  const free = (room - WORDS) / SIZE;
  // With a `SIZE` of 170 and `WORDS` of 96, a room of 181 leaves 85, so the scale is 0.5. Under
  // 0.4 it drops to 0 and the words alone are centred.
  const scale = free < SMALLEST ? 0 : Math.min(1, free);
  const start = covered.top + Math.max(0, (room - WORDS - SIZE * scale) / 2);
  // It shrinks about its middle.
  const top = start - (SIZE * (1 - scale)) / 2;
  const characterTop = useSharedValue(top);
  const keyboardScale = useSharedValue(scale);
  useEffect(() => {
    characterTop.set(withTiming(top));
    keyboardScale.set(withTiming(scale));
  }, [characterTop, keyboardScale, top, scale]);
  // The words stay at its chin while it moves.
  const words = useAnimatedStyle(() => ({
    top: characterTop.get() + (SIZE * (1 + keyboardScale.get())) / 2,
  }));
  // Comes after the hooks, which must run at each render in the same order.
  if (room < WORDS) {
    return null;
  }
  return (
    <>
      <MovaroAICharacter
        {...motion}
        characterTop={characterTop}
        keyboardScale={keyboardScale}
        characterSize={SIZE}
        showCookingHead={isStarting}
      />
      <Animated.View style={[styles.words, words]}>
        <CustomText type="H3" textAlign="center" color={colors.TextSelected}>
          {text('assistant_greeting', 'What can I get you?')}
        </CustomText>
        <Hint hints={hints} />
      </Animated.View>
    </>
  );
}

function Hint({hints}: {hints: string[]}) {
  const [turn, setTurn] = useState(0);
  const hasMore = hints.length > 1;
  // Depends on `hasMore` and not on the array, so a parent that passes a new array at each render
  // does not restart the clock.
  useEffect(() => {
    const clock = hasMore ? setInterval(() => setTurn(current => current + 1), HINT_MS) : undefined;
    return () => clearInterval(clock);
  }, [hasMore]);
  // The count only grows, and the remainder picks the hint: with three hints, turn 4 shows the
  // second. An empty list gives NaN as index, so nothing is drawn.
  const hint = hints[turn % hints.length];
  return hint ? (
    <Animated.View key={turn} entering={FadeIn}>
      <CustomText line={2} textAlign="center" color={colors.TextUnselected}>
        {hint}
      </CustomText>
    </Animated.View>
  ) : null;
}

const styles = StyleSheet.create({
  words: {
    position: 'absolute',
    start: wp(32),
    end: wp(32),
    alignItems: 'center',
    gap: hp(6),
    height: WORDS,
    paddingTop: hp(8),
  },
});
