import {useId} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Svg, {RadialGradient, Rect, Stop} from 'react-native-svg';

type Props = {
  /** From the centre outwards. */
  stops: [offset: number, opacity: number][];
  /** The edge whose middle it shines from. */
  from?: 'top' | 'bottom';
  radius?: string;
  /** How much of its place it fills, from the top, in per cent. */
  height?: number;
  style: StyleProp<ViewStyle>;
};

/** The violet light behind the club's invitations. */
export function Glow({stops, from = 'top', radius = '100%', height = 85, style}: Props) {
  const id = `pearlGlow${useId().replace(/\W/g, '')}`;
  const y = from === 'top' ? '0%' : '100%';
  return (
    <View aria-hidden pointerEvents="none" style={[styles.glow, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <RadialGradient id={id} cx="50%" cy={y} fx="50%" fy={y} r={radius}>
          {stops.map(([offset, opacity]) => (
            <Stop key={offset} offset={offset} stopColor="#CF80FF" stopOpacity={opacity} />
          ))}
        </RadialGradient>
        <Rect width={100} height={height} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({glow: {position: 'absolute'}});
