import {
  clamp,
  Easing,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {shallowEqual} from 'react-redux';

import {textStart} from '@/device/direction';
import {TOWARDS_END} from '@/screens/pearls/look/mirrored';
import {useTier} from '@/screens/pearls/useTier';
import {useAppSelector} from '@/store/hooks';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {selectTierProgress} from './tierProgress';

/** Where the first tier's track begins, and what a full fill leaves free for the pearl on its end. */
const PROGRESSBAR_OFFSET = wp(24);
const RADIUS = wp(10);
/** For each digit of the count. */
const TOOLTIP_BOX_OFFSET = wp(4);
/** The tooltip points at the middle of the small pearl, which stands this far beyond the fill. */
export const TOOLTIP_NUDGE = wp(4);
const SCREEN_MARGIN = wp(2);
/** In a browser an animated style knows no start and end. A phone turns left and right by itself. */
const STARTS_LEFT = textStart === 'left';

const ANIMATION_CONFIG = {
  firstTierTransform: {duration: 300, easing: Easing.bezier(0.22, 1, 0.36, 1)},
  progress: {duration: 300, easing: Easing.out(Easing.cubic)},
};

const useEased = (
  target: number,
  timing: (typeof ANIMATION_CONFIG)[keyof typeof ANIMATION_CONFIG],
) => useDerivedValue(() => withTiming(target, timing));

/**
 * The tier in view is one stretch of a track that runs through all tiers: the first begins a little
 * inside the screen, the final one ends in its middle.
 */
export function useProgressAnimation() {
  const {isFirstTier, isFinalTier, isCurrentTierInView, isTierLocked, isTierUnlocked} = useTier();
  const {count, fraction, retainFraction} = useAppSelector(selectTierProgress, shallowEqual);
  const firstTierTransform = useEased(Number(isFirstTier), ANIMATION_CONFIG.firstTierTransform);
  const finalTierTransform = useEased(Number(isFinalTier), ANIMATION_CONFIG.firstTierTransform);
  const progress = useEased(fraction, ANIMATION_CONFIG.progress);
  const opacity = useEased(Number(fraction > 0), ANIMATION_CONFIG.progress);
  const tooltipOpacity = useDerivedValue(() => (isCurrentTierInView ? withSpring(1) : 0));
  const barOpacity = useDerivedValue(() => (isTierLocked ? 0 : withSpring(1)));
  const pillWidth = useSharedValue(0);
  const endGap = isTierUnlocked || isFinalTier ? 0 : PROGRESSBAR_OFFSET;
  const digits = String(count).length;

  const startMargin = useDerivedValue(() => PROGRESSBAR_OFFSET * firstTierTransform.get());
  const endMargin = useDerivedValue(() => (SCREEN_WIDTH / 2) * finalTierTransform.get());
  const length = useDerivedValue(() => SCREEN_WIDTH - startMargin.get() - endMargin.get());
  const filled = useDerivedValue(() => (length.get() - endGap) * progress.get());

  const progressContainerStyles = useAnimatedStyle(() => ({
    width: length.get(),
    transform: [{translateX: TOWARDS_END * startMargin.get()}],
  }));
  const barStyles = useAnimatedStyle(() => ({
    opacity: barOpacity.get(),
    transform: [{translateX: TOWARDS_END * (filled.get() - length.get())}],
  }));
  const progressBarStyles = useAnimatedStyle(() => ({opacity: opacity.get()}));
  const borderRadiusStyles = useAnimatedStyle(() => {
    const [start, end] = [RADIUS * firstTierTransform.get(), RADIUS * finalTierTransform.get()];
    const [left, right] = STARTS_LEFT ? [start, end] : [end, start];
    return {
      borderTopLeftRadius: left,
      borderBottomLeftRadius: left,
      borderTopRightRadius: right,
      borderBottomRightRadius: right,
    };
  });
  const tooltipStyles = useAnimatedStyle(() => ({
    opacity: tooltipOpacity.get(),
    transform: [{translateX: isCurrentTierInView ? TOWARDS_END * filled.get() : 0}],
  }));
  const tooltipAlignmentStyles = useAnimatedStyle(() => {
    const inward = (1 - firstTierTransform.get()) * TOOLTIP_BOX_OFFSET * digits;
    const shift = interpolate(
      progress.get(),
      [0, 0.1, 0.9, 1],
      [inward, 0, 0, isFinalTier ? 0 : -inward],
      'clamp',
    );
    // A long count needs more than that to stay on the screen.
    const anchor = startMargin.get() + filled.get() + TOOLTIP_NUDGE;
    const room = pillWidth.get() / 2 + SCREEN_MARGIN;
    return {
      transform: [
        {translateX: TOWARDS_END * clamp(shift, room - anchor, SCREEN_WIDTH - room - anchor)},
      ],
    };
  });

  return {
    retainValueTransform: (SCREEN_WIDTH - PROGRESSBAR_OFFSET) * retainFraction,
    progressContainerStyles,
    barStyles,
    progressBarStyles,
    borderRadiusStyles,
    tooltipStyles,
    tooltipAlignmentStyles,
    onPillWidth: (width: number) => pillWidth.set(width),
  };
}
