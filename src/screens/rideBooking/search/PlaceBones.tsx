import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {hp, wp} from '@/utils/sizing';

/** Where rows of places will stand. */
export const PlaceBones = () =>
  [0, 1, 2].map(place => (
    <View key={place} style={styles.row}>
      <Bone width={wp(40)} height={wp(40)} />
      <Bone width="70%" height={hp(12)} />
    </View>
  ));

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: hp(10)},
});
