import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {haptic} from '@/device/haptics';
import {type PlatformTileItem, RowKind, type RowOf, type ServiceRowKind} from '@/records/homeRows';
import {RowFrame} from '@/screens/homeSections/RowFrame';
import useMovaroServices from '@/shop/useMovaroServices';
import {wp} from '@/utils/sizing';

import {Services} from './Services';
import {useShownTiles} from './useShownTiles';

export function ServiceRow({row}: {row: RowOf<ServiceRowKind>}) {
  const {handleAllTypeNavigation} = useMovaroServices();
  const tiles = useShownTiles(row.items);
  const [first] = tiles;
  if (!first) {
    return null;
  }

  function open(item: PlatformTileItem) {
    haptic('impactMedium');
    handleAllTypeNavigation(item);
  }
  const draw = (item: PlatformTileItem, index: number) => (
    <Services
      key={index}
      item={item}
      hSize={item.hSize}
      vSize={item.vSize}
      type={row.type}
      disabled={item.service_status === 0}
      onPress={open}
    />
  );
  // In a row of several sizes some have none, and would touch the next.
  const haveOwnMargin = tiles
    .slice(0, -1)
    .every(({hSize, vSize}) => hSize === 'medium' || vSize === 'small');

  return (
    <RowFrame title={row.title ?? row.Header}>
      {row.type === RowKind.SERVICE_GRID || tiles.length === 1 ? (
        <View style={styles.grid}>{tiles.map(draw)}</View>
      ) : (
        <List
          horizontal
          data={tiles}
          keyExtractor={(_, index) => String(index)}
          estimatedItemSize={wp(first.hSize === 'small' ? 106 : 262)}
          gap={haveOwnMargin ? 0 : 10}
          contentContainerStyle={styles.list}
          renderItem={({item, index}) => draw(item, index)}
        />
      )}
    </RowFrame>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(12), paddingStart: wp(16)},
  list: {paddingHorizontal: wp(16)},
});
