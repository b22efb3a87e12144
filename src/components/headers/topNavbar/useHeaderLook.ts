import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {BG_DEFAULT} from '@/constants/palette';
import {useAppSelector} from '@/store/hooks';
import {globalValues} from '@/utils/globalValues';

const PLAIN = {bgColor: 'white', textColor: 'black'};

/**
 * The header takes the colours of a hero banner while `globalValues.toggleTopnavbar` says that it is in
 * view. No page has such a banner yet, but the kit page shows the look.
 */
export function useHeaderLook() {
  const theme = useAppSelector(state => state.platform.headerTheme);
  const isFocused = useIsFocused();
  const [isHero, setHero] = useState(false);
  const progress = useSharedValue(0);

  const toggle = useEffectEvent((shown?: {isViewable: true}) => {
    const isShown = shown?.isViewable === true;
    if (theme?.image && isShown !== isHero) {
      setHero(isShown);
      progress.set(withTiming(isShown ? 1 : 0, {duration: 200}));
    }
  });
  useEffect(() => {
    if (!isFocused) {
      return;
    }
    // Of all headers that are mounted, the one in front listens.
    const listen: typeof globalValues.toggleTopnavbar = shown => toggle(shown);
    globalValues.toggleTopnavbar = listen;
    return () => {
      if (globalValues.toggleTopnavbar === listen) {
        globalValues.toggleTopnavbar = null;
      }
    };
  }, [isFocused]);

  const {bgColor, textColor} = theme ?? PLAIN;
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [PLAIN.bgColor, bgColor]),
  }));
  const text = useAnimatedStyle(() => ({
    color: interpolateColor(progress.get(), [0, 1], [PLAIN.textColor, textColor]),
  }));
  return {
    isHero,
    background,
    text,
    /** Of icons and of what stands on a pill. */
    iconColor: isHero ? textColor : PLAIN.textColor,
    pillColor: isHero ? 'rgba(255,255,255,0.2)' : BG_DEFAULT,
  };
}

export type HeaderLook = ReturnType<typeof useHeaderLook>;
