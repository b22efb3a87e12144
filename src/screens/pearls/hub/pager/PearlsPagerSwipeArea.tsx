import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {scheduleOnRN} from 'react-native-worklets';

import {endDrag} from '@/device/scrolling';
import {TOWARDS_END} from '@/screens/pearls/look/mirrored';

const SWIPE_THRESHOLD = 24;
const SLOP: [number, number] = [-12, 12];

type Props = {children: ReactNode; enabled: boolean; onNext: () => void; onPrev: () => void};

/** Turns a sideways swipe into a step; an upright one is left to the page. */
export function PearlsPagerSwipeArea({children, enabled, onNext, onPrev}: Props) {
  const pan = Gesture.Pan()
    .enabled(enabled)
    .activeOffsetX(SLOP)
    .failOffsetY(SLOP)
    .onEnd(({translationX}, isLifted) => {
      scheduleOnRN(endDrag);
      if (isLifted && Math.abs(translationX) >= SWIPE_THRESHOLD) {
        scheduleOnRN(TOWARDS_END * translationX < 0 ? onNext : onPrev);
      }
    });
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View collapsable={false}>{children}</View>
    </GestureDetector>
  );
}
