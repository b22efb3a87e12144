import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {useOpening} from '@/screens/pro/parts/Reveal';

const HEIGHT = 48;
const PADDING = 8;
const FULL = HEIGHT + 2 * PADDING;

/** Slides down from above, grows from half its size and fades in. */
export function AnimatedBanner({isShown, children}: {isShown: boolean; children: ReactNode}) {
  const progress = useOpening(isShown);
  const arriving = useAnimatedStyle(() => {
    const shown = progress.get();
    return {
      opacity: shown,
      height: FULL * shown,
      paddingVertical: PADDING * shown,
      marginTop: (-PADDING / 2) * (1 - shown),
      transform: [{translateY: -FULL * (1 - shown)}, {scale: 0.5 + shown / 2}],
    };
  });
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.banner, arriving]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({banner: {alignSelf: 'stretch', overflow: 'hidden'}});
