import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {CARD_WIDTH, GRID} from './MarketplaceProductRow';

const CATEGORY = (SCREEN_WIDTH - wp(48)) / 4;
const BRAND = (SCREEN_WIDTH - wp(72)) / 5;

const upTo = (length: number) => Array.from({length}, (_, index) => index);

export function MarketplaceProductsGridSkeleton({count = 8}) {
  const text = useText();
  return (
    <View accessibilityRole="progressbar" aria-label={text('loading')} style={styles.grid}>
      {upTo(count).map(index => (
        <View key={index} style={styles.card}>
          <Bone width="100%" height={wp(163.5)} radius={wp(12)} />
          <Bone width="70%" height={wp(14)} />
          <Bone width="45%" height={wp(14)} />
        </View>
      ))}
    </View>
  );
}

/** The first load. The header with its search bar stays above it. */
export const MarketplaceSkeleton = () => (
  <View style={styles.page}>
    <View style={styles.line}>
      {upTo(8).map(index => (
        <View key={index} style={styles.category}>
          <Bone width={CATEGORY} height={CATEGORY} radius={wp(24)} />
          <Bone width="70%" height={wp(10)} />
        </View>
      ))}
    </View>
    <View style={styles.line}>
      <Bone width="100%" height={wp(160)} radius={wp(16)} />
    </View>
    <View style={styles.line}>
      <Bone width={wp(120)} height={wp(20)} />
      <Bone width={wp(60)} height={wp(20)} />
    </View>
    <View style={styles.line}>
      {upTo(5).map(index => (
        <Bone key={index} width={BRAND} height={BRAND} radius={wp(16)} />
      ))}
    </View>
    <MarketplaceProductsGridSkeleton count={4} />
  </View>
);

const wrapping = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  rowGap: wp(12),
  paddingHorizontal: GRID.side,
} as const;

const styles = StyleSheet.create({
  page: {flex: 1, gap: wp(16), paddingTop: wp(12), overflow: 'hidden'},
  line: wrapping,
  category: {alignItems: 'center', gap: wp(6)},
  grid: {...wrapping, minHeight: wp(200), backgroundColor: WHITE},
  card: {gap: wp(8), width: CARD_WIDTH},
});
