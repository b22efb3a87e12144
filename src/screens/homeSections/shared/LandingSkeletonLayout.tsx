import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

const TILE_WIDTH = (SCREEN_WIDTH - 2 * 16) / 4 - 2 * 8;

const bones = (count: number, size: Parameters<typeof Bone>[0]) =>
  Array.from({length: count}, (_, index) => <Bone key={index} {...size} />);

const WideCards = () => (
  <View style={styles.wideCards}>
    {bones(2, {width: wp(286), height: wp(142), radius: wp(12)})}
  </View>
);

/** A whole page in the shape of a landing, while its data load. */
export function LandingSkeletonLayout() {
  const text = useText();
  return (
    <View aria-busy aria-label={text('loading', 'Loading')} style={styles.page}>
      <Bone width={SCREEN_WIDTH} height={hp(200)} radius={0} />
      <View style={[styles.card, styles.search]}>
        <Bone width={SCREEN_WIDTH - wp(32)} height={wp(40)} radius={50} />
        {[0, 1].map(row => (
          <View key={row} style={styles.tiles}>
            {bones(4, {width: TILE_WIDTH, height: 80, radius: 16})}
          </View>
        ))}
      </View>
      <View style={[styles.card, styles.banners]}>
        <WideCards />
      </View>
      <View style={[styles.card, styles.vendors]}>
        <Bone width={SCREEN_WIDTH - 32} height={80} radius={16} />
        <Bone width={wp(130)} height={45} radius={wp(10)} />
        <WideCards />
        {bones(3, {width: '93%', height: wp(158), radius: wp(12)})}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {overflow: 'hidden', backgroundColor: '#E1E9EE'},
  card: {overflow: 'hidden', borderRadius: 24, backgroundColor: WHITE},
  search: {alignItems: 'center', gap: 16, paddingVertical: wp(16)},
  tiles: {flexDirection: 'row', gap: 16},
  banners: {marginTop: wp(12), paddingVertical: wp(12), paddingStart: wp(16)},
  vendors: {gap: 16, marginTop: wp(12), paddingVertical: 10 + wp(8), paddingStart: 16},
  wideCards: {flexDirection: 'row', gap: 16},
});
