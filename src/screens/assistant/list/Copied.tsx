import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn, FadeOut, ZoomIn, ZoomOut} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {isCopied: boolean; children: ReactNode};

/** Lights up what has been copied. Nothing of it exists before: a long chat has many messages. */
export const Copied = ({isCopied, children}: Props) => (
  <View style={isCopied && styles.lifted}>
    {isCopied && (
      <Animated.View
        entering={FadeIn.duration(200)}
        exiting={FadeOut}
        style={[StyleSheet.absoluteFill, styles.light]}
      />
    )}
    {children}
    {isCopied && (
      <View style={[StyleSheet.absoluteFill, styles.middle]}>
        <Badge />
      </View>
    )}
  </View>
);

function Badge() {
  const text = useText();
  return (
    <Animated.View
      aria-live="polite"
      entering={ZoomIn.duration(200)}
      exiting={ZoomOut.duration(200)}
      style={styles.badge}>
      <Icon name="check-line" size={wp(14)} color={WHITE} />
      <CustomText type="P3_MEDIUM" color={WHITE}>
        {text('copied', 'Copied')}
      </CustomText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  lifted: {transform: [{scale: 1.02}]},
  light: {borderRadius: normalize(20), backgroundColor: 'rgba(124, 28, 218, 0.12)'},
  middle: {alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    paddingVertical: hp(4),
    paddingHorizontal: wp(10),
    borderRadius: normalize(20),
    backgroundColor: colors.TextSelected,
  },
});
