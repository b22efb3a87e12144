import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {ColorKey} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';

/** The narrowest counter, for callers that keep room for one. */
export const COUNTER_SIZE = semanticSize.icon.s;

type Look = {fill: ColorKey; text: ColorKey};

const LOOKS = {
  default: {fill: 'surface/indicator', text: 'text/base-inverse-constant'},
  muted: {fill: 'surface/tertiary', text: 'text/secondary'},
  inverse: {fill: 'surface/base-inverse', text: 'text/base-inverse'},
} satisfies Record<string, Look>;

type Props = {
  count?: string;
  /** "compact" is a plain dot without a count. */
  type?: keyof typeof LOOKS | 'compact';
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Counter({count, type = 'default', arabic = false, style}: Props) {
  const colors = useColors();
  if (type === 'compact') {
    return <View style={[styles.dot, {backgroundColor: colors['surface/indicator']}, style]} />;
  }
  const look = LOOKS[type];
  return (
    <View style={[styles.pill, {backgroundColor: colors[look.fill]}, style]}>
      <FixedText
        numberOfLines={1}
        style={[typography.caption.bold[arabic ? 'ar' : 'en'], {color: colors[look.text]}]}>
        {count}
      </FixedText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: COUNTER_SIZE,
    paddingHorizontal: semanticSpacing.component['2xs'],
    borderRadius: semanticCornerRadius.full,
    pointerEvents: 'none',
  },
  dot: {
    width: semanticSize.component['3xs'],
    height: semanticSize.component['3xs'],
    borderRadius: semanticCornerRadius.full,
    pointerEvents: 'none',
  },
});
