import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';

import {wp} from '@/utils/sizing';

const STROKE = 2.5;

type Props = {
  size: number;
  /** The outermost first; `progress` is from 0 to 1. */
  rings?: {progress?: number; color: string}[];
  trackColor?: string;
};

/** Arcs that begin at the top, one within the other. They fill their parent. */
export const MovaroAICartRings = memo(function MovaroAICartRings({
  size,
  rings = [],
  trackColor = '#ECECF1',
}: Props) {
  const centre = size / 2;
  return (
    <View style={styles.fill}>
      <Svg width={size} height={size}>
        {rings.map(({progress = 0, color}, index) => {
          const r = (size - STROKE) / 2 - index * (STROKE + wp(2));
          const length = 2 * Math.PI * r;
          const ring = {cx: centre, cy: centre, r, strokeWidth: STROKE, fill: 'none'};
          const share = Math.min(1, Math.max(0, progress));
          return r > 1
            ? [
                <Circle key={`track ${index}`} {...ring} stroke={trackColor} />,
                share > 0 && (
                  <Circle
                    key={index}
                    {...ring}
                    stroke={color}
                    strokeLinecap="round"
                    strokeDasharray={length}
                    strokeDashoffset={length * (1 - share)}
                    transform={`rotate(-90 ${centre} ${centre})`}
                  />
                ),
              ]
            : null;
        })}
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({fill: {position: 'absolute', inset: 0, pointerEvents: 'none'}});
