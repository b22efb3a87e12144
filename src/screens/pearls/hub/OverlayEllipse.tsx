import {useId} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Path, RadialGradient, Stop} from 'react-native-svg';

import {Gradient} from '@/components/Gradient';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {usePearlFallback} from '@/screens/pearls/look/tierColors';
import {useTier} from '@/screens/pearls/useTier';
import {hp, SCREEN_WIDTH} from '@/utils/sizing';

const HEIGHT = hp(750);
const USUAL_COLORS = ['#F2E2D9', '#6C2B09'];
const SQUARE = 'M0 0H100V100H0Z';
/** The drawing is a square in the middle of the layer; the page's colour rises to hide its lower edge. */
const HEM = {
  colors: [`${pearlsTheme.surface_secondary}00`, pearlsTheme.surface_secondary],
  locations: [0.55, 0.5 + SCREEN_WIDTH / 2 / HEIGHT],
} as const;

type Props = {bgColor?: string[]; tierLevel?: number};

/** The glow behind the top of the hub; the final tier has a second, stronger one. */
export function OverlayEllipse({bgColor = USUAL_COLORS, tierLevel}: Props) {
  const id = useId();
  const {isFinalTier} = useTier();
  const {getPearlBgFallback} = usePearlFallback();
  const [first, second] = [0, 1].map(
    index => bgColor[index] || getPearlBgFallback(index, tierLevel),
  );
  return (
    <View aria-hidden style={styles.layer}>
      <Svg width="100%" height="100%" viewBox="0 50 50 50">
        <RadialGradient id={`surfaceGradient${id}`} cx="25%" cy="55%" r="35%">
          <Stop offset={0} stopColor={first} stopOpacity={0.4} />
          <Stop offset={1} stopColor={first} stopOpacity={0} />
        </RadialGradient>
        <RadialGradient id={`bgGradient${id}`} cx="25%" cy="65%" r="100%">
          <Stop offset={0} stopColor={second} stopOpacity={1} />
          <Stop offset={0.25} stopColor={first} stopOpacity={0.85} />
          <Stop offset={1} stopColor={first} stopOpacity={0} />
        </RadialGradient>
        <Path d={SQUARE} fill={`url(#surfaceGradient${id})`} />
        {isFinalTier && <Path d={SQUARE} fill={`url(#bgGradient${id})`} />}
      </Svg>
      {isFinalTier && <Gradient {...HEM} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: '100%',
    height: HEIGHT,
    pointerEvents: 'none',
  },
});
