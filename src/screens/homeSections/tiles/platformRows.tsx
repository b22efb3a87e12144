/*
 * Lays out platform tiles in two ways: a wrapping grid of at most eight, and a card with a
 * horizontal list that has no such limit. Both first pass the row's items through `useShownTiles`,
 * then key and size each tile by its position in the result. Hiding one tile can therefore change
 * the size of others.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {SectionCard} from '@/components/SectionCard';
import type {PlatformTileItem, RowKind, RowOf} from '@/records/homeRows';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {LARGE_BASIS, PlatformLayout, SMALL_BASIS, TILE_SIZE} from './PlatformLayout';
import {useShownTiles} from './useShownTiles';

/**
 * Two full lines of four. Only the tile at index 7 can turn into the "more" tile, so a grid with
 * fewer shown tiles has none, even with `showMoreEnabled`.
 */
const MOST_IN_GRID = 8;
const GRID_INSET = wp(16);
const GRID_GAP = wp(10);

/**
 * The index keeps keys distinct when tiles share an id or have none: a third tile without an id
 * gets `platform-item-2`.
 */
const tileKey = ({id}: PlatformTileItem, index: number) => `${id ?? 'platform-item'}-${index}`;

/** Six tiles fill two lines when the first two are large. */
const basisOf = (index: number, count: number) =>
  count === 6 && index < 2 ? LARGE_BASIS : SMALL_BASIS;

export function PlatformView({row}: {row: RowOf<RowKind.PLATFORM_GRID>}) {
  // Filtered before the cut, so that hidden tiles take up no places: of ten items with two hidden,
  // the other eight all appear.
  const tiles = useShownTiles(row.items).slice(0, MOST_IN_GRID);
  return (
    <View style={styles.grid}>
      {tiles.map((tile, index) => {
        // The count is taken after filtering and cutting: with six tiles, indexes 0 and 1 are
        // large and 2 to 5 small.
        const basis = basisOf(index, tiles.length);
        return (
          <PlatformLayout
            key={tileKey(tile, index)}
            item={tile}
            flexBasis={basis}
            isMore={row.showMoreEnabled && index === MOST_IN_GRID - 1}
            style={basis === SMALL_BASIS && styles.quarter}
          />
        );
      })}
    </View>
  );
}

export const HorizontalPlatform = memo(function HorizontalPlatform({
  row,
}: {
  row: RowOf<RowKind.APPS>;
}) {
  const tiles = useShownTiles(row.items);
  return (
    <SectionCard
      fullFlow
      noVerticalMargin
      title={row.title}
      titleAlign="left"
      titleStyle={styles.title}>
      <List
        horizontal
        data={tiles}
        keyExtractor={tileKey}
        estimatedItemSize={TILE_SIZE}
        gap={wp(12)}
        contentContainerStyle={styles.list}
        renderItem={({item, index}) => {
          const basis = basisOf(index, tiles.length);
          return (
            <View style={[styles.holder, {width: Math.max(basis, TILE_SIZE)}]}>
              <PlatformLayout item={item} flexBasis={basis} isHorizontal />
            </View>
          );
        }}
      />
    </SectionCard>
  );
});

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GRID_GAP,
    overflow: 'hidden',
    // Room for the badges of the first line.
    paddingTop: 3,
    paddingHorizontal: GRID_INSET,
  },
  // The tiles of a last line that is not full keep their columns.
  quarter: {maxWidth: (SCREEN_WIDTH - 2 * GRID_INSET - 3 * GRID_GAP) / 4},
  title: {fontSize: wp(12)},
  list: {paddingTop: 4, paddingHorizontal: wp(16)},
  holder: {flexDirection: 'row'},
});
