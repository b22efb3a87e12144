import {StyleSheet, View} from 'react-native';

import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import {type PlatformTileItem, RowKind} from '@/records/homeRows';
import {getLandingItemByType} from '@/store/home/homeSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {PlatformCell} from './PlatformCell';
import {cellKey, GRID_CELL_SIZE} from './PlatformLayoutV2';
import {useShownTiles} from './useShownTiles';

type Props = {isOpen: boolean; onClose: () => void};

/** Equal for two tiles that open the same, whatever their names. 0 and '' mean none. */
const openedBy = (tile: PlatformTileItem) =>
  [
    tile.service_type,
    tile.vendor_id,
    tile.platform_id,
    tile.filter_id,
    tile.navigateTo,
    tile.story_id,
    tile.program_id,
    tile.number,
  ]
    .map(one => one || 0)
    .join();

/** Every vertical and service. A link may ask for it before the landing has come: then it waits. */
export default function AllPlatformsSheet({isOpen, onClose}: Props) {
  const text = useText();
  const apps = useAppSelector(state => getLandingItemByType(state, RowKind.APPS));
  const grid = useAppSelector(state => getLandingItemByType(state, RowKind.PLATFORM_GRID));
  const known = apps?.items ?? [];
  // Beside the apps, the grid's tiles are wanted only when its own "More" hides some of them.
  const others = !apps || grid?.showMoreEnabled ? (grid?.items ?? []) : [];
  const tiles = useShownTiles([
    ...known,
    ...others.filter(tile => !known.some(one => openedBy(one) === openedBy(tile))),
  ]);
  const title = text('home_all_services', 'All services');
  return (
    <Sheet isOpen={isOpen && tiles.length > 0} onClose={onClose} title={title}>
      <View style={styles.grid}>
        {tiles.map((tile, index) => (
          <View key={cellKey(tile, index)} style={styles.place}>
            <PlatformCell item={tile} size={GRID_CELL_SIZE - wp(6)} isGrid />
          </View>
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: wp(12), padding: wp(10)},
  place: {width: '25%', alignItems: 'center'},
});
