/*
 * Wraps a pressable in an animated view that springs smaller on touch and back on release. The
 * outer view has the fixed size and carries ref and layout, the inner one takes the touches. The
 * scale lives in a shared value, so pressing does not render the component again.
 */
import type {ReactNode, Ref} from 'react';
import {
  type AccessibilityProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {WHITE} from '@/constants/palette';
import {PRESS_IN, PRESS_OUT} from '@/screens/assistant/look/springs';
import {wp} from '@/utils/sizing';

type Props = AccessibilityProps & {
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Receives the outer view, so that its place can be measured. */
  refSetter?: Ref<View>;
  onLayout?: ViewProps['onLayout'];
};

/**
 * At a width of 40 the button shrinks to 36.8. A transform leaves the layout alone, so its
 * neighbours stay where they are.
 */
const SMALLER = 0.92;

/** A white button that shrinks a little under the finger. */
export function PressableScale({
  onPress,
  disabled = false,
  style,
  children,
  refSetter,
  onLayout,
  ...spoken
}: Props) {
  const scale = useSharedValue(1);
  const shrinking = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));
  // `collapsable={false}` keeps the outer view in the native tree, where it can be measured. The
  // spoken props follow the default role, so a caller may replace it.
  return (
    <Animated.View
      ref={refSetter}
      collapsable={false}
      onLayout={onLayout}
      style={[styles.place, style, shrinking]}>
      <Pressable
        accessibilityRole="button"
        {...spoken}
        disabled={disabled}
        onPressIn={() => scale.set(withSpring(SMALLER, PRESS_IN))}
        onPressOut={() => scale.set(withSpring(1, PRESS_OUT))}
        onPress={onPress}
        style={styles.button}>
        {children}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {width: wp(40), height: wp(40)},
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(22),
    backgroundColor: WHITE,
  },
});
