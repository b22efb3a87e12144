import {useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {
  CustomTextInput,
  type CustomTextInputProps,
  type TextField,
} from '@/components/CustomTextInput';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, normalize} from '@/utils/sizing';

type Props = Omit<CustomTextInputProps, 'style' | 'type' | 'color'> & {
  /** Stands in the field while that is empty, and above the text afterwards. */
  label?: string;
  error?: boolean;
  /** Offers to empty the field. */
  leftIcon?: 'close';
  /** A border that shows the focus. A field that opens a picker says itself whether it is active. */
  outline?: 'focus' | 'active' | 'idle';
};

/** The label's size in an empty field and above a text, and how far it moves up. */
const LABEL_SIZES = [normalize(16), normalize(11)];
const LABEL_RISE = hp(13);

/** A pill with a label that makes room for the text. */
export function Input({
  ref,
  label,
  error = false,
  leftIcon,
  outline,
  value = '',
  ...others
}: Props) {
  const text = useText();
  const field = useRef<TextField>(null);
  useImperativeHandle(ref, () => field.current as TextField);
  const [isFocused, setFocused] = useState(false);

  const isUp = isFocused || value !== '';
  const lift = useDerivedValue(() => withTiming(isUp ? 1 : 0, {duration: 150}));
  const labelStyle = useAnimatedStyle(() => ({
    fontSize: interpolate(lift.get(), [0, 1], LABEL_SIZES),
    transform: [{translateY: -LABEL_RISE * lift.get()}],
  }));

  const isActive = outline === 'active' || (outline === 'focus' && isFocused);
  const clear = () => {
    field.current?.blur();
    others.onChangeText?.('');
  };
  return (
    <View
      style={[
        styles.box,
        outline && styles.outlined,
        isActive && styles.active,
        error && styles.wrong,
      ]}>
      {label !== undefined && (
        <Animated.View style={styles.label}>
          <CustomText
            animated
            aria-hidden
            type="P1"
            line={1}
            color={error ? colors.red.tag : isUp ? colors.TextUnselected : colors.graphic}
            style={labelStyle}>
            {label}
          </CustomText>
        </Animated.View>
      )}
      <CustomTextInput
        accessibilityLabel={label}
        placeholderTextColor={colors.graphic}
        selectionColor={colors.primary}
        {...others}
        ref={field}
        value={value}
        // Until the label has moved up, both would stand in the same place.
        placeholder={label === undefined || isUp ? others.placeholder : undefined}
        onFocus={event => {
          setFocused(true);
          others.onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          others.onBlur?.(event);
        }}
        type="P1"
        color={colors.TextSelected}
        style={[styles.field, label !== undefined && styles.belowLabel]}
      />
      {leftIcon === 'close' && value !== '' && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={text('clear', 'Clear')}
          hitSlop={10}
          onPress={clear}
          style={styles.clear}>
          <Icon name="close" size={hp(18)} color={colors.white} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: hp(55),
    paddingHorizontal: 25,
    borderWidth: hp(1),
    borderColor: colors.background,
    borderRadius: hp(32),
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
  outlined: {borderColor: colors.border},
  active: {borderColor: colors.primary},
  wrong: {borderColor: colors.red.light},
  label: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    marginHorizontal: 25,
    pointerEvents: 'none',
  },
  field: {flex: 1, height: '100%', fontSize: normalize(16)},
  belowLabel: {paddingTop: hp(16)},
  clear: {
    alignItems: 'center',
    justifyContent: 'center',
    width: hp(24),
    height: hp(24),
    borderRadius: hp(12),
    backgroundColor: colors.tertiary,
  },
});
