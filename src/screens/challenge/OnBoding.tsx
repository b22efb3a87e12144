import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {BLACK, BORDER, colors} from '@/constants/palette';
import {storage} from '@/device/storage';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

/** Holds "true" once the customer has finished or closed the onboarding. */
export const KEY_ON_BODING = 'challenge_onboarding_seen';

export type SheetHandle = {open: () => void; close: () => void};

/** Explains the challenge, page by page. */
export function OnBoding({ref}: {ref: Ref<SheetHandle>}) {
  const text = useText();
  const pages = useAppSelector(state => state.home.gift_info?.onboarding) ?? [];
  const [isOpen, setOpen] = useState(false);
  const [index, setIndex] = useState(0);
  const opacity = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({opacity: opacity.get()}));
  const page = pages[index] ?? pages[0];
  const isLast = index >= pages.length - 1;

  function close() {
    setOpen(false);
    setIndex(0);
    storage.setItem(KEY_ON_BODING, 'true').catch(() => {});
  }
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close}));

  function next() {
    AnalyticService.recordEvent('on_boarding_next_click', null, {
      total: pages.length,
      step: index + 1,
    });
    if (isLast) {
      return close();
    }
    setIndex(index + 1);
    const fadeIn = withTiming(1, {duration: 300, easing: Easing.inOut(Easing.ease)});
    opacity.set(withSequence(withTiming(0.5, {duration: 0}), fadeIn));
  }

  return (
    <Sheet isOpen={isOpen} onClose={() => setOpen(false)} handle="none" label={page?.title}>
      <Animated.View style={fading}>
        {page && <Picture source={page.image} style={styles.picture} />}
        <View style={styles.body}>
          <View aria-hidden style={styles.dots}>
            {pages.map((one, position) => (
              <View key={position} style={[styles.dot, one === page && styles.current]} />
            ))}
          </View>
          <CustomText type="H4" textAlign="center" accessibilityRole="header">
            {page?.title}
          </CustomText>
          <CustomText type="P2" textAlign="center" color={colors.secondary.text}>
            {page?.description}
          </CustomText>
        </View>
      </Animated.View>
      <CircleButtonV2
        iconName="close-line"
        accessibilityLabel={text('close', 'Close')}
        onPress={close}
        style={styles.close}
      />
      <ButtonV2 variant="primary" onPress={next} style={styles.next}>
        {isLast ? text('finished', 'Finished') : text('next', 'Next')}
      </ButtonV2>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  picture: {height: wp(220)},
  body: {gap: wp(8), minHeight: wp(128), padding: wp(16)},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: wp(6)},
  dot: {width: wp(6), height: wp(6), borderRadius: wp(3), backgroundColor: BORDER},
  current: {backgroundColor: BLACK},
  close: {position: 'absolute', top: wp(12), end: wp(12)},
  next: {marginHorizontal: wp(16), marginBottom: wp(16)},
});
