import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {normalize, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {TileGrid} from './TileGrid';

/** Where the page's option groups will stand. */
export function Skeleton() {
  const {card} = useVerticalTheme().theme;
  return (
    <View testID="options_skeleton" style={styles.tiles}>
      <View style={styles.header}>
        <Bone width={100} height={16} color={card} />
        <Bone width={100} height={30} color={card} />
      </View>
      <TileGrid columns={3}>
        {Array.from({length: 6}, (_, index) => (
          <Bone key={index} width="100%" height={98} radius={16} color={card} />
        ))}
      </TileGrid>
    </View>
  );
}

/** The same for a pop-up, whose options are rows. */
export const ProductOptionsSkeleton = () => (
  <View style={styles.rows}>
    <Bone width={wp(90)} height={35} radius={normalize(6)} />
    {Array.from({length: 4}, (_, index) => (
      <Bone key={index} width="100%" height={wp(80)} radius={6} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: {gap: 12},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  rows: {
    gap: 8,
    width: SCREEN_WIDTH,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.white,
  },
});
