import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {BAR_END, BAR_SIDE, useBarTop} from '@/components/headers/barPlace';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

type Props = {
  scrollY: SharedValue<number>;
  isBackButtonEnabled?: boolean;
  isInfoEnabled?: boolean;
  onBackPress: () => void;
  onInfoPress: () => void;
};

/** Clear over the header's picture, white once that has scrolled away. */
export function AnimatedTopNavBar(props: Props) {
  const {scrollY, isBackButtonEnabled, isInfoEnabled, onBackPress, onInfoPress} = props;
  const text = useText();
  const paddingTop = useBarTop();
  const isOverPicture = useAppSelector(state => state.app.isAnimatedTopBar);
  const whiteness = useSharedValue(0);
  useEffect(() => {
    // At the top, the flag may still be that of the last visit.
    const isWhite = !isOverPicture && scrollY.get() > 0;
    whiteness.set(withTiming(isWhite ? 1 : 0, {duration: 200}));
  }, [isOverPicture, scrollY, whiteness]);
  const ground = useAnimatedStyle(() => ({opacity: whiteness.get()}));

  const button = (iconName: string, label: string, onPress: () => void) => (
    <CircleButtonV2
      shadow
      variant="default"
      iconName={iconName}
      accessibilityLabel={label}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
    />
  );
  return (
    <View pointerEvents="box-none" style={[styles.bar, {paddingTop}]}>
      <Animated.View pointerEvents="none" style={[styles.ground, ground]} />
      {isBackButtonEnabled &&
        button(isRTL() ? 'arrow-forward' : 'arrow-back', text('back', 'Back'), onBackPress)}
      <View pointerEvents="none" style={styles.space} />
      {isInfoEnabled && button('information-line', text('information', 'Information'), onInfoPress)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    paddingBottom: BAR_END,
    paddingHorizontal: BAR_SIDE,
  },
  ground: {position: 'absolute', inset: 0, backgroundColor: colors.white},
  space: {flex: 1},
});
