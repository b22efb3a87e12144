import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Gesture} from 'react-native-gesture-handler';
import {
  Easing,
  interpolate,
  runOnJS,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {useScreenSize} from '@/utils/sizing';

import {AT_REST} from './SheetScroll';

/** Critically damped: it arrives quickly and never swings back. */
const RISE = {mass: 1, stiffness: 320, damping: 36, overshootClamping: true};
const LEAVE = {duration: 240, easing: Easing.bezier(0.32, 0.72, 0.35, 1)};
const RESIZE = {duration: 260, easing: Easing.bezier(0.32, 0.72, 0, 1)};
/** How far ahead a flick counts, in seconds. */
const FLICK = 0.15;
/** A sheet that may not close still gives way a little under the finger. */
const GIVE = 24;

type Motion = {
  isOpen: boolean;
  canSwipe: boolean;
  closingSpeed?: number;
  /** Where the content scrolls: the sheet follows the finger only from its top. */
  scrollY: SharedValue<number>;
  onSwipe: () => void;
  /** The sheet has left the screen. */
  onGone: () => void;
};

/** Moves a sheet in, out, and under the finger. */
export function useSheetMotion({isOpen, canSwipe, closingSpeed, scrollY, onSwipe, onGone}: Motion) {
  const window = useScreenSize().height;
  const height = useSharedValue(0);
  /** How far the sheet stands below its open place. */
  const offset = useSharedValue(window);
  const pullStart = useSharedValue(0);
  const isLeaving = useRef(false);
  /** A finger that still pulls must not stop a sheet that leaves. */
  const followsFinger = useSharedValue(true);
  /** The height that it has, or is on its way to. */
  const wanted = useRef<number>(undefined);
  const [isMeasured, setMeasured] = useState(false);
  const [departures, setDepartures] = useState(0);

  const departed = () => setDepartures(count => count + 1);
  const leave = (velocity = 0) => {
    isLeaving.current = true;
    followsFinger.set(false);
    const distance = height.get() - offset.get();
    const duration = velocity > 0 ? (distance / velocity) * 1500 : LEAVE.duration;
    offset.set(
      withTiming(
        height.get(),
        {...LEAVE, duration: Math.min(LEAVE.duration, Math.max(120, duration))},
        finished => finished && runOnJS(departed)(),
      ),
    );
  };
  const rise = () => {
    isLeaving.current = false;
    followsFinger.set(true);
    offset.set(withSpring(0, RISE));
  };

  const settle = useEffectEvent(() => {
    if (isOpen && isMeasured) {
      rise();
    } else if (!isOpen && !isMeasured) {
      onGone();
    } else if (!isOpen && !isLeaving.current) {
      leave();
    }
  });
  useEffect(() => settle(), [isOpen, isMeasured]);

  const end = useEffectEvent(() => (isOpen ? rise() : onGone()));
  useEffect(() => {
    if (departures > 0) {
      // Opened again just as it had left, it comes back.
      end();
    }
  }, [departures]);

  const resize = (next: number) => {
    const before = wanted.current;
    // A phone rounds a part's height by where it stands, so each step of a resize would ask for another.
    if (before !== undefined && Math.abs(next - before) < 1) {
      return;
    }
    wanted.current = next;
    // Not `isMeasured`: a browser may call the handler of an earlier drawing. Placing the sheet again
    // would stop its rise, and leave it unseen over a screen that it blocks.
    if (before === undefined) {
      height.set(next);
      offset.set(next);
      setMeasured(true);
    } else {
      height.set(withTiming(next, RESIZE));
    }
  };

  const swiped = (velocity: number) => {
    leave(velocity);
    onSwipe();
  };
  const pull = (startsInContent: boolean) =>
    Gesture.Pan()
      .enabled(isOpen)
      .activeOffsetY([-10, 10])
      .failOffsetX([-16, 16])
      .onStart(() => {
        pullStart.set(-offset.get());
      })
      .onUpdate(({translationY}) => {
        if (!followsFinger.get()) {
          return;
        }
        if (startsInContent && offset.get() <= AT_REST && (scrollY.get() > 0 || translationY < 0)) {
          pullStart.set(translationY);
          return;
        }
        const pulled = Math.max(0, translationY - pullStart.get());
        offset.set(canSwipe ? pulled : (pulled * GIVE) / (pulled + GIVE * 3));
      })
      .onEnd(({velocityY}) => {
        if (!followsFinger.get()) {
          return;
        }
        const closes =
          closingSpeed === undefined
            ? offset.get() + velocityY * FLICK > height.get() / 2
            : // A flick that only scrolled the content has not moved the sheet.
              velocityY > closingSpeed && offset.get() > AT_REST;
        if (canSwipe && closes) {
          runOnJS(swiped)(velocityY);
        } else {
          offset.set(withSpring(0, {...RISE, velocity: velocityY}));
        }
      });

  const sheetStyle = useAnimatedStyle(() => ({
    height: height.get() || undefined,
    transform: [{translateY: offset.get()}],
  }));
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: height.get() > 0 ? interpolate(offset.get(), [0, height.get()], [1, 0], 'clamp') : 0,
  }));
  return {resize, pull, offset, sheetStyle, backdropStyle};
}
