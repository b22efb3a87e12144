import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {OverlayBlurFill, overlayConstant} from '../base/OverlayBlurFill';

type Props = {
  count: number;
  /** Index of the current page. */
  page?: number;
  size?: 'm' | 's';
  /** For use over photographs: other colours, on a blurred pill. */
  inverse?: boolean;
  /** Tints the blurred pill. */
  background?: boolean;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SIZES = {
  m: {dot: semanticSize.component['3xs'], gap: semanticSpacing.component['2xs']},
  s: {dot: semanticSize.component['4xs'], gap: semanticSpacing.component['3xs']},
};

export function PaginationDots({
  count,
  page = 0,
  size = 'm',
  inverse = false,
  background = true,
  style,
}: Props) {
  const colors = useColors();
  if (count < 1) {
    return null;
  }
  const {dot, gap} = SIZES[size];
  const current = Math.min(Math.max(page, 0), count - 1);
  const [currentColor, otherColor] = inverse
    ? [overlayConstant['surface/base-constant'], overlayConstant['overlay/m']]
    : [colors['surface/base-inverse'], colors['overlay/s-inverse']];

  return (
    <View style={[styles.row, {gap}, inverse && styles.pill, style]}>
      {inverse && (
        <OverlayBlurFill
          radius={semanticCornerRadius.full}
          tint={background ? overlayConstant['overlay/s-inverse-constant'] : 'transparent'}
        />
      )}
      {Array.from({length: count}, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            {
              width: dot,
              height: dot,
              backgroundColor: index === current ? currentColor : otherColor,
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    pointerEvents: 'none',
  },
  pill: {
    paddingVertical: semanticSpacing.component['2xs'],
    paddingHorizontal: semanticSpacing.component.xs,
    borderRadius: semanticCornerRadius.full,
  },
  dot: {borderRadius: semanticCornerRadius.full},
});
