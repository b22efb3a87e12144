import {StyleSheet, View} from 'react-native';

import {MapMarker} from '@/device/map';
import type {Point} from '@/records/common';

/** Where the customer stands. */
export const PhoneMark = ({point}: {point: Point}) => (
  <MapMarker point={point}>
    <View style={styles.dot} />
  </MapMarker>
);

const styles = StyleSheet.create({
  dot: {
    width: 18,
    height: 18,
    borderWidth: 3,
    borderColor: '#FFFFFF',
    borderRadius: 9,
    backgroundColor: '#4C67FF',
    boxShadow: '0 0 0 6px rgba(76, 103, 255, 0.2)',
  },
});
