import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import LocationPurplePin from '@/components/icons/LocationPurplePin';
import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

import {useCustomAnimatedStyle} from './useCustomAnimatedStyle';

const DURATION = 3000;
const DELAYS = [0, DURATION / 3, (2 * DURATION) / 3];

/** Lies over the map while a driver is being looked for. */
export const FindingRideOverlay = memo(function FindingRideOverlay({
  hideWave = false,
}: {
  hideWave?: boolean;
}) {
  return (
    <View style={styles.veil}>
      {!hideWave && (
        <>
          {DELAYS.map(delay => (
            <Ring key={delay} delay={delay} />
          ))}
          <View style={styles.pin}>
            <LocationPurplePin width={wp(40)} height={hp(48)} />
          </View>
        </>
      )}
    </View>
  );
});

function Ring({delay}: {delay: number}) {
  const pulse = useCustomAnimatedStyle({duration: DURATION, delay});
  return <Animated.View style={[styles.ring, pulse]} />;
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
    pointerEvents: 'none',
  },
  pin: {marginTop: -hp(8)},
  ring: {
    position: 'absolute',
    width: 50,
    height: 50,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 25,
  },
});
