import {createContext, type ReactNode, use} from 'react';
import {clamp, type DerivedValue, type SharedValue} from 'react-native-reanimated';
import {useDerivedValue, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {hp} from '@/utils/sizing';

export const TOP_ROW_HEIGHT = hp(32);
export const SEARCH_HEIGHT = hp(46);
export const BAR_GAP = hp(12);

export function useConstants() {
  const top = Math.max(useSafeAreaInsets().top, hp(28));
  return {
    top,
    BANNER_HEIGHT: hp(260) + top,
  };
}

type HeaderValues = {
  /** The list writes it. */
  offset: SharedValue<number>;
  /** The offset within the hero's height: further down, the header has nothing to follow. */
  scrollY: DerivedValue<number>;
  /** The hero's position in banners; above the last index it is on its way to the first. */
  progress: SharedValue<number>;
};

const animationContext = createContext<HeaderValues | null>(null);

/** Joins the list, the hero and the app bar on the UI thread. */
export function AnimationProvider({children}: {children: ReactNode}) {
  const {BANNER_HEIGHT} = useConstants();
  const offset = useSharedValue(0);
  const scrollY = useDerivedValue(() => clamp(offset.get(), -BANNER_HEIGHT, BANNER_HEIGHT));
  const progress = useSharedValue(0);
  return (
    <animationContext.Provider value={{offset, scrollY, progress}}>
      {children}
    </animationContext.Provider>
  );
}

export function useAnimationContext() {
  const values = use(animationContext);
  if (!values) {
    throw new Error('The home header needs an AnimationProvider');
  }
  return values;
}
