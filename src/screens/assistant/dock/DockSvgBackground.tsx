import {StyleSheet} from 'react-native';
import Svg, {LinearGradient, Path, Stop} from 'react-native-svg';

import {BG_DEFAULT_V2} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

/** The messages that scroll beneath the dock fade out over this height. */
export const DOCK_FADE = hp(18);

/** The ground of the dock: clear at its upper edge, solid from the composer down. */
export function DockSvgBackground({width, height}: {width: number; height: number}) {
  if (width <= 0 || height <= 0) {
    return null;
  }
  const r = Math.min(wp(40), width / 2, height);
  const fade = Math.min(Math.max(DOCK_FADE / Math.max(height, 1), 0.12), 0.85);
  const stops: [offset: number, opacity: number][] = [
    [0, 0],
    [0.35 * fade, 0.35],
    [0.65 * fade, 0.75],
    [fade, 1],
    [1, 1],
  ];
  return (
    <Svg width={width} height={height} style={[styles.ground]}>
      <LinearGradient id="movaroDockFade" x1="0" y1="0" x2="0" y2="1">
        {stops.map(([offset, opacity]) => (
          <Stop key={offset} offset={offset} stopColor={BG_DEFAULT_V2} stopOpacity={opacity} />
        ))}
      </LinearGradient>
      <Path
        d={`M 0 ${r} Q 0 0 ${r} 0 L ${width - r} 0 Q ${width} 0 ${width} ${r} L ${width} ${height} L 0 ${height} Z`}
        fill="url(#movaroDockFade)"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  ground: {position: 'absolute', top: 0, start: 0, pointerEvents: 'none'},
});
