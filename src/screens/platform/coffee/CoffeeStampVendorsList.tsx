import {StyleSheet, View} from 'react-native';

import {RowBoundary} from '@/components/RowBoundary';
import {SectionKind} from '@/constants/listing';
import type {SectionOf, VendorEntry} from '@/records/listing';
import type {Vendor} from '@/records/vendor';
import {CoffeeStampBranchRow} from '@/screens/coffeeStamps/shared/CoffeeStampBranchRow';
import {NoVendors} from '@/screens/platform/shared/vendorList/RestaurantItems';
import {Swimline} from '@/screens/platform/shared/vendorList/Swimline';
import {ListingStories} from '@/screens/reels/shared/Stories';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {useAppDispatch} from '@/store/hooks';
import {isSwimline} from '@/store/listing/sections';
import {markOpened} from '@/store/multiCart/markOpened';
import {setTakeAwayId} from '@/store/vendor/vendorProductlistSlice';
import {wp} from '@/utils/sizing';

type Source = 'list' | 'swimline';

type Props = {
  RowItem: SectionOf<SectionKind.VENDORS>;
  /** Only vendors to collect from are listed. */
  fromTakeAway?: boolean;
  /** `position` counts from 1. */
  onVendorPress: (vendor: Vendor, position: number, source: Source) => void;
};

/** The cafés of one section. The listing around it scrolls. */
export function CoffeeStampVendorsList({RowItem, fromTakeAway, onVendorPress}: Props) {
  const dispatch = useAppDispatch();
  const favouriteAction = useVendorFavourite(RowItem.uniqueKey);

  function press(vendor: Vendor, index: number, source: Source) {
    // A brand opens the map of its branches first.
    if (vendor.has_takeaway && !vendor.has_branches) {
      dispatch(markOpened(vendor.id, fromTakeAway ? 'pick-up' : 'new pick-up'));
      dispatch(setTakeAwayId(vendor.id));
    }
    onVendorPress(vendor, index + 1, source);
  }

  function renderEntry(entry: VendorEntry, index: number) {
    const row = (vendor: Vendor) => (
      <CoffeeStampBranchRow
        vendor={vendor}
        onPress={() => press(vendor, index, 'list')}
        onFavoritePress={() => favouriteAction(vendor)}
      />
    );
    if (!isSwimline(entry)) {
      return row(entry);
    }
    if (entry.items_type === SectionKind.REELS) {
      return <ListingStories rowItem={{id: entry.category_id, items: entry.items}} />;
    }
    if (entry.items_type === SectionKind.VENDORS && entry.items.length === 1 && entry.items[0]) {
      return row(entry.items[0]);
    }
    return (
      <Swimline
        swimline={entry}
        favouriteAction={favouriteAction}
        screenName="Platform"
        onItemPress={(vendor, place) => press(vendor, place, 'swimline')}
      />
    );
  }

  return RowItem.items.length === 0 ? (
    <NoVendors />
  ) : (
    <View style={styles.list}>
      {RowItem.items.map((entry, index) => (
        <RowBoundary
          key={`${(isSwimline(entry) ? entry.category_id : entry.id) ?? ''}_${index}`}
          of={entry}>
          {renderEntry(entry, index)}
        </RowBoundary>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({list: {gap: wp(4), paddingVertical: wp(8)}});
