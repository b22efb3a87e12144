import type {ComponentProps} from 'react';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {hp} from '@/utils/sizing';

import {FocusedStatusBar} from './FocusedStatusBar';
import {isDarkColor} from './isDarkColor';

type Props = {
  /** White, unless the page says otherwise. */
  color?: string;
  /** The look changes while the page scrolls. */
  isHero?: boolean;
  style?: ComponentProps<typeof Animated.View>['style'];
};

/** Keeps a header clear of the system's bar, and colours the strip behind it. */
export function SystemBar({color, isHero = false, style}: Props) {
  const {top} = useSafeAreaInsets();
  const isDark = isHero || (color !== undefined && isDarkColor(color));
  return (
    <>
      <FocusedStatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <Animated.View
        style={[
          {height: Math.max(top, MARGIN)},
          style,
          color !== undefined && {backgroundColor: color},
        ]}
      />
    </>
  );
}

const MARGIN = hp(12);
