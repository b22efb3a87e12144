import {memo} from 'react';

import {SectionKind, Slug} from '@/constants/listing';
import type {SectionOf} from '@/records/listing';
import {Filters} from '@/screens/platform/filters/Filters';
import {useIsOutOfZone, useListingTarget} from '@/screens/platform/shared/controls/listingTarget';
import {useVendorFavourite} from '@/screens/platform/shared/useVendorFavourite';
import type {ListingRow} from '@/screens/platform/shared/vendorList/listingRows';
import {MainListItem} from '@/screens/platform/shared/vendorList/MainListItem';
import {RestaurantItems} from '@/screens/platform/shared/vendorList/RestaurantItems';
import {Swimline} from '@/screens/platform/shared/vendorList/Swimline';
import {isSwimline} from '@/store/listing/sections';

type Props = {item: ListingRow; isFilterLoading: boolean};

/** Vendors besides the main list: a rail, or a short list of their own. */
function OtherVendors({item}: {item: SectionOf<SectionKind.VENDORS>}) {
  const isOdz = useIsOutOfZone(useListingTarget());
  const favouriteAction = useVendorFavourite(item.uniqueKey);
  if (!item.is_swimline) {
    return item.items.length > 0 && <RestaurantItems RowItem={item} isOdz={isOdz} />;
  }
  const items = item.items.flatMap(entry => (isSwimline(entry) ? [] : entry));
  return (
    <Swimline
      swimline={{...item, is_swimline: true, items}}
      favouriteAction={favouriteAction}
      screenName="Platform"
    />
  );
}

/** Draws one row of a landing, by its kind. Banners and collections lead on by `useLandingPresses`. */
export const Render = memo(function Render({item, isFilterLoading}: Props) {
  switch (item.items_type) {
    case SectionKind.SORT:
    case SectionKind.CUISINES:
      return <MainListItem item={item} isFilterLoading={isFilterLoading} />;
    case SectionKind.FILTER_TILES:
      return <Filters RowItem={item} />;
    case SectionKind.VENDORS:
      // TODO(coffeeStamps): in the coffee vertical, `CoffeeStampVendorsList` with `handleCoffeeStampVendorPress`.
      return item.category_slug === Slug.DEFAULT ? (
        <MainListItem item={item} isFilterLoading={isFilterLoading} />
      ) : (
        <OtherVendors item={item} />
      );
    case SectionKind.BANNERS:
    case SectionKind.COLLECTIONS:
    case SectionKind.VENDORS_HORIZONTAL:
    case SectionKind.PRODUCTS:
    case SectionKind.PAGINATED_PRODUCTS:
    case SectionKind.BRANDS:
    case SectionKind.BRANDS_SQUARE:
    case SectionKind.BRANDS_COMPACT:
    case SectionKind.BRANDS_VERTICAL:
    case SectionKind.VENDOR_CATEGORIES:
    case SectionKind.CATEGORY_TILES:
    case SectionKind.STARS_GRID:
    case SectionKind.STARS_PAGER:
    case SectionKind.STARS_STORIES:
    case SectionKind.STARS_VIDEOS:
      // TODO(platform): the rows of `../sections`.
      return null;
    case SectionKind.REELS:
      // TODO(reels): `Stories`.
      return null;
    case SectionKind.ORDER_AGAIN:
      // TODO(homeSections): `OrderAgain`.
      return null;
    case SectionKind.CHALLENGE:
      // TODO(challenge): `ChallengeItem`.
      return null;
    case SectionKind.COFFEE_MAP:
    case SectionKind.COFFEE_ONBOARDING:
      // TODO(coffeeStamps): `OpenMapCard` and `StampsOnboardingBanner`.
      return null;
  }
});
