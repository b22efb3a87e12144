import {memo} from 'react';

import {PlatformType} from '@/constants/enumerations';
import {SectionKind, Slug} from '@/constants/listing';
import type {SectionOf} from '@/records/listing';
import type {Vendor} from '@/records/vendor';
import {ChallengeSection} from '@/screens/challenge/shared/ChallengeItem';
import {OpenMapCard} from '@/screens/coffeeStamps/shared/OpenMapCard';
import {StampsOnboardingBanner} from '@/screens/coffeeStamps/shared/StampsOnboardingBanner';
import {useCoffeeStampVendorPress} from '@/screens/coffeeStamps/shared/useCoffeeStampVendorPress';
import {TopBrandsCompactRow} from '@/screens/homeSections/shared/brands/TopBrandsCompactRow';
import {OrderAgain} from '@/screens/homeSections/shared/OrderAgain';
import {CoffeeStampVendorsList} from '@/screens/platform/coffee/CoffeeStampVendorsList';
import {Filters} from '@/screens/platform/filters/Filters';
import {CategoriesList} from '@/screens/platform/sections/categories/CategoriesList';
import {CollectionList} from '@/screens/platform/sections/categories/CollectionList';
import {VendorCategories} from '@/screens/platform/sections/categories/VendorCategories';
import {PlatformProductsGrid} from '@/screens/platform/sections/products/PlatformProductsGrid';
import {isMarketplaceRow} from '@/screens/platform/sections/sectionRows';
import {StarsPaged} from '@/screens/platform/sections/stars/StarsPaged';
import {StarsRestaurantItems} from '@/screens/platform/sections/stars/StarsRestaurantItems';
import {StarsStories} from '@/screens/platform/sections/stars/StarsStories';
import {StarsVideoList} from '@/screens/platform/sections/stars/StarsVideoList';
import {HorizontalList} from '@/screens/platform/sections/vendors/HorizontalList';
import {VendorWithProducts} from '@/screens/platform/sections/vendors/VendorWithProducts';
import {PlatformBannerList} from '@/screens/platform/shared/banners/PlatformBannerList';
import {BrandsList} from '@/screens/platform/shared/brands/BrandsList';
import {VerticalBrandList} from '@/screens/platform/shared/brands/VerticalBrandList';
import type {ListingRow} from '@/screens/platform/shared/vendorList/listingRows';
import {MainListItem} from '@/screens/platform/shared/vendorList/MainListItem';
import {ReloadingVendors} from '@/screens/platform/shared/vendorList/ReloadingVendors';
import {RestaurantItems} from '@/screens/platform/shared/vendorList/RestaurantItems';
import {Swimline} from '@/screens/platform/shared/vendorList/Swimline';
import {ListingStories} from '@/screens/reels/shared/Stories';
import {
  useIsOutOfZone,
  useIsTakeAwayChosen,
  useListingTarget,
  useListingValue,
} from '@/shop/listingTarget';
import {RecommendedList} from '@/shop/products/RecommendedList';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {listingOf} from '@/store/listing/listingSteps';
import {isDefaultVendors, isSwimline} from '@/store/listing/sections';

import {useLandingPresses} from './useLandingPresses';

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

function Cafes({item}: {item: SectionOf<SectionKind.VENDORS>}) {
  const target = useListingTarget();
  const isOdz = useIsOutOfZone(target);
  const isTakeAwayChosen = useIsTakeAwayChosen();
  const navigateToCoffeeStampVendor = useCoffeeStampVendorPress();
  const handleCoffeeStampVendorPress = (
    vendor: Vendor,
    position: number,
    discoverySource: string,
  ) =>
    navigateToCoffeeStampVendor({
      item: vendor,
      platformId: target.platformId,
      screenName: 'Platform',
      isOdz,
      discoverySource,
      position,
      extraEventParams: {item_type: 'Banner'},
    });
  return (
    <CoffeeStampVendorsList
      RowItem={item}
      fromTakeAway={isTakeAwayChosen && isDefaultVendors(item)}
      onVendorPress={handleCoffeeStampVendorPress}
    />
  );
}

function Banners({item}: {item: SectionOf<SectionKind.BANNERS>}) {
  const {openItem} = useLandingPresses();
  const {selections} = listingOf(useListingTarget());
  const chosen = useListingValue(state => selections(state).selectedFilterIds);
  return <PlatformBannerList list={item} onItemClicked={openItem} SelectedFilterIds={chosen} />;
}

function Collections({item}: {item: SectionOf<SectionKind.COLLECTIONS>}) {
  const {onCollectionPress} = useLandingPresses();
  return <CollectionList item={item} onPress={onCollectionPress} />;
}

/** Draws one row of a landing, by its kind. Banners and collections lead on by `useLandingPresses`. */
export const Render = memo(function Render({item, isFilterLoading}: Props) {
  const isCoffee = useListingTarget().platformId === PlatformType.COFFEE;
  switch (item.items_type) {
    case SectionKind.SORT:
    case SectionKind.CUISINES:
      return <MainListItem item={item} isFilterLoading={isFilterLoading} />;
    case SectionKind.FILTER_TILES:
      return <Filters RowItem={item} />;
    case SectionKind.VENDORS:
      if (isMarketplaceRow(item)) {
        return <VendorWithProducts row={item} />;
      }
      if (isCoffee) {
        const isReloading = isFilterLoading && item.category_slug === Slug.DEFAULT;
        return isReloading ? <ReloadingVendors /> : <Cafes item={item} />;
      }
      return item.category_slug === Slug.DEFAULT ? (
        <MainListItem item={item} isFilterLoading={isFilterLoading} />
      ) : (
        <OtherVendors item={item} />
      );
    case SectionKind.BANNERS:
      return <Banners item={item} />;
    case SectionKind.COLLECTIONS:
      return <Collections item={item} />;
    case SectionKind.VENDORS_HORIZONTAL:
      return <HorizontalList RowItem={item} />;
    case SectionKind.PRODUCTS:
      return item.is_swimline ? (
        <RecommendedList item={item} />
      ) : (
        <PlatformProductsGrid section={item} />
      );
    case SectionKind.PAGINATED_PRODUCTS:
      return <PlatformProductsGrid section={item} />;
    case SectionKind.BRANDS:
      return <BrandsList item={item} />;
    case SectionKind.BRANDS_SQUARE:
      return <BrandsList item={item} compact />;
    case SectionKind.BRANDS_COMPACT:
      return <TopBrandsCompactRow RowItem={item} screenName="Platform" />;
    case SectionKind.BRANDS_VERTICAL:
      return <VerticalBrandList item={item} />;
    case SectionKind.VENDOR_CATEGORIES:
      return <VendorCategories item={item} />;
    case SectionKind.CATEGORY_TILES:
      return <CategoriesList item={item} />;
    case SectionKind.STARS_GRID:
      return <StarsRestaurantItems RowItem={item} />;
    case SectionKind.STARS_PAGER:
      return <StarsPaged item={item} />;
    case SectionKind.STARS_STORIES:
      return <StarsStories item={item} />;
    case SectionKind.STARS_VIDEOS:
      return <StarsVideoList item={item} />;
    case SectionKind.REELS:
      return <ListingStories rowItem={item} />;
    case SectionKind.ORDER_AGAIN:
      return <OrderAgain RowItem={item} />;
    case SectionKind.CHALLENGE:
      return <ChallengeSection />;
    case SectionKind.COFFEE_MAP:
      return <OpenMapCard />;
    case SectionKind.COFFEE_ONBOARDING:
      return <StampsOnboardingBanner item={item} />;
  }
});
