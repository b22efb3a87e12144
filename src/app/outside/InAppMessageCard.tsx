import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeOutDown, SlideInDown} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors, WHITE} from '@/constants/palette';
import {messaging} from '@/device/messaging';
import {useText} from '@/hooks/useText';
import type {InAppMessage} from '@/records/outside';
import {openLink} from '@/services/links/openLink';
import {COMPACT_NAVBAR_PILL_HEIGHT, hp, normalize, wp} from '@/utils/sizing';

/** The message for this customer, if the messaging service has one. It leaves the screen usable. */
export function InAppMessageCard() {
  const [message, setMessage] = useState<InAppMessage | null>(null);
  const {bottom} = useSafeAreaInsets();
  const text = useText();
  useEffect(() => messaging.onInAppMessage(setMessage), []);

  if (!message) {
    return null;
  }
  const {title, text: words, image, button_text, url} = message;
  const close = () => messaging.hideCurrentInAppMessage();
  const open = () => {
    close();
    if (url) {
      void openLink(url);
    }
  };
  return (
    <Animated.View
      key={`${title} ${words}`}
      entering={SlideInDown.springify().damping(18)}
      exiting={FadeOutDown.duration(200)}
      accessibilityLiveRegion="polite"
      style={[styles.card, {bottom: bottom + COMPACT_NAVBAR_PILL_HEIGHT + hp(32)}]}>
      <Pressable
        accessibilityRole={url ? 'button' : undefined}
        disabled={!url}
        onPress={open}
        style={styles.row}>
        {image ? <Picture source={image} style={styles.image} /> : null}
        <View style={styles.words}>
          <CustomText type="P1_BOLD" line={2} style={styles.title}>
            {title}
          </CustomText>
          <CustomText type="P2" color={colors.TextUnselected} line={3}>
            {words}
          </CustomText>
        </View>
      </Pressable>
      {button_text ? (
        <ButtonV2 size="small" onPress={open}>
          {button_text}
        </ButtonV2>
      ) : null}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('close', 'Close')}
        hitSlop={8}
        onPress={close}
        style={styles.close}>
        <Icon name="ri-close-line" size={18} color={colors.TextUnselected} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    start: wp(16),
    end: wp(16),
    gap: hp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: WHITE,
    boxShadow: '0 12px 40px rgba(23, 32, 50, 0.18)',
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  image: {width: wp(72), height: wp(72), borderRadius: normalize(16)},
  words: {flex: 1, gap: hp(4)},
  title: {paddingEnd: wp(28)},
  close: {
    position: 'absolute',
    top: wp(12),
    end: wp(12),
    padding: wp(6),
    borderRadius: wp(16),
    backgroundColor: colors.background,
  },
});
