import {type ReactNode, useRef} from 'react';
import {type LayoutChangeEvent, Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {CustomTextInput, STAYS_ON_SUBMIT, type TextField} from '@/components/CustomTextInput';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

const HEIGHT = hp(64);
const ROUND_HINT = hp(32);
const RESIZE_MS = 180;

function Circle({
  variant = 'secondary',
  children,
}: {
  variant?: 'secondary' | 'level1';
  children: ReactNode;
}) {
  const isLight = variant === 'secondary';
  return (
    <View style={[styles.circle, !isLight && styles.level1]}>
      <CustomText type="P3_MEDIUM" color={isLight ? 'black' : colors.white}>
        {children}
      </CustomText>
    </View>
  );
}

type CardProps = {number: number; keyword: string; onDelete: () => void};

/** A name that has been entered. */
export function Card({number, keyword, onDelete}: CardProps) {
  const text = useText();
  return (
    <View style={[styles.row, styles.entered]}>
      <Circle>{number}</Circle>
      <CustomText type="P1_MEDIUM" line={1} style={styles.fill}>
        {keyword}
      </CustomText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${text('remove', 'Remove')}, ${keyword}`}
        hitSlop={12}
        onPress={onDelete}>
        <Icon name="ri-close-line" size={wp(20)} color={colors.TextUnselected} />
      </Pressable>
    </View>
  );
}

type InputProps = {
  number: number;
  value: string;
  onChange: (value: string) => void;
  onSubmit: () => void;
};

/** The last card, into which the next name is typed. As the first it explains itself. */
export function InputCard({number, value, onChange, onSubmit}: InputProps) {
  const text = useText();
  const field = useRef<TextField>(null);
  const hasHint = number === 1 && value === '';
  const hintedHeight = useSharedValue(HEIGHT);
  const size = useAnimatedStyle(() => ({
    height: withTiming(hasHint ? hintedHeight.get() : HEIGHT, {
      duration: RESIZE_MS,
      easing: hasHint ? Easing.out(Easing.quad) : Easing.in(Easing.quad),
    }),
  }));

  function makeRoomForHint({nativeEvent: {layout}}: LayoutChangeEvent) {
    // A page that is covered in a browser measures nothing.
    if (layout.height > 0) {
      hintedHeight.set(layout.height + ROUND_HINT);
      field.current?.focus();
    }
  }

  const prompt = text('start_typing', 'Start Typing');
  return (
    <Animated.View style={[styles.row, size]}>
      <Circle variant="level1">{number}</Circle>
      <View style={[styles.fill, styles.line]}>
        <CustomTextInput
          ref={field}
          {...STAYS_ON_SUBMIT}
          type="P1_MEDIUM"
          accessibilityLabel={prompt}
          placeholder={number > 1 ? prompt : undefined}
          placeholderTextColor={colors.TextUnselected}
          returnKeyType="next"
          value={value}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
          style={styles.fill}
        />
        {hasHint && (
          <View pointerEvents="none" onLayout={makeRoomForHint} style={styles.hint}>
            <CustomText type="P1" color={colors.TextUnselected}>
              {text(
                'shopping_list_place_holder',
                'Type a product name and press Enter to add it. Just like in the notes app.',
              )}
            </CustomText>
          </View>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  entered: {height: HEIGHT, borderBottomWidth: 1, borderBottomColor: colors.border},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(30),
    height: wp(30),
    borderRadius: wp(15),
    backgroundColor: colors.background,
  },
  level1: {backgroundColor: 'rgba(0, 0, 0, 0.2)'},
  fill: {flex: 1},
  line: {alignSelf: 'stretch', justifyContent: 'center'},
  hint: {position: 'absolute', start: wp(4), end: 0},
});
