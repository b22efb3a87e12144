import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors} from '@/constants/palette';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

/** Stands for one section of product tiles; on a `main_page` for the tiles alone. */
export const TopSaversSkeleton = ({main_page = false}) => (
  <View style={styles.section}>
    {!main_page && <Bone width={wp(90)} height={hp(35)} radius={6} />}
    <View style={styles.row}>
      {[1, 2, 3].map(tile => (
        <Bone key={tile} width={SCREEN_WIDTH / 3 - wp(16)} height={hp(144)} radius={6} />
      ))}
    </View>
    {!main_page && (
      <View style={styles.row}>
        {[1, 2].map(pill => (
          <Bone key={pill} width={SCREEN_WIDTH / 2 - wp(20)} height={hp(35)} radius={8} />
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: hp(16),
    width: SCREEN_WIDTH,
    paddingHorizontal: wp(14),
    paddingVertical: hp(16),
    backgroundColor: colors.white,
  },
  row: {flexDirection: 'row', justifyContent: 'space-between'},
});
