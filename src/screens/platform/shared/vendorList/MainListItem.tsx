import {StyleSheet, View} from 'react-native';

import {ViewMap} from '@/components/map/ViewMap';
import {SectionKind} from '@/constants/listing';
import {useGo} from '@/hooks/useGo';
import {CuisinesRow} from '@/screens/platform/shared/controls/CuisinesRow';
import {TabSortItemsList} from '@/screens/platform/shared/controls/TabSortItemsList';
import {useIsOutOfZone, useIsTakeAwayChosen, useListingTarget} from '@/shop/listingTarget';
import {useReadState} from '@/store/hooks';
import {listingOf} from '@/store/listing/listingSteps';
import {isDefaultVendors, isSwimline} from '@/store/listing/sections';
import {wp} from '@/utils/sizing';

import {isVendorRow, type ListingRow} from './listingRows';
import {RestaurantItems} from './RestaurantItems';

/** The way to the listed vendors on a map, while the customer looks for pick-up. */
function VendorsMap() {
  const go = useGo();
  const readState = useReadState();
  const {sortAndDefaultSelector} = listingOf(useListingTarget());

  function mapPress() {
    const entries = sortAndDefaultSelector(readState()).find(isDefaultVendors)?.items ?? [];
    const vendors = entries.flatMap(entry => (isSwimline(entry) ? [] : entry));
    go('Common', 'TakeWayMap', {vendors});
  }

  return (
    <View style={styles.map}>
      <ViewMap fromHome onPress={mapPress} />
    </View>
  );
}

type Props = {item: ListingRow; isFilterLoading: boolean};

/** The rows that home and the landings have in common: cuisines, chips and the main list. */
export function MainListItem({item, isFilterLoading}: Props) {
  const isOdz = useIsOutOfZone(useListingTarget());
  const fromTakeAway = useIsTakeAwayChosen();
  if (item.items_type === SectionKind.CUISINES) {
    return <CuisinesRow item={item} />;
  }
  if (item.items_type === SectionKind.SORT) {
    return <TabSortItemsList list={item} />;
  }
  return (
    isDefaultVendors(item) && (
      <>
        {fromTakeAway && !isVendorRow(item) && <VendorsMap />}
        <RestaurantItems
          RowItem={item}
          isFilterLoading={isFilterLoading}
          isOdz={isOdz}
          fromTakeAway={fromTakeAway}
        />
      </>
    )
  );
}

const styles = StyleSheet.create({map: {paddingVertical: wp(8)}});
