import {useRoute} from '@react-navigation/native';
import {StyleSheet} from 'react-native';

import {PlatformType} from '@/constants/enumerations';
import {SectionKind, VendorListView} from '@/constants/listing';
import {useExperiment} from '@/hooks/useExperiment';
import type {VendorEntry} from '@/records/listing';
import type {Vendor} from '@/records/vendor';
import {ListingStories} from '@/screens/reels/shared/Stories';
import {ListedVendorProducts} from '@/shop/products/ListedVendorProducts';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {GroceryItemCard} from '@/shop/vendorCard/GroceryItemCard';
import {RestaurantItemCard} from '@/shop/vendorCard/RestaurantItemCard';
import {useAppSelector} from '@/store/hooks';
import {isSwimline} from '@/store/listing/sections';
import {wp} from '@/utils/sizing';

import {Swimline} from './Swimline';
import {useVendorListView} from './useVendorListView';

type Props = {
  entry: VendorEntry;
  index: number;
  /** The key of its section. */
  uniqueKey: string;
  isOdz?: boolean;
  fromTakeAway?: boolean;
  showTreasureLoginModal?: boolean;
};

/** One entry of a list of vendors: a card in the chosen view, or a rail. */
export function VendorListEntry({
  entry,
  index,
  uniqueKey,
  isOdz,
  fromTakeAway,
  showTreasureLoginModal,
}: Props) {
  const route = useRoute();
  const {view} = useVendorListView();
  const favouriteAction = useVendorFavourite(uniqueKey);
  const v2 = useAppSelector(state => state.splash.vendorCardV2DesignEnabled);
  const hasPrime = useExperiment('prime').isOn;

  function renderVendor(item: Vendor) {
    if (item.platform_id === PlatformType.PRIME && !hasPrime) {
      return null;
    }
    const card = {item, index, fromTakeAway, showTreasureLoginModal, favouriteAction, v2};
    if (view !== VendorListView.CARDS) {
      return <GroceryItemCard {...card} />;
    }
    return (
      <>
        <RestaurantItemCard
          {...card}
          isOdz={isOdz}
          screenName={route.name === 'Home' ? 'Landing' : 'Platform'}
          style={styles.card}
        />
        {item.products?.length ? <ListedVendorProducts vendor={item} /> : null}
      </>
    );
  }

  if (!isSwimline(entry)) {
    return renderVendor(entry);
  }
  if (entry.items_type === SectionKind.REELS) {
    return <ListingStories rowItem={{id: entry.category_id, items: entry.items}} />;
  }
  if (entry.items_type === SectionKind.VENDORS && entry.items.length === 1 && entry.items[0]) {
    return renderVendor(entry.items[0]);
  }
  return (
    <Swimline
      swimline={entry}
      fromTakeAway={fromTakeAway}
      favouriteAction={favouriteAction}
      screenName="Landing"
    />
  );
}

const styles = StyleSheet.create({card: {marginHorizontal: wp(12)}});
