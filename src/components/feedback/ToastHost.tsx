import {semanticSpacing, Toast} from '@brevant/design-system';
import {type ComponentProps, useEffect, useEffectEvent} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useBarBottom} from '@/components/headers/barPlace';
import {isRTL} from '@/device/direction';
import {useReadOut} from '@/hooks/useReadOut';

export type ToastOptions = ComponentProps<typeof Toast> & {position?: 'top' | 'bottom'};

const ENTRANCE = 300;
const TOAST_DISPLAY_DURATION = 6000;

type ToastHostProps = {
  TProps: ToastOptions;
  /** It fades out: a toast opened from now on is a new one. */
  onLeave: () => void;
  handleClose: () => void;
};

/** Places and times one showing of the toast, whose content may change meanwhile. */
export function ToastHost({TProps, onLeave, handleClose}: ToastHostProps) {
  const {position = 'top', ...toast} = TProps;
  useReadOut([toast.title, toast.caption].filter(Boolean).join('. '), true);
  const barBottom = useBarBottom();
  const {bottom} = useSafeAreaInsets();
  // Title and Back stay in reach.
  const distance = position === 'top' ? barBottom : Math.max(bottom, semanticSpacing.layout.m);
  const progress = useSharedValue(0);

  const leave = useEffectEvent(() => {
    onLeave();
    progress.set(
      withTiming(
        0,
        {duration: 200, easing: Easing.in(Easing.cubic)},
        finished => finished && runOnJS(handleClose)(),
      ),
    );
  });
  useEffect(() => {
    progress.set(withTiming(1, {duration: ENTRANCE, easing: Easing.out(Easing.cubic)}));
    const timer = setTimeout(() => leave(), ENTRANCE + TOAST_DISPLAY_DURATION);
    return () => clearTimeout(timer);
  }, [progress]);

  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.5, 1], [0, 1], 'clamp'),
    transform: [
      {
        translateY: interpolate(
          progress.get(),
          [0, 1],
          [position === 'top' ? -48 : 48, 0],
          'clamp',
        ),
      },
    ],
  }));

  return (
    <Animated.View
      pointerEvents="box-none"
      accessibilityLiveRegion="polite"
      style={[styles.host, {[position]: distance}, motion]}>
      <Toast arabic={isRTL()} {...toast} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: {
    position: 'absolute',
    start: semanticSpacing.layout.s,
    end: semanticSpacing.layout.s,
    zIndex: 1001,
  },
});
