import {StyleSheet, View} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {RowBoundary} from '@/components/RowBoundary';
import {PlatformType} from '@/constants/enumerations';
import type {SectionKind} from '@/constants/listing';
import type {SectionOf} from '@/records/listing';
import {BannerListHeader} from '@/shop/BannerListHeader';
import {useAppSelector} from '@/store/hooks';
import {hp} from '@/utils/sizing';

import {isHeaderRow, isVendorRow} from './listingRows';
import {ReloadingVendors} from './ReloadingVendors';
import {useVendorListView} from './useVendorListView';
import {VendorListEntry} from './VendorListEntry';

export type RestaurantItemsProps = {
  /** A whole section, or one of the rows that `flattenDefaultVendorRows` cuts from it. */
  RowItem: SectionOf<SectionKind.VENDORS>;
  isFilterLoading?: boolean;
  isOdz?: boolean;
  /** Only vendors to collect from are listed. */
  fromTakeAway?: boolean;
  showTreasureLoginModal?: boolean;
  hideHeader?: boolean;
};

function VendorListHeader({title}: {title: string}) {
  const {view, choose} = useVendorListView();
  // The restaurants' setting holds for every vertical.
  const isToggleOn = useAppSelector(
    state =>
      state.splash.splashData.platforms?.find(({id}) => id === PlatformType.RESTAURANT)
        ?.isToggleEnabled,
  );
  return (
    <BannerListHeader
      Title={title}
      isToggleOn={isToggleOn}
      toggleValue={view}
      onUserToggle={choose}
    />
  );
}

export function NoVendors() {
  const placeholder = useAppSelector(state => state.splash.splashData.empty_placeholders?.default);
  return <EmptyScreen placeholderObject={placeholder} containerStyle={styles.empty} />;
}

/** A section of vendors, or one row of it. */
export function RestaurantItems(props: RestaurantItemsProps) {
  const {RowItem: row, isFilterLoading, hideHeader, isOdz, fromTakeAway} = props;
  if (isFilterLoading) {
    return <ReloadingVendors />;
  }
  const {showTreasureLoginModal} = props;
  const card = {uniqueKey: row.uniqueKey, isOdz, fromTakeAway, showTreasureLoginModal};
  if (isVendorRow(row)) {
    return (
      <View style={row.isLastVendor ? styles.last : styles.entry}>
        <VendorListEntry {...card} entry={row.vendorItem} index={row.vendorItemIndex} />
      </View>
    );
  }
  return (
    <View style={styles.section}>
      {!hideHeader && <VendorListHeader title={row.Header} />}
      {row.items.map((entry, index) => (
        <RowBoundary key={index} of={entry}>
          <VendorListEntry {...card} entry={entry} index={index} />
        </RowBoundary>
      ))}
      {row.items.length === 0 && !isHeaderRow(row) && <NoVendors />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: hp(4)},
  entry: {paddingBottom: hp(4)},
  last: {paddingBottom: hp(30)},
  empty: {minHeight: hp(420)},
});
