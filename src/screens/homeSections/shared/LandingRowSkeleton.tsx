import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {wp} from '@/utils/sizing';

/** Stands where a row of home will be. */
export function LandingRowSkeleton() {
  return (
    <View style={styles.row}>
      <Bone width={wp(130)} height={wp(20)} radius={wp(12)} />
      <View style={styles.cards}>
        {[0, 1, 2].map(card => (
          <Bone key={card} width={wp(96)} height={wp(120)} radius={wp(12)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {gap: wp(12), paddingHorizontal: wp(16), paddingVertical: wp(12)},
  cards: {flexDirection: 'row', gap: wp(12)},
});
