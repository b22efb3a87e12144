import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {BG_ERROR, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

/** Grows from nothing to the height that its content first has. */
function RevealHeight({children, duration = 300}: {children: ReactNode; duration?: number}) {
  const height = useSharedValue(0);
  const grown = useAnimatedStyle(() => ({height: height.get()}));
  const grow = (to: number) => height.get() === 0 && height.set(withTiming(to, {duration}));
  return (
    <Animated.View style={[styles.clip, grown]}>
      <View onLayout={({nativeEvent}) => grow(nativeEvent.layout.height)} style={styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

export function UnavailableNotice({onRemove}: {onRemove: () => void}) {
  const text = useText();
  return (
    <RevealHeight>
      <View accessibilityRole="alert" style={styles.notice}>
        <Icon name="alert" size={20} color={colors.danger} />
        <CustomText type="P3_MEDIUM" color={colors.TextSelected} style={styles.words}>
          {text('cart_some_unavailable', 'Some items are no longer available')}
        </CustomText>
        <ButtonV2 size="small" onPress={onRemove}>
          {text('cart_remove_unavailable', 'Remove them')}
        </ButtonV2>
      </View>
    </RevealHeight>
  );
}

const styles = StyleSheet.create({
  clip: {overflow: 'hidden'},
  content: {position: 'absolute', start: 0, end: 0},
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    marginHorizontal: wp(16),
    padding: 12,
    borderRadius: 16,
    backgroundColor: BG_ERROR,
  },
  words: {flex: 1},
});
