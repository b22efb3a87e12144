import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useCycle} from '@/screens/flights/pieces/useCycle';
import {hp, wp} from '@/utils/sizing';

import {Sky} from './Sky';

const DOT_MS = 500;
const LOOK_ROUND_MS = 2400;

/** A magnifying glass that looks around. */
function Search({paused}: {paused: boolean}) {
  const cycle = useCycle(LOOK_ROUND_MS, paused);
  const style = useAnimatedStyle(() => {
    const angle = cycle.get() * 2 * Math.PI;
    return {
      transform: [{translateX: Math.cos(angle) * 24}, {translateY: Math.sin(angle) * 12}],
    };
  });
  return (
    <View aria-hidden style={styles.search}>
      <Animated.View style={style}>
        <Icon name="search-line" size={wp(56)} color={colors.white} />
      </Animated.View>
    </View>
  );
}

/** Fills the screen until the first flights are there. */
export function FlightSearchLoading({paused = false}: {paused?: boolean}) {
  const text = useText();
  const [dots, setDots] = useState(0);
  useEffect(() => {
    const timer = paused ? undefined : setInterval(() => setDots(count => (count + 1) % 4), DOT_MS);
    return () => clearInterval(timer);
  }, [paused]);
  const title = text('flights_finding_flights', 'Finding Your Flight');
  return (
    <View accessible accessibilityLabel={title} aria-busy style={styles.fill}>
      <FocusedStatusBar barStyle="light-content" />
      <Sky paused={paused} />
      <Search paused={paused} />
      <View style={styles.words}>
        <CustomText type="H3" textAlign="center" color={colors.white}>
          {title}
        </CustomText>
        <CustomText type="P1" textAlign="center" color="rgba(255, 255, 255, 0.8)">
          {text('flights_searching_best_deals', 'Searching best deals') + '.'.repeat(dots)}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1, backgroundColor: colors.primary},
  search: {
    position: 'absolute',
    bottom: hp(120),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(180),
    height: hp(140),
  },
  words: {
    position: 'absolute',
    bottom: hp(80),
    start: wp(16),
    end: wp(16),
    gap: hp(4),
  },
});
