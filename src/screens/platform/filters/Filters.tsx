import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {FilterId, type SectionKind, Slug} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import type {SectionOf} from '@/records/listing';
import {usePlatformListingRedux} from '@/screens/platform/usePlatformListingRedux';
import {useListingValue} from '@/shop/listingTarget';
import {wp} from '@/utils/sizing';

import {FilterItem} from './FilterItem';
import {useFilterTiles} from './useFilterTiles';

/** By a tile's slug: the filter that rules it out. Nobody delivers for free beyond the zone. */
const RULED_OUT_BY: Partial<Record<string, FilterId>> = {
  [Slug.FREE_DELIVERY]: FilterId.OUT_OF_ZONE,
  [Slug.OUT_OF_ZONE]: FilterId.FREE_DELIVERY,
};

/** A row of filter tiles or pills. It steps aside while only other rows' filters are chosen. */
export function Filters({RowItem}: {RowItem: SectionOf<SectionKind.FILTER_TILES>}) {
  const chosen = useListingValue(usePlatformListingRedux().selectedFilterIdsSelector);
  const selectFilter = useFilterTiles(RowItem.Filter_id ?? '');
  if (chosen.length > 0 && !RowItem.items.some(({id}) => chosen.includes(id))) {
    return null;
  }
  return (
    <List
      horizontal
      data={RowItem.items}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) => (
        <FilterItem
          item={item}
          Selected={chosen.includes(item.id)}
          Disabled={chosen.some(id => id === RULED_OUT_BY[item.category_slug ?? ''])}
          onPress={selectFilter}
        />
      )}
      gap={wp(10)}
      style={styles.row}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  row: {backgroundColor: WHITE},
  content: {paddingHorizontal: wp(16), paddingVertical: wp(10)},
});
