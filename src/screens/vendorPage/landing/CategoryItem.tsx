import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {CategoryGroup} from '@/records/vendorLanding';
import {ShowTypeFour} from '@/screens/platform/shared/categories/ShowTypeFour';
import {wp} from '@/utils/sizing';

import {type CategoryTile, ShowTypeThree, ShowTypeTwo} from './categoryTiles';

type Tile = ComponentType<{RowItem: CategoryTile; onPress: (tile: CategoryTile) => void}>;

const TILES: Record<CategoryGroup['show_type'], Tile> = {
  2: ShowTypeTwo,
  3: ShowTypeThree,
  4: ShowTypeFour,
};
const USUAL_ROWS = 2;
const SEE_ALL: CategoryTile = {id: 0, name_english: '', isMoreItem: true};

type Props = {RowItem: CategoryGroup; showAll: boolean; onPress: (tile: CategoryTile) => void};

/** One group of categories. Shortened, it gives its last place to "See All". */
export function CategoryItem({RowItem: group, showAll, onPress}: Props) {
  const {name_english, categories, show_type: columns, maxRows} = group;
  const places = columns * (maxRows || USUAL_ROWS);
  const tiles =
    showAll || categories.length <= places
      ? categories
      : [...categories.slice(0, places - 1), SEE_ALL];
  const ShowType = TILES[columns];
  return (
    <View style={styles.group}>
      {name_english ? (
        <CustomText type="H3" accessibilityRole="header" style={styles.title}>
          {name_english}
        </CustomText>
      ) : null}
      <View style={styles.tiles}>
        {tiles.map((tile, index) => (
          <View key={index} style={[styles.cell, {width: `${100 / columns}%`}]}>
            <ShowType RowItem={tile} onPress={onPress} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: {paddingVertical: wp(12)},
  title: {paddingHorizontal: wp(16), paddingBottom: wp(8)},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: wp(12)},
  cell: {flexDirection: 'row', padding: wp(4)},
});
