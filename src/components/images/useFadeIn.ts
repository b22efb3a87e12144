import {useState} from 'react';
import {Platform} from 'react-native';

import {addressOf} from '@/components/Picture';

const FADING: ('opacity' | 'transform')[] = ['opacity', 'transform'];
/**
 * On a phone a transition of 0 ms is taken off the view, and Android then falls back to full opacity
 * instead of the style's.
 */
const AT_ONCE_MS = Platform.OS === 'web' ? 0 : 1;

/**
 * For a picture that fades in once it is there. `fade` is the transition of an `Animated.View`: no
 * script drives it, so a list can fade dozens at once.
 */
export function useFadeIn(source: unknown) {
  const address = addressOf(source) ?? source;
  // By address, because a list gives a used card the next entry's picture.
  const [loaded, setLoaded] = useState<{address: unknown}>();
  const isLoaded = loaded !== undefined && loaded.address === address;
  const fade = (ms: number) => ({
    transitionProperty: FADING,
    // The next entry's picture starts from nothing at once.
    transitionDuration: `${isLoaded ? ms : AT_ONCE_MS}ms` as const,
    transitionTimingFunction: 'ease-in-out' as const,
  });
  return {isLoaded, fade, onLoaded: () => setLoaded({address})};
}
