import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';

import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {ARABIC_TITLE, ENGLISH_TITLE, type Lettering} from './lettering';
import {useAnimation} from './PrimeAnimationProvider';
import {letterTiming} from './timing';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const FLASH = 'rgb(255, 236, 213)';

type LetterProps = {d: string; color: string; index: number; isArabic: boolean};

/** Fades in faintly, flashes, and settles on its colour. */
function Letter({d, color, index, isArabic}: LetterProps) {
  const fade = useSharedValue(0);
  const shine = useSharedValue(0);
  useEffect(() => {
    const {fadeAt, fadeFor, shineAt, shineFor} = letterTiming(index, isArabic);
    fade.set(
      withDelay(fadeAt, withTiming(1, {duration: fadeFor, easing: Easing.out(Easing.cubic)})),
    );
    shine.set(withDelay(shineAt, withTiming(1, {duration: shineFor, easing: Easing.linear})));
  }, [fade, shine, index, isArabic]);

  const faint = useAnimatedProps(() => ({fillOpacity: 0.2 * fade.get()}));
  const flash = useAnimatedProps(() => ({
    fillOpacity: fade.get() * interpolate(shine.get(), [0.8, 0.9], [0, 1], 'clamp'),
  }));
  const settled = useAnimatedProps(() => ({
    fillOpacity: fade.get() * interpolate(shine.get(), [0.9, 1], [0, 1], 'clamp'),
  }));
  // One coat for each colour: in a browser the drawing package ignores an animated `fill`.
  return (
    <>
      <AnimatedPath d={d} fillRule="evenodd" fill={WHITE} animatedProps={faint} />
      <AnimatedPath d={d} fillRule="evenodd" fill={FLASH} animatedProps={flash} />
      <AnimatedPath d={d} fillRule="evenodd" fill={color} animatedProps={settled} />
    </>
  );
}

function PrimeTextSvg({paths, width, height, isArabic}: Lettering & {isArabic: boolean}) {
  return (
    <Svg width={wp(width)} height={hp(height)} viewBox={`0 0 ${width} ${height}`} fill="none">
      {paths.map((path, index) => (
        <Letter key={index} {...path} index={index} isArabic={isArabic} />
      ))}
    </Svg>
  );
}

/** The gold title. */
export function PrimeText() {
  const text = useText();
  const {primeTextStyle} = useAnimation();
  const isArabic = isRTL();
  return (
    <Animated.View
      accessible
      accessibilityRole="header"
      accessibilityLabel={text('vendor_card_prime', 'PRIME')}
      style={[styles.title, primeTextStyle]}>
      <PrimeTextSvg {...(isArabic ? ARABIC_TITLE : ENGLISH_TITLE)} isArabic={isArabic} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({title: {alignSelf: 'center'}});
