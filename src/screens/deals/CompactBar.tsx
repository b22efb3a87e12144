import {StyleSheet} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import TopNavBarV2 from '@/components/headers/TopNavBarV2';
import {WHITE} from '@/constants/palette';

export const COMPACT_FROM = 100;
const POSITIONS = [0, COMPACT_FROM, 200, 250, 300];
const OPACITIES = [0, 0.3, 0.6, 0.8, 1];

type Props = {title?: string; scrollOffset: SharedValue<number>; isShown: boolean};

/** Takes over from the header as that scrolls away. */
export function CompactBar({title, scrollOffset, isShown}: Props) {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollOffset.get(), POSITIONS, OPACITIES, 'clamp'),
  }));
  return (
    <Animated.View style={[styles.bar, fading]}>
      {isShown && (
        <TopNavBarV2 isBackEnabled title={title} statusBarColor={WHITE} backgroundOpacity={0} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    borderBottomStartRadius: 24,
    borderBottomEndRadius: 24,
    backgroundColor: WHITE,
  },
});
