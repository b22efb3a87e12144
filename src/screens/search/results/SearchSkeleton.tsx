import {type DimensionValue, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {SCREEN_WIDTH} from '@/utils/sizing';

const bone = (width: DimensionValue, height: number, radius = 10) => (
  <Bone width={width} height={height} radius={radius} />
);

/** Stands in for vendors with their products while a search runs. */
export function SearchSkeleton() {
  const text = useText();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={text('search_running', 'Searching')}
      style={styles.page}>
      {[1, 2, 3].map(vendor => (
        <View key={vendor} style={styles.vendor}>
          <View style={styles.row}>
            {bone(55, 55, 12)}
            <View style={styles.lines}>
              {bone(SCREEN_WIDTH * 0.45, 18)}
              {bone(SCREEN_WIDTH * 0.55, 14)}
            </View>
          </View>
          <View style={styles.row}>
            {[1, 2, 3, 4].map(product => (
              <View key={product} style={styles.product}>
                {bone('100%', SCREEN_WIDTH * 0.26, 18)}
                <View style={styles.lines}>
                  {bone('80%', 16)}
                  {bone('55%', 14)}
                </View>
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: 40,
    paddingTop: 15,
    paddingHorizontal: 12,
    paddingBottom: 16,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  vendor: {gap: 10},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  lines: {gap: 8},
  product: {gap: 10, width: SCREEN_WIDTH * 0.3},
});
