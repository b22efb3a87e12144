import {useState} from 'react';
import {
  interpolate,
  interpolateColor,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {colors} from '@/constants/palette';

import {useAnimationContext, useConstants} from './AnimationProvider';
import {isDarkText, useHeroBanners} from './heroBanners';

const {background, white, primary, TextSelected} = colors;
const WHOLE = [0, 1];
/** The share of the hero that has to be scrolled away before the bar turns white. */
const STARTED_AT = 0.4;

/** The nearest banner lends its colours, so the bar does not flash in the middle of a turn. */
function useCurrentBanner() {
  const {progress} = useAnimationContext();
  const banners = useHeroBanners();
  const count = banners.length;
  const index = useDerivedValue(() => (count > 0 ? Math.round(progress.get()) % count : 0));
  return {banners, index};
}

/** How the hero follows the list. */
export function useHeroAnimation() {
  const {scrollY} = useAnimationContext();
  const {BANNER_HEIGHT} = useConstants();
  const {banners, index} = useCurrentBanner();
  const grounds = banners.map(({bgColor}) => bgColor || primary);
  return {
    animatedSpinner: useAnimatedStyle(() => ({
      opacity: interpolate(scrollY.get(), [-0.5 * BANNER_HEIGHT, 0], [1, 0], 'clamp'),
    })),
    animatedBanner: useAnimatedStyle(() => ({
      opacity: interpolate(scrollY.get(), [0, 0.2 * BANNER_HEIGHT], [1, 0], 'clamp'),
    })),
    animatedSlide: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        scrollY.get(),
        [0, BANNER_HEIGHT],
        [grounds[index.get()] ?? primary, white],
      ),
    })),
    animatedSlider: useAnimatedStyle(() => ({
      transform: [{translateY: -Math.max(scrollY.get(), 0)}],
    })),
  };
}

/** The app bar's colours: the banner's at the top, its own once the list has moved. */
export function useHomeAnimation() {
  const {scrollY} = useAnimationContext();
  const {BANNER_HEIGHT} = useConstants();
  const {banners, index} = useCurrentBanner();
  const darkTexts = banners.map(isDarkText);
  const hasBanners = banners.length > 0;

  const isDark = useDerivedValue(() => darkTexts[index.get()] === true);
  const isStarted = useDerivedValue(
    () => !hasBanners || scrollY.get() >= STARTED_AT * BANNER_HEIGHT,
  );
  const easing = useDerivedValue<number>(() => withTiming(isStarted.get() ? 1 : 0, {duration: 60}));

  const [scrollStarted, setScrollStarted] = useState(!hasBanners);
  const [hasDarkText, setHasDarkText] = useState(false);
  useAnimatedReaction(
    () => isStarted.get(),
    (now, before) => now !== before && scheduleOnRN(setScrollStarted, now),
  );
  useAnimatedReaction(
    () => isDark.get(),
    (now, before) => now !== before && scheduleOnRN(setHasDarkText, now),
  );

  return {
    scrollStarted,
    hasDarkText,
    animatedGlassBackground: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        easing.get(),
        WHOLE,
        [isDark.get() ? '#ffffff60' : '#ffffff20', background],
        'HSV',
      ),
    })),
    animatedBarBackground: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(easing.get(), WHOLE, ['#ffffff00', white], 'HSV'),
    })),
    animatedFieldBackground: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        easing.get(),
        WHOLE,
        [isDark.get() ? background : white, background],
        'HSV',
      ),
    })),
    animatedTextColor: useAnimatedStyle(() => ({
      color: interpolateColor(easing.get(), WHOLE, [
        isDark.get() ? TextSelected : white,
        TextSelected,
      ]),
    })),
    /** A drawing takes no colour from a style: its dark copy fades in over the white one. */
    animatedIconColor: useAnimatedStyle(() => ({opacity: isDark.get() ? 1 : easing.get()})),
  };
}
export type BarLook = ReturnType<typeof useHomeAnimation>;
