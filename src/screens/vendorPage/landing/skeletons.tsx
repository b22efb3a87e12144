import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Bone} from '@/components/Bone';
import {WHITE} from '@/constants/palette';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

const bones = (count: number, width: number, height: number, radius = 16) =>
  Array.from({length: count}, (_, index) => (
    <Bone key={index} width={width} height={height} radius={radius} />
  ));

export const VendorLandingSkeleton = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View aria-busy testID="landing placeholder" style={[styles.page, style]}>
    <Bone width="30%" height={20} />
    <View style={styles.pills}>{bones(3, 100, 40, 20)}</View>
    <View style={[styles.grid, styles.tiles]}>{bones(8, SCREEN_WIDTH * 0.45, 120)}</View>
  </View>
);

export const GroceryCategorySkeleton = () => (
  <View aria-busy style={styles.categories}>
    <Bone width={wp(90)} height={35} />
    <View style={styles.grid}>{bones(20, SCREEN_WIDTH / 4 - 16, wp(95))}</View>
  </View>
);

export const TopProductsSkeleton = ({tile}: {tile: number}) => (
  <View aria-busy style={styles.rail}>
    {bones(4, tile, tile + wp(56))}
  </View>
);

const styles = StyleSheet.create({
  page: {
    paddingVertical: 20,
    paddingHorizontal: SCREEN_WIDTH * 0.035,
    borderRadius: wp(24),
    backgroundColor: WHITE,
  },
  pills: {flexDirection: 'row', gap: 10, marginTop: 30},
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8},
  tiles: {rowGap: 20, marginTop: 20},
  categories: {gap: 12, padding: 16},
  rail: {flexDirection: 'row', gap: wp(8), paddingHorizontal: wp(16), overflow: 'hidden'},
});
