import {StyleSheet} from 'react-native';
import Svg, {LinearGradient, Path, Rect, Stop} from 'react-native-svg';

import {BG_DEFAULT_V2} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

/** How far the header fades out over the messages below it. */
export const HEADER_FADE = hp(16);

type Props = {
  width: number;
  height: number;
  /** Without it all but the fade. */
  solidHeight?: number;
};

/** Covers the messages that scroll beneath the header, and lets them fade out below it. */
export function HeaderSvgBackground({width, height, solidHeight}: Props) {
  if (width <= 0 || height <= 0) {
    return null;
  }
  const solid = Math.min(Math.max(solidHeight || height - HEADER_FADE, 0), height);
  const fade = Math.max(height - solid, 1);
  const r = Math.min(wp(24), width / 2, fade / 2);
  const end = solid + fade;
  return (
    <Svg width={width} height={height} style={[styles.ground]}>
      <LinearGradient id="assistantHeaderFade" x1="0" y1="0" x2="0" y2="1">
        {STOPS.map(([offset, opacity]) => (
          <Stop key={offset} offset={offset} stopColor={BG_DEFAULT_V2} stopOpacity={opacity} />
        ))}
      </LinearGradient>
      <Rect width={width} height={solid} fill={BG_DEFAULT_V2} />
      <Path
        d={`M0 ${solid}H${width}V${end - r}Q${width} ${end} ${width - r} ${end}H${r}Q0 ${end} 0 ${end - r}Z`}
        fill="url(#assistantHeaderFade)"
      />
    </Svg>
  );
}

const STOPS: [offset: number, opacity: number][] = [
  [0, 1],
  [0.3, 0.7],
  [0.55, 0.35],
  [0.8, 0.1],
  [1, 0],
];

const styles = StyleSheet.create({
  ground: {position: 'absolute', top: 0, start: 0, pointerEvents: 'none'},
});
