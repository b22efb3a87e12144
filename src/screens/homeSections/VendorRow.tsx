import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import type {RowKind, RowOf} from '@/records/homeRows';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {RestaurantItemCard} from '@/shop/vendorCard/RestaurantItemCard';
import {wp} from '@/utils/sizing';

import {RowFrame} from './RowFrame';
import {useShowAll} from './useShowAll';

const CARD_WIDTH = wp(148);

export function VendorRow({row}: {row: RowOf<RowKind.VENDORS>}) {
  const showAll = useShowAll(row, 'Landing');
  const favouriteAction = useVendorFavourite(row.id);
  const title = row.title ?? row.Header ?? '';
  if (row.items.length === 0) {
    return null;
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
