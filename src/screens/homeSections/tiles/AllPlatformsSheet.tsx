import {StyleSheet, View} from 'react-native';

import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import {RowKind} from '@/records/homeRows';
import {getLandingItemByType} from '@/store/home/homeSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {PlatformCell} from './PlatformCell';
import {cellKey, GRID_CELL_SIZE} from './PlatformLayoutV2';
import {useShownTiles} from './useShownTiles';

type Props = {isOpen: boolean; onClose: () => void};

/** Every vertical and service. A link may ask for it before the landing has come: then it waits. */
export default function AllPlatformsSheet({isOpen, onClose}: Props) {
  const text = useText();
  const row = useAppSelector(
    state =>
      getLandingItemByType(state, RowKind.APPS) ??
      getLandingItemByType(state, RowKind.PLATFORM_GRID),
  );
  const tiles = useShownTiles(row?.items ?? []);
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
