import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {ColorKey} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {alignTo, startSide} from '../base/sides';

type LabelType = 'neutral' | 'negative' | 'positive' | 'warning';

const COLORS: Record<LabelType, {fill: ColorKey; text: ColorKey}> = {
  neutral: {fill: 'surface/secondary', text: 'text/secondary'},
  negative: {fill: 'surface/error', text: 'text/base-constant'},
  positive: {fill: 'surface/success', text: 'text/base-constant'},
  warning: {fill: 'surface/warning', text: 'text/base-constant'},
};

type LabelProps = {
  label: string;
  type?: LabelType;
  size?: 'default' | 's';
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A state in one short text, such as open or closed. */
export function Label({
  label,
  type = 'neutral',
  size = 'default',
  arabic = false,
  style,
}: LabelProps) {
  const colors = useColors();
  const {fill, text} = COLORS[type];
  const isDefault = size === 'default';
  const smallType = type === 'neutral' ? typography.caption.regular : typography.caption.medium;
  return (
    <View
      style={[
        styles.pill,
        isDefault ? styles.default : styles.small,
        {backgroundColor: colors[fill], alignSelf: alignTo(startSide(arabic))},
        style,
      ]}>
      <FixedText
        numberOfLines={1}
        style={[
          (isDefault ? typography.bodyS.medium : smallType)[arabic ? 'ar' : 'en'],
          styles.text,
          {color: colors[text]},
        ]}>
        {label}
      </FixedText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    gap: semanticSpacing.component['2xs'],
    borderRadius: semanticCornerRadius.full,
    pointerEvents: 'none',
  },
  default: {
    paddingVertical: semanticSpacing.component['2xs'],
    paddingHorizontal: semanticSpacing.component.xs,
  },
  small: {paddingHorizontal: semanticSpacing.component['2xs']},
  text: {flexShrink: 1},
});
