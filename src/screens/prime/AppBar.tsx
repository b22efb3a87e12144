import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Gradient} from '@/components/Gradient';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {NavbarBack} from '@/components/headers/TopNavbarV3';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useAppSelector} from '@/store/hooks';
import {selectPrimeBgColors} from '@/store/prime/primeSelectors';
import {hp, wp} from '@/utils/sizing';

import {BUTTON_SHADE} from './usePrimeTheme';
import {useAnimation} from './welcome/PrimeAnimationProvider';

/** The background, which fades in with the welcome, and the way back. Make it the page's first child. */
export function AppBar() {
  const {top} = useSafeAreaInsets();
  const {isPrime} = useVerticalTheme(undefined, false);
  const {bgStyles} = useAnimation();
  const [first = '', second = first, third = second] = useAppSelector(selectPrimeBgColors);
  return (
    <>
      <FocusedStatusBar barStyle={isPrime ? 'light-content' : 'dark-content'} />
      {/* The dark words of the usual theme could not be read on it. */}
      {isPrime && (
        <Animated.View style={[StyleSheet.absoluteFill, bgStyles]}>
          <Gradient
            colors={[first, second, third]}
            locations={[0.5, 1, 1]}
            start={{x: 0.1, y: 0}}
            end={{x: 1, y: 0.2}}
            style={StyleSheet.absoluteFill}
          />
          <Gradient colors={['#0000', '#000']} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <NavbarBack
        isPrime={isPrime}
        style={[styles.back, isPrime && BUTTON_SHADE, {top: top + hp(8)}]}
      />
    </>
  );
}

const styles = StyleSheet.create({back: {position: 'absolute', start: wp(16), zIndex: 1}});
