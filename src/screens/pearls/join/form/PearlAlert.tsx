import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

const SHOWN_MS = 1000;

type Props = {visible: boolean; message: string; setVisible: (visible: boolean) => void};

/** Says for a moment what a step still lacks. */
export function PearlAlert({visible, message, setVisible}: Props) {
  useEffect(() => {
    const timer = visible ? setTimeout(() => setVisible(false), SHOWN_MS) : undefined;
    return () => clearTimeout(timer);
  }, [visible, setVisible]);

  return (
    visible && (
      <Animated.View
        pointerEvents="none"
        entering={FadeIn.springify()}
        exiting={FadeOut.springify()}
        style={styles.strip}>
        <CustomText accessibilityRole="alert" type="AEONIK_BOLD" style={styles.message}>
          {message}
        </CustomText>
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    zIndex: 1,
    top: hp(59),
    start: wp(16),
    end: wp(16),
    justifyContent: 'center',
    minHeight: hp(48),
    paddingVertical: hp(12),
    paddingHorizontal: hp(16),
    borderRadius: hp(24),
    backgroundColor: 'rgba(0, 0, 0, 0.64)',
  },
  message: {fontSize: wp(16), lineHeight: wp(20), color: pearlsTheme.text_on_dark},
});
