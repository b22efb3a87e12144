import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {Connector} from './RideFlow';
import {TripCard} from './TripCard';

const Title = () => <Bone width={150} height={20} radius={6} />;

const Place = () => (
  <View style={styles.row}>
    <Bone width={40} height={40} radius={12} />
    <View style={styles.lines}>
      <Bone width={110} height={20} radius={6} />
      <Bone width={200} height={16} radius={6} />
    </View>
  </View>
);

const Pair = ({width}: {width: number}) => (
  <View style={[styles.row, styles.apart]}>
    <Bone width={width} height={20} radius={8} />
    <Bone width={60} height={24} radius={8} />
  </View>
);

/** The cards of a trip that is still being fetched. */
export const Placeholder = {
  RideInfo: () => (
    <TripCard>
      <View style={styles.middle}>
        <Bone width={120} height={20} radius={8} />
        <Bone width={200} height={16} radius={8} />
      </View>
    </TripCard>
  ),
  RideFlow: () => (
    <TripCard>
      <Title />
      <View>
        <Place />
        <Connector />
        <Place />
      </View>
    </TripCard>
  ),
  PaymentInfo: () => (
    <TripCard>
      <Title />
      <Pair width={80} />
      <View style={styles.line} />
      <Pair width={120} />
      <Bone width="100%" height={48} />
    </TripCard>
  ),
  CanceledDetails: () => (
    <TripCard>
      <Title />
      <Place />
    </TripCard>
  ),
};

const styles = StyleSheet.create({
  middle: {alignItems: 'center', gap: 4},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  apart: {justifyContent: 'space-between'},
  lines: {flexShrink: 1, gap: 4},
  line: {height: 1, backgroundColor: colors.background},
});
