import type {ComponentProps} from 'react';
import Animated from 'react-native-reanimated';

import {useBarTop} from './barPlace';
import {FocusedStatusBar} from './FocusedStatusBar';
import {isDarkColor} from './isDarkColor';

type Props = {
  /** White, unless the page says otherwise. */
  color?: string;
  /** The look changes while the page scrolls. */
  isHero?: boolean;
  /** How much higher than usual the bar's row begins, because it is higher itself. */
  lift?: number;
  style?: ComponentProps<typeof Animated.View>['style'];
};

/** Keeps a header clear of the system's bar, and colours the strip behind it. */
export function SystemBar({color, isHero = false, lift = 0, style}: Props) {
  const top = useBarTop();
  const isDark = isHero || (color !== undefined && isDarkColor(color));
  return (
    <>
      <FocusedStatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <Animated.View
        style={[{height: top - lift}, style, color !== undefined && {backgroundColor: color}]}
      />
    </>
  );
}
