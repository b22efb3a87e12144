import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import {
  Easing,
  runOnJS,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {useAppSelector} from '@/store/hooks';
import {hasPrimeVendors, selectPrimeVendorsList} from '@/store/prime/primeSelectors';

import {delay, durations, stages, translateY} from './timing';

type Welcome = {
  isWelcomeAnimationCompleted: boolean;
  /** The long welcome has been shown on this phone. */
  userHasSeen?: boolean;
  /** From 0 to 1: the rise of the title, and the fading in of the background. */
  rise?: SharedValue<number>;
  background?: SharedValue<number>;
};

const PrimeContext = createContext<Welcome>({isWelcomeAnimationCompleted: false});
export const usePrimeContext = () => useContext(PrimeContext);

/** The welcome of one visit. It ends whether or not the first page brings anything. */
function Timeline({wasSeen, children}: {wasSeen: boolean; children: ReactNode}) {
  const [isWelcomeAnimationCompleted, setCompleted] = useState(false);
  const userHasSeen = wasSeen || isWelcomeAnimationCompleted;
  const rise = useSharedValue(0);
  const background = useSharedValue(0);
  // Vendors count too: without header sections the title would stay down, over the first card.
  const hasContent = useAppSelector(
    state => hasPrimeVendors(state) || selectPrimeVendorsList(state).length > 0,
  );

  function onWelcomeAnimationCompleted() {
    setCompleted(true);
    if (!userHasSeen) {
      storage.setItem(STORAGE_KEYS.primeWelcomeSeen, 'true').catch(() => {});
    }
  }

  const play = useEffectEvent((goal: number) => {
    const rising = {duration: durations.PRIME_TEXT, easing: Easing.inOut(Easing.ease)};
    const fading = {duration: durations.WELCOME, easing: Easing.out(Easing.cubic)};
    const risen = withTiming(goal, rising, finished => {
      if (finished) {
        runOnJS(onWelcomeAnimationCompleted)();
      }
    });
    rise.set(withDelay(userHasSeen ? 0 : stages[1], risen));
    background.set(withDelay(delay.WELCOME, withTiming(goal, fading)));
  });
  useEffect(() => play(hasContent ? 1 : 0), [hasContent]);

  return (
    <PrimeContext value={{isWelcomeAnimationCompleted, userHasSeen, rise, background}}>
      {children}
    </PrimeContext>
  );
}

/** Nothing starts before the storage has answered: a clock that has begun long cannot turn short. */
export function PrimeAnimationProvider({children}: {children: ReactNode}) {
  const [wasSeen, setWasSeen] = useState<boolean>();
  useEffect(() => {
    storage.getItem(STORAGE_KEYS.primeWelcomeSeen).then(
      stored => setWasSeen(stored === 'true'),
      () => setWasSeen(false),
    );
  }, []);
  return wasSeen !== undefined && <Timeline wasSeen={wasSeen}>{children}</Timeline>;
}

export function withPrimeAnimation(Screen: ComponentType) {
  const Wrapped = () => (
    <PrimeAnimationProvider>
      <Screen />
    </PrimeAnimationProvider>
  );
  Wrapped.displayName = `withPrimeAnimation(${Screen.displayName || Screen.name || 'Component'})`;
  return Wrapped;
}

export function useAnimation() {
  const {rise, background} = usePrimeContext();
  const bgStyles = useAnimatedStyle(() => ({opacity: background?.get() ?? 1}));
  const primeTextStyle = useAnimatedStyle(() => ({
    zIndex: 10,
    transform: [{translateY: translateY.PRIME_TEXT * (1 - (rise?.get() ?? 1))}],
  }));
  return {bgStyles, primeTextStyle};
}
