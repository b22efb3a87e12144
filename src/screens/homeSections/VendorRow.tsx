import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {useGo} from '@/hooks/useGo';
import type {RowKind, RowOf} from '@/records/homeRows';
import {useVendorFavourite} from '@/screens/platform/shared/useVendorFavourite';
import {RestaurantItemCard} from '@/screens/platform/shared/vendorCard/RestaurantItemCard';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

import {RowFrame} from './RowFrame';

const CARD_WIDTH = wp(148);

export function VendorRow({row}: {row: RowOf<RowKind.VENDORS>}) {
  const go = useGo();
  const favouriteAction = useVendorFavourite(row.id);
  const title = row.title ?? row.Header ?? '';
  if (row.items.length === 0) {
    return null;
  }

  function showAll() {
    AnalyticService.recordEvent('Show All', null, {screenName: 'Landing', Name: title});
    go('Common', 'AllVendors', {vendors: row});
  }

  return (
    <RowFrame title={title} onSeeAll={row.pagingEnabled ? showAll : undefined}>
      <List
        horizontal
        data={row.items}
        keyExtractor={vendor => String(vendor.id)}
        estimatedItemSize={CARD_WIDTH}
        gap={wp(12)}
        contentContainerStyle={styles.list}
        renderItem={({item, index}) => (
          <RestaurantItemCard
            v2
            isHalf
            isHorizontal
            item={item}
            index={index}
            screenName="Landing"
            favouriteAction={favouriteAction}
            style={styles.card}
          />
        )}
      />
    </RowFrame>
  );
}

const styles = StyleSheet.create({list: {paddingHorizontal: wp(16)}, card: {width: CARD_WIDTH}});
