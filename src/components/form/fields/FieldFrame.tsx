import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import {typography} from '@/components/theme';
import {colors} from '@/constants/palette';
import {textStart} from '@/device/direction';
import {normalize, wp} from '@/utils/sizing';

type FieldFrameProps = {
  label: string;
  /** The label makes room for what stands below it. */
  isRaised: boolean;
  isFocused?: boolean;
  isInvalid?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  children?: ReactNode;
  /** At the end of the field. */
  trail?: ReactNode;
};

/** The label's place and size in an empty field, and above a text. */
const LABEL_TOPS = [wp(19), wp(8)];
const LABEL_SIZES = [normalize(16), normalize(12)];

/** The box of a form's field, with its floating label. */
export function FieldFrame({
  label,
  isRaised,
  isFocused = false,
  isInvalid = false,
  onPress,
  accessibilityLabel,
  children,
  trail,
}: FieldFrameProps) {
  const rise = useDerivedValue(() => withTiming(isRaised ? 1 : 0, {duration: 100}));
  const floating = useAnimatedStyle(() => ({
    transform: [{translateY: interpolate(rise.get(), [0, 1], LABEL_TOPS)}],
    fontSize: interpolate(rise.get(), [0, 1], LABEL_SIZES),
  }));
  const labelColor = isFocused ? colors.button : isInvalid ? colors.danger : colors.TextUnselected;
  const frame = [styles.frame, isInvalid && styles.invalid];
  const content = (
    <>
      <View style={styles.content}>
        <Animated.Text
          aria-hidden
          numberOfLines={1}
          allowFontScaling={false}
          style={[styles.label, {color: labelColor}, floating]}>
          {label}
        </Animated.Text>
        {children}
      </View>
      {trail}
    </>
  );
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={({pressed}) => [frame, pressed && styles.pressed]}>
      {content}
    </Pressable>
  ) : (
    <View style={frame}>{content}</View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(60),
    paddingHorizontal: wp(16),
    borderWidth: 1,
    borderColor: colors.background,
    borderRadius: normalize(16),
    backgroundColor: colors.background,
  },
  invalid: {borderColor: colors.danger},
  pressed: {opacity: 0.7},
  content: {flex: 1, minWidth: 0, height: '100%', justifyContent: 'flex-end'},
  label: {
    ...typography.P3,
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    // A browser cuts a single line at its box, and the feet of Arabic letters with it.
    paddingBottom: 4,
    lineHeight: undefined,
    textAlign: textStart,
    pointerEvents: 'none',
  },
});
