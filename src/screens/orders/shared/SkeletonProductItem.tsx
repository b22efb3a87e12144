import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

/** Where rows of a picture and two lines will stand. */
export const SkeletonProductItem = () => (
  <View style={styles.rows}>
    {Array.from({length: 7}, (_, index) => (
      <View key={index} style={styles.row}>
        <View style={styles.square}>
          <Bone width="100%" height={wp(58)} radius={0} />
        </View>
        <View style={styles.lines}>
          <Bone width={wp(90)} height={wp(12)} />
          <Bone width="100%" height={wp(12)} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: {gap: wp(20), paddingVertical: wp(8)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  square: {
    width: '15%',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.border,
    overflow: 'hidden',
  },
  lines: {flex: 1, gap: wp(10)},
});
