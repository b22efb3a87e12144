import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {wp} from '@/utils/sizing';

import {AssistantFace} from './AssistantFace';
import {HeadShapes} from './headShapes';

type Props = {
  /** All moving values come from `useMovaroAIAnimations` or from the layout. */
  characterTop?: SharedValue<number>;
  characterFloatY?: SharedValue<number>;
  /** From -1 to 1. */
  characterRotate?: SharedValue<number>;
  characterScale?: SharedValue<number>;
  /** Makes it smaller while there is less room. */
  keyboardScale?: SharedValue<number>;
  characterSize?: number;
  /** Shows it at work, with a chef's hat. */
  showCookingHead?: boolean;
};

const TILT_DEGREES = 8;

/** The assistant itself, on a conversation that has not begun. */
export function MovaroAICharacter({
  characterTop,
  characterFloatY,
  characterRotate,
  characterScale,
  keyboardScale,
  characterSize = wp(170),
  showCookingHead = false,
}: Props) {
  const motion = useAnimatedStyle(() => ({
    top: characterTop?.get() ?? 0,
    transform: [
      {translateY: characterFloatY?.get() ?? 0},
      {rotate: `${(characterRotate?.get() ?? 0) * TILT_DEGREES}deg`},
      {scale: characterScale?.get() ?? 1},
      {scale: keyboardScale?.get() ?? 1},
    ],
  }));
  return (
    <Animated.View style={[styles.place, motion]}>
      <View style={{width: characterSize, height: characterSize}}>
        {showCookingHead ? (
          <HeadShapes size={characterSize} look="cooking" />
        ) : (
          <AssistantFace size={characterSize} />
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {position: 'absolute', alignSelf: 'center', pointerEvents: 'none'},
});
