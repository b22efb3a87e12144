import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

const TILE = 0.225 * SCREEN_WIDTH;

/** Where a listing will stand: tiles, chips, banners and cards. */
export function RestaurantPlatformSkeleton() {
  const text = useText();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text('loading', 'Loading')}>
      <View style={[styles.band, styles.row]}>
        {[1, 2, 3, 4].map(tile => (
          <View key={tile} style={styles.tile}>
            <Bone width={TILE} height={TILE} radius={wp(12)} />
            <Bone width={40} height={20} radius={8} />
          </View>
        ))}
      </View>
      <View style={[styles.band, styles.row]}>
        {[48, 90, 90, 90, 90].map((width, chip) => (
          <Bone key={chip} width={wp(width)} height={48} radius={wp(10)} />
        ))}
      </View>
      <View style={[styles.band, styles.blocks]}>
        <Bone width={wp(90)} height={35} radius={8} />
        <View style={[styles.row, styles.blocks]}>
          <Bone width={wp(286)} height={wp(142)} radius={wp(12)} />
          <Bone width={wp(286)} height={wp(142)} radius={wp(12)} />
        </View>
        {[1, 2, 3].map(card => (
          <Bone key={card} width={0.93 * SCREEN_WIDTH} height={wp(158)} radius={wp(12)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {paddingHorizontal: 16, paddingVertical: 8, backgroundColor: WHITE, overflow: 'hidden'},
  row: {flexDirection: 'row', gap: 10},
  tile: {alignItems: 'center', gap: 8},
  blocks: {gap: 16},
});
