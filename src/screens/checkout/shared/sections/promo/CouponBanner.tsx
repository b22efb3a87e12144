import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeInUp} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';

const SHOWN_MS = 3000;

type Reply = {popup_message?: string};

/** What a verify reply has to say about its code, for a moment. */
export function CouponBanner({reply}: {reply: Reply | null}) {
  const [ended, setEnded] = useState<Reply | null>(null);
  const message = reply === ended ? undefined : reply?.popup_message;

  useEffect(() => {
    if (message) {
      const timer = setTimeout(() => setEnded(reply), SHOWN_MS);
      return () => clearTimeout(timer);
    }
    return undefined;
  }, [reply, message]);

  return message ? (
    <Animated.View entering={FadeInUp} style={styles.banner}>
      <CustomText accessibilityRole="alert" type="P2_BOLD" color={colors.white} textAlign="center">
        {message}
      </CustomText>
    </Animated.View>
  ) : null;
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 100,
    alignSelf: 'center',
    width: '66.7%',
    padding: 14,
    borderRadius: 16,
    backgroundColor: colors.green,
    ...shadows.floating,
    pointerEvents: 'none',
  },
});
