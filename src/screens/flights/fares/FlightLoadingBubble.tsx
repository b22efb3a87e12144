import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {useCycle} from '@/screens/flights/pieces/useCycle';
import {hp, normalize, wp} from '@/utils/sizing';

type Bubble = {
  titleKey: string;
  titleFallback: string;
  messageKeys: string[];
  messageFallbacks: string[];
  /** What travels along the line. */
  icon: string;
};

const DEFAULT: Bubble = {
  titleKey: 'flights_one_moment',
  titleFallback: 'One moment',
  messageKeys: ['flights_asking_airline', 'flights_almost_there'],
  messageFallbacks: ['Asking the airline', 'Almost there'],
  icon: 'flight',
};

const BUBBLES: Partial<Record<string, Bubble>> = {
  default: DEFAULT,
  fare: {
    titleKey: 'flights_checking_fare',
    titleFallback: 'Checking your fare',
    messageKeys: ['flights_asking_airline', 'flights_checking_seats', 'flights_almost_there'],
    messageFallbacks: ['Asking the airline', 'Looking for free seats', 'Almost there'],
    icon: 'flight',
  },
  extras: {
    titleKey: 'flights_checking_extras',
    titleFallback: 'Adding up your trip',
    messageKeys: ['flights_asking_airline', 'flights_checking_price', 'flights_almost_there'],
    messageFallbacks: ['Asking the airline', 'Checking the price', 'Almost there'],
    icon: 'luggage',
  },
};

const NEXT_MESSAGE_MS = 2500;
const FADE = {duration: 400, easing: Easing.out(Easing.quad)};
const TRACK = wp(160);
const MARK = wp(32);

function Journey({icon}: {icon: string}) {
  const cycle = useCycle(1800);
  const side = isRTL() ? -1 : 1;
  const style = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.sin(cycle.get() * Math.PI) * 3),
    transform: [
      {translateX: cycle.get() * (TRACK - MARK) * side},
      {rotate: icon === 'flight' ? `${90 * side}deg` : '0deg'},
    ],
  }));
  return (
    <View aria-hidden style={styles.track}>
      <View style={styles.line} />
      <Animated.View style={[styles.mark, style]}>
        <Icon name={icon} size={MARK} color={colors.primary} />
      </Animated.View>
    </View>
  );
}

type Props = {
  type?: string;
  /** Covers what its parent shows; otherwise it takes a place among it. */
  overlay?: boolean;
};

/** Tells what is being done while a flight is checked. */
export function FlightLoadingBubble({type = 'default', overlay = true}: Props) {
  const text = useText();
  const {titleKey, titleFallback, messageKeys, messageFallbacks, icon} = BUBBLES[type] ?? DEFAULT;
  const messages = messageKeys.map((key, index) => text(key, messageFallbacks[index]));
  const count = messages.length;
  const [index, setIndex] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setIndex(last => (last + 1) % count), NEXT_MESSAGE_MS);
    return () => clearInterval(timer);
  }, [count]);

  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(0);
    opacity.set(withTiming(1, FADE));
  }, [opacity, index]);
  const scale = useSharedValue(overlay ? 0.92 : 1);
  useEffect(() => {
    scale.set(withSpring(1));
  }, [scale]);
  const words = useAnimatedStyle(() => ({opacity: opacity.get()}));
  const spring = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));

  const title = text(titleKey, titleFallback);
  return (
    <View
      accessible
      aria-busy
      accessibilityLabel={title}
      style={overlay ? [StyleSheet.absoluteFill, styles.overlay] : styles.plain}>
      <Animated.View style={[styles.bubble, overlay && shadows.floating, spring]}>
        <Journey icon={icon} />
        <CustomText type="H4" textAlign="center" color={colors.TextSelected}>
          {title}
        </CustomText>
        <Animated.View style={words}>
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {messages[index] ?? messages[0]}
          </CustomText>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  plain: {alignItems: 'center'},
  bubble: {
    alignItems: 'center',
    gap: hp(6),
    minWidth: wp(240),
    maxWidth: '90%',
    padding: wp(24),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  track: {justifyContent: 'center', width: TRACK, height: MARK, marginBottom: hp(8)},
  line: {
    position: 'absolute',
    start: 0,
    end: 0,
    borderTopWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.border,
  },
  mark: {width: MARK, height: MARK, backgroundColor: colors.white},
});
