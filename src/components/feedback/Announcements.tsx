import {useEffect, useEffectEvent, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeInUp} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {shadows} from '@/components/theme/shadows';
import {SELECTED, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Announcement} from '@/records/listing';
import {hp, wp} from '@/utils/sizing';

type Props = {
  announcement: Announcement | null;
  /** The height of what stands at the screen's end below it. */
  lift?: number;
  /** No screen uses it. */
  onVisibilityChanged?: (change: {visible: boolean}) => void;
};

/** The operator's notice over a landing. Once closed, it stays away for this visit. */
export function Announcements({announcement, lift = 0, onVisibilityChanged}: Props) {
  const text = useText();
  const bottom = useTabBarSpace() + hp(16) + lift;
  const [isDismissed, setDismissed] = useState(false);
  const visible = announcement !== null && !isDismissed;

  const tell = useEffectEvent(() => onVisibilityChanged?.({visible}));
  useEffect(() => tell(), [visible]);

  return (
    visible && (
      <Animated.View entering={FadeInUp} aria-live="polite" style={[styles.card, {bottom}]}>
        <View style={styles.texts}>
          {announcement.title ? (
            <CustomText type="P1_BOLD" color={WHITE}>
              {announcement.title}
            </CustomText>
          ) : null}
          <CustomText type="P2" color={WHITE}>
            {announcement.body}
          </CustomText>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('close', 'Close')}
          hitSlop={16}
          onPress={() => setDismissed(true)}>
          <Icon name="close-fill" size={22} color={WHITE} />
        </Pressable>
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    start: wp(16),
    end: wp(16),
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: wp(12),
    padding: wp(16),
    borderRadius: 20,
    backgroundColor: SELECTED,
    ...shadows.floating,
  },
  texts: {flex: 1, gap: 4},
});
