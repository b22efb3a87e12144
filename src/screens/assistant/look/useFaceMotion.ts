import {useEffect} from 'react';
import {useSharedValue, withSequence, withTiming} from 'react-native-reanimated';

const PLAY_MS = 12_000;
const CLOSED = 0.1;
const GLANCE = {duration: 280};
const TWINKLE = {duration: 500};

/**
 * Blinks, looks about and twinkles. Between its gestures nothing moves: a face that is drawn at every
 * frame would cost the page around it.
 */
export function useFaceMotion(plays: number) {
  const lids = useSharedValue(1);
  /** Where it looks, as shares of its size. */
  const across = useSharedValue(0);
  const down = useSharedValue(0);
  const spark = useSharedValue(1);

  useEffect(() => {
    const blink = () =>
      lids.set(withSequence(withTiming(CLOSED, {duration: 90}), withTiming(1, {duration: 120})));
    const look = (x: number, y: number) => () => {
      across.set(withTiming(x, GLANCE));
      down.set(withTiming(y, GLANCE));
    };
    const twinkle = () => spark.set(withSequence(withTiming(1.3, TWINKLE), withTiming(1, TWINKLE)));
    const gestures: [at: number, gesture: () => void][] = [
      [900, twinkle],
      [2000, blink],
      [2800, look(-0.05, 0)],
      [4400, look(0, 0)],
      [5700, blink],
      [6000, blink],
      [7300, look(0.05, -0.03)],
      [9100, look(0, 0)],
      [9900, twinkle],
      [11_000, blink],
    ];
    let played = 0;
    let timers: ReturnType<typeof setTimeout>[] = [];
    const play = () => {
      if (played < plays) {
        played += 1;
        timers = gestures.map(([at, gesture]) => setTimeout(gesture, at));
        timers.push(setTimeout(play, PLAY_MS));
      }
    };
    play();
    return () => timers.forEach(clearTimeout);
  }, [plays, lids, across, down, spark]);

  return {lids, across, down, spark};
}
