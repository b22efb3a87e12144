import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import type {PlatformTileItem, RowKind, RowOf} from '@/records/homeRows';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {PlatformCell} from './PlatformCell';
import {useShownTiles} from './useShownTiles';

const IN_GRID = 4;
export const GRID_CELL_SIZE = (SCREEN_WIDTH - wp(52)) / IN_GRID;
const LIST_CELL_SIZE = wp(56);

export const cellKey = (tile: PlatformTileItem, index: number) => `${tile.item_id}-${index}`;

type Props = {items?: PlatformTileItem[]; isMore?: boolean};

/** The apps grid: four large tiles, and the others in a row below them. */
export function PlatformLayoutV2({items = [], isMore = false}: Props) {
  const tiles = useShownTiles(items);
  const others = tiles.slice(IN_GRID);
  return (
    <View style={styles.apps}>
      <View style={styles.grid}>
        {tiles.slice(0, IN_GRID).map((tile, index) => (
          <PlatformCell key={cellKey(tile, index)} item={tile} size={GRID_CELL_SIZE} isGrid />
        ))}
      </View>
      {others.length > 0 && (
        <List
          horizontal
          data={others}
          keyExtractor={cellKey}
          estimatedItemSize={wp(64)}
          gap={wp(4)}
          contentContainerStyle={styles.list}
          renderItem={({item, index}) => (
            <PlatformCell
              item={item}
              size={LIST_CELL_SIZE}
              isHorizontal
              isMore={isMore && index === others.length - 1}
            />
          )}
        />
      )}
    </View>
  );
}

export function PlatformViewV2({row}: {row: RowOf<RowKind.APPS>}) {
  return <PlatformLayoutV2 items={row.items} isMore={row.showMoreEnabled} />;
}

const styles = StyleSheet.create({
  apps: {overflow: 'hidden'},
  // The room above is for the badges.
  grid: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 4,
    paddingHorizontal: wp(12),
  },
  list: {paddingTop: wp(14), paddingHorizontal: wp(12)},
});
