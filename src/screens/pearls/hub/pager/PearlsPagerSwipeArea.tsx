import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {endDrag} from '@/device/scrolling';
import {TOWARDS_END} from '@/screens/pearls/look/mirrored';

const SWIPE_THRESHOLD = 24;
const SLOP: [number, number] = [-12, 12];

type Props = {children: ReactNode; enabled: boolean; onNext: () => void; onPrev: () => void};

/** Turns a sideways swipe into a step; an upright one is left to the page. */
export function PearlsPagerSwipeArea({children, enabled, onNext, onPrev}: Props) {
  const startX = useSharedValue(0);
  const pan = Gesture.Pan()
    .enabled(enabled)
    .activeOffsetX(SLOP)
    .failOffsetY(SLOP)
    .onBegin(({absoluteX}) => startX.set(absoluteX))
    .onEnd(({absoluteX}, isLifted) => {
      scheduleOnRN(endDrag);
      // `translationX` leaves out the way until the swipe was recognised.
      const travel = absoluteX - startX.get();
      if (isLifted && Math.abs(travel) >= SWIPE_THRESHOLD) {
        scheduleOnRN(TOWARDS_END * travel < 0 ? onNext : onPrev);
      }
    });
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View collapsable={false}>{children}</View>
    </GestureDetector>
  );
}
