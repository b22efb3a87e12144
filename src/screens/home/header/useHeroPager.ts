import {useEffect, useEffectEvent, useState} from 'react';
import {
  Easing,
  useAnimatedReaction,
  useReducedMotion,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {onAppEvent} from '@/device/appEvents';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useAppSelector} from '@/store/hooks';

import {useAnimationContext, useConstants} from './AnimationProvider';

const SPRING = {damping: 10, mass: 0.5, stiffness: 80, overshootClamping: false};

export function wrap(position: number, count: number) {
  'worklet';
  return ((position % count) + count) % count;
}

function useIsOnScreen() {
  const {scrollY} = useAnimationContext();
  const {BANNER_HEIGHT} = useConstants();
  const [isOnScreen, setIsOnScreen] = useState(true);
  useAnimatedReaction(
    () => scrollY.get() < BANNER_HEIGHT,
    (now, before) => now !== before && scheduleOnRN(setIsOnScreen, now),
  );
  return isOnScreen;
}

/**
 * Turns the hero. It is no `Carousel`: it lies under the list, where no finger reaches it, and the
 * server chooses its spring or timing. Pages count on without end; `wrap` gives their banner.
 */
export function useHeroPager(count: number) {
  const {progress} = useAnimationContext();
  const header = useAppSelector(state => state.home.landingHeader);
  const isSpring = header?.type === 'spring';
  const duration = header?.duration || 600;
  const interval = header?.interval || 3000;

  const [page, setPage] = useState(0);
  const position = useSharedValue(0);
  useAnimatedReaction(
    () => wrap(position.get(), count),
    now => progress.set(now),
  );
  const moveTo = useEffectEvent((to: number) =>
    position.set(
      isSpring
        ? withSpring(to, SPRING)
        : withTiming(to, {duration, easing: Easing.out(Easing.quad)}),
    ),
  );
  useEffect(() => moveTo(page), [page]);

  useEffect(
    () =>
      onAppEvent('OnHeroBannerSwipe', way => {
        if (count > 1) {
          setPage(shown => shown + (way === 'left' ? 1 : -1));
        }
      }),
    [count],
  );

  const isSeen = useIsSeen();
  const isOnScreen = useIsOnScreen();
  const wantsCalm = useReducedMotion();
  const isPlaying =
    count > 1 && isSeen && isOnScreen && !wantsCalm && header?.auto_scroll_enabled !== false;
  useEffect(() => {
    if (!isPlaying) {
      return undefined;
    }
    // A banner's time begins when it has arrived.
    const timer = setTimeout(() => setPage(page + 1), duration + interval);
    return () => clearTimeout(timer);
  }, [isPlaying, page, duration, interval]);

  return {page, position, interval};
}
