import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, {Circle, G, Path, Rect} from 'react-native-svg';

import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {useFloat} from './useFloat';

const MAP = wp(250);
const PIN = wp(104);

/** A piece of town with a pin above it. */
export function LocationOnboarding() {
  const floating = useFloat(12);
  return (
    <View aria-hidden style={styles.scene}>
      <View style={styles.map}>
        <Svg width={MAP} height={MAP} viewBox="0 0 250 250">
          <Rect width={250} height={250} fill="#F4EFFB" />
          <Path d="M-10 190C50 150 70 250 150 260H-10Z" fill="#BFE3F7" />
          <Rect x={150} y={20} width={120} height={70} rx={12} fill="#CDEBCB" />
          <G stroke="#fff" strokeWidth={14} strokeLinecap="round" fill="none">
            <Path d="M-10 70L260 110M60-10L90 260M190-10L170 260M-10 170L260 185" />
          </G>
          <Path
            d="M72 130L95 152L130 140L128 110"
            stroke={colors.primary}
            strokeWidth={6}
            strokeDasharray="1 11"
            strokeLinecap="round"
            fill="none"
          />
        </Svg>
      </View>
      <View style={styles.shadow} />
      <Animated.View style={[styles.pin, floating]}>
        <Svg width={PIN} height={PIN} viewBox="0 0 24 24">
          <Path
            d="M12 1.5a8 8 0 0 0-8 8c0 5.6 6.2 11.4 7.5 12.6a.8.8 0 0 0 1 0C13.8 20.9 20 15.1 20 9.5a8 8 0 0 0-8-8Z"
            fill={colors.primary}
          />
          <Circle cx={12} cy={9.5} r={3.2} fill="#fff" />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: {width: wp(300), height: wp(270), alignItems: 'center', justifyContent: 'flex-end'},
  map: {
    borderRadius: 36,
    overflow: 'hidden',
    transform: [{perspective: 800}, {rotateX: '38deg'}, {rotateZ: '-12deg'}],
    boxShadow: '0 30px 60px rgba(42, 0, 105, 0.35)',
  },
  shadow: {
    position: 'absolute',
    bottom: MAP / 2 - wp(12),
    width: wp(40),
    height: wp(12),
    borderRadius: wp(20),
    backgroundColor: '#2A006940',
  },
  pin: {position: 'absolute', bottom: MAP / 2 - wp(6)},
});
