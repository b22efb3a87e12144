import {useState} from 'react';

import {addressOf} from '@/components/Picture';

const FADING: ('opacity' | 'transform')[] = ['opacity', 'transform'];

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
    transitionDuration: `${isLoaded ? ms : 0}ms` as const,
    transitionTimingFunction: 'ease-in-out' as const,
  });
  return {isLoaded, fade, onLoaded: () => setLoaded({address})};
}
