import {StyleSheet, View} from 'react-native';
import Svg, {LinearGradient, Rect, Stop} from 'react-native-svg';

import {useDrawingId} from '../../../icons/useDrawingId';

/** Darkens the lower half of a photograph, for what is written on it. */
export function HeroScrim() {
  const gradientId = useDrawingId('heroScrim');
  return (
    <View aria-hidden style={styles.scrim}>
      <Svg width="100%" height="100%">
        <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.5" stopColor="#000000" stopOpacity={0} />
          <Stop offset="1" stopColor="#000000" stopOpacity={0.5} />
        </LinearGradient>
        <Rect width="100%" height="100%" fill={`url(#${gradientId})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({scrim: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
