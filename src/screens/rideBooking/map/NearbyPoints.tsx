import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {MapMarker} from '@/device/map';
import type {PickupPoint} from '@/records/ride';

import {pointsOf} from './spotRules';

/** Where a car can stop best. */
export const NearbyPoints = ({points}: {points: PickupPoint[] | null}) =>
  pointsOf(points).map(({id, ...point}, index) => (
    <MapMarker key={id ?? index} point={point}>
      <View style={styles.ring}>
        <View style={styles.dot} />
      </View>
    </MapMarker>
  ));

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.primary,
    backgroundColor: colors.white,
  },
  dot: {width: 12, height: 12, borderRadius: 6, backgroundColor: colors.primary},
});
