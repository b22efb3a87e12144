import {Toast} from '@brevant/design-system';
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {isRTL} from '@/device/direction';
import {useReadOut} from '@/hooks/useReadOut';
import {clearToast} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

const ENTRANCE_MS = 250;
const SHOWN_MS = 1000;

const LOOKS: Record<string, 'neutral' | 'positive' | 'negative'> = {
  info: 'neutral',
  success: 'positive',
  error: 'negative',
};

/** The toast that requests leave in the store. */
export function ToastComponent() {
  const dispatch = useAppDispatch();
  const toast = useAppSelector(({app}) => app.toast);
  const {top} = useSafeAreaInsets();
  useReadOut([toast?.text1, toast?.text2].filter(Boolean).join('. '), true);

  useEffect(() => {
    if (!toast) {
      return undefined;
    }
    const timer = setTimeout(() => dispatch(clearToast()), ENTRANCE_MS + SHOWN_MS);
    return () => clearTimeout(timer);
  }, [toast, dispatch]);

  if (!toast) {
    return null;
  }
  const {text1 = '', text2, type = 'info'} = toast;
  return (
    <Animated.View
      pointerEvents="none"
      accessibilityLiveRegion="polite"
      entering={FadeInUp.duration(ENTRANCE_MS)}
      exiting={FadeOutUp.duration(ENTRANCE_MS)}
      style={[styles.toast, {top: top + hp(15)}]}>
      <Toast title={text1} caption={text2} type={LOOKS[type] ?? 'neutral'} arabic={isRTL()} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {position: 'absolute', start: wp(16), end: wp(16), zIndex: 1002},
});
