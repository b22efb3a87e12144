import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Minus} from '../../icons/Minus';
import {Plus} from '../../icons/Plus';
import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {shadowM} from '../../tokens/shadow';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {alignTo, startSide} from '../base/sides';

export type StepperType = 'default' | 'elevated';
export type StepperSize = 'l' | 'm' | 's';
export type StepperState = 'default' | 'minLimit' | 'maxLimit';

type Props = {
  count: string;
  onIncrement?: () => void;
  onDecrement?: () => void;
  type?: StepperType;
  size?: StepperSize;
  /** At a limit the button that would pass it is disabled; the caller watches the count. */
  state?: StepperState;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SIZES = {
  l: {
    height: semanticSize.component.l,
    minWidth: 118,
    outerInset: semanticSpacing.component.m,
    innerInset: semanticSpacing.component.m,
    text: typography.bodyL.bold,
  },
  m: {
    height: semanticSize.component.m,
    minWidth: 96,
    outerInset: semanticSpacing.component.s,
    innerInset: semanticSpacing.component.s,
    text: typography.bodyM.bold,
  },
  s: {
    height: semanticSize.component.s,
    minWidth: 80,
    // What little room there is keeps the icons clear of the round ends.
    outerInset: 2 * semanticSpacing.component['2,5xs'],
    innerInset: 0,
    text: typography.bodyM.bold,
  },
};

/** The quantity pill: minus, count, plus. */
export function Stepper({
  count,
  onIncrement,
  onDecrement,
  type = 'default',
  size = 'm',
  state = 'default',
  arabic = false,
  style,
}: Props) {
  const colors = useColors();
  const {height, minWidth, outerInset, innerInset, text} = SIZES[size];
  const isElevated = type === 'elevated';
  const iconColor = (isDisabled: boolean) => colors[isDisabled ? 'icon/tertiary' : 'icon/base'];
  const atMin = state === 'minLimit';
  const atMax = state === 'maxLimit';

  return (
    <View
      style={[
        styles.pill,
        {
          height,
          minWidth,
          alignSelf: alignTo(startSide(arabic)),
          backgroundColor: colors[isElevated ? 'surface/elevated-m' : 'surface/secondary'],
        },
        isElevated && shadowM,
        style,
      ]}>
      <TapArea
        label="decrease"
        isDisabled={atMin}
        onPress={onDecrement}
        style={{paddingStart: outerInset, paddingEnd: innerInset}}>
        <Minus size={semanticSize.icon.s} color={iconColor(atMin)} />
      </TapArea>
      <FixedText
        numberOfLines={1}
        style={[text[arabic ? 'ar' : 'en'], styles.count, {color: colors['text/base']}]}>
        {count}
      </FixedText>
      <TapArea
        label="increase"
        isDisabled={atMax}
        onPress={onIncrement}
        style={{paddingStart: innerInset, paddingEnd: outerInset}}>
        <Plus size={semanticSize.icon.s} color={iconColor(atMax)} />
      </TapArea>
    </View>
  );
}

type TapAreaProps = {
  label: string;
  isDisabled: boolean;
  onPress?: () => void;
  style: ViewStyle;
  children: ReactNode;
};

function TapArea({label, isDisabled, onPress, style, children}: TapAreaProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={isDisabled}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={[styles.tapArea, style]}>
      {children}
    </Pressable>
  );
}

// The small pill leaves its icons a width of 22: fingers may also land beside them.
const HIT_SLOP = semanticSpacing.component.xs;

const styles = StyleSheet.create({
  pill: {flexDirection: 'row', alignItems: 'center', borderRadius: semanticCornerRadius.full},
  tapArea: {alignSelf: 'stretch', justifyContent: 'center'},
  count: {flex: 1, textAlign: 'center'},
});
