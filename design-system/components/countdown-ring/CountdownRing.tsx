import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';

import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {arcD, clamp01, strokeWidth} from './ring';

type CountdownRingProps = {
  /** The part of the circle to draw: 0 none, 1 all of it. */
  value: number;
  /** How the value is read out: as progress made, or as time that is left. */
  mode?: 'fill' | 'countdown';
  size?: number;
  /** A short text in the middle. */
  label?: string;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CountdownRing({
  value,
  mode = 'fill',
  size = semanticSize.icon.xl,
  label,
  arabic = false,
  style,
}: CountdownRingProps) {
  const colors = useColors();
  const fraction = clamp01(value);
  const percent = Math.round(fraction * 100);
  const center = size / 2;
  const stroke = strokeWidth(size);
  const radius = (size - stroke) / 2;

  const spokenMode = arabic
    ? mode === 'countdown'
      ? '٪ متبقٍ'
      : '٪ مكتمل'
    : mode === 'countdown'
      ? '% remaining'
      : '% complete';

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={label ?? `${percent}${spokenMode}`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[{width: size, height: size}, style]}>
      <Svg width={size} height={size}>
        <Circle
          cx={center}
          cy={center}
          r={radius}
          stroke={colors['border/subtle']}
          strokeWidth={stroke}
          fill="none"
        />
        {fraction > 0 && (
          <Path
            d={arcD(center, center, radius, fraction)}
            stroke={colors['text/base']}
            strokeWidth={stroke}
            fill="none"
          />
        )}
      </Svg>
      {label !== undefined && label !== '' && (
        <View style={styles.labelWrap}>
          <FixedText
            numberOfLines={1}
            style={[
              typography.caption.bold[arabic ? 'ar' : 'en'],
              styles.label,
              {color: colors['text/base'], fontSize: fittingSize(label, size - 2 * stroke)},
            ]}>
            {label}
          </FixedText>
        </View>
      )}
    </View>
  );
}

/** A label that is too wide for the ring gets smaller: cut short, it would tell another number. */
function fittingSize(label: string, room: number): number {
  const {fontSize} = typography.caption.bold.en;
  const widthOfSign = 0.7;
  return Math.min(fontSize, room / (label.length * widthOfSign));
}

const styles = StyleSheet.create({
  labelWrap: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  label: {textAlign: 'center'},
});
