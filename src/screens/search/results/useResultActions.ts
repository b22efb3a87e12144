import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {PlatformType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {SearchResultItem} from '@/records/search';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useOpenVendor} from '@/shop/openVendor';
import {useClosedVendorAlert} from '@/shop/useClosedVendorAlert';
import {useFavourite} from '@/shop/useFavourite';
import {isCoffeeStampFlow} from '@/shop/vendorCard/useVendorPress';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {isOutOfZoneChosen} from '@/store/search/filterRules';
import {setSeeAllProducts} from '@/store/search/productSearchSlice';
import {selectSearch} from '@/store/search/searchSlice';

/** What the results belong to: `keyword` stands in the box, `currentText` was searched. */
export type ResultsOf = {
  keyword: string;
  currentText: string;
  isGlobal: boolean;
  platformName?: string;
};

export type FoundVendor = SearchResultItem & {id: number; vendor_id: number};

export const namesVendor = (item: SearchResultItem): item is FoundVendor => item.id !== undefined;

const vendorEvent = (item: SearchResultItem, keyword: string) => ({
  'Screen Name': 'Search',
  'Search Keyword': keyword,
  'Vendor Name': item.name_english ?? '',
  'Vendor ID': item.id ?? '',
  product_id: item.product_id ?? '',
  'product name': item.product_name ?? '',
  Zone: item.zone_id ?? '',
  Zone_name: item.zone_name ?? '',
  'Vendor Location': item.location_name ?? '',
});

/** An entry's products tell what it does not say of its vendor. */
function withVendor(item: SearchResultItem): SearchResultItem {
  const [first] = item.products;
  return {
    ...item,
    id: item.id ?? first?.vendor_id,
    name_english: item.name_english || first?.vendor_name,
    platform_name: item.platform_name || first?.platform_name,
    DesignType: item.DesignType ?? first?.DesignType,
    platform_id: item.platform_id ?? first?.platform_id,
    use_stock_system: item.use_stock_system ?? first?.use_stock_system,
  };
}

/** What the taps on a result's vendor do. */
export function useResultActions({keyword, currentText, isGlobal, platformName}: ResultsOf) {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const openVendor = useOpenVendor();
  const warnIfClosed = useClosedVendorAlert();
  const toggleFavourite = useFavourite();

  function recordChoice(item: SearchResultItem) {
    const name = isGlobal ? 'Main App Search' : 'Platform Search';
    AnalyticService.recordEvent(name, null, vendorEvent(item, keyword));
    AnalyticService.profileSet({
      'Last vendor viewed': item.name_english ?? '',
      'Last vendor id viewed': item.id ?? '',
    });
  }

  function enterVertical({platform_id}: SearchResultItem) {
    if (isGlobal && platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
  }

  function OpenVendorDetails(item: FoundVendor) {
    const isStamp = isCoffeeStampFlow(readState());
    const event = {
      ...vendorEvent(item, keyword),
      From: 'Search',
      ...(isStamp && {discovery_source: 'search'}),
    };
    openVendor({...item, vendor_id: item.id}, event, {
      DesignType: item.DesignType,
      treasureId: item.treasureId,
      infinite_scroll_disabled: item.infinite_scroll_disabled,
      search_term: currentText,
      passedDetails: item,
      ...(isStamp && {is_stamp: true}),
    });
  }

  function seeAll(entry: SearchResultItem) {
    const item = withVendor(entry);
    const {id, DesignType, platform_id, use_stock_system, treasureId} = item;
    const {name_english: vendor_name = ''} = item;
    haptic('impactLight');
    // The page searches and keeps its recent terms in the current vertical.
    enterVertical(item);
    dispatch(setSeeAllProducts(item.products));
    go('Common', 'ProductSearch', {
      categoryPlaceHolder: true,
      fromSearch: true,
      vendor_id: id ?? '',
      platform_name_english: item.platform_name || platformName || '',
      vendor_name,
      pageTitle: text('Search', 'Search'),
      outofzone: isOutOfZoneChosen(selectSearch(readState()).Search_filters),
      vendorDetails: {id, DesignType, platform_id, vendor_name, use_stock_system, treasureId},
    });
  }

  async function favouriteAction({id, favourite}: FoundVendor) {
    const done = await toggleFavourite({
      key: `vendor ${id}`,
      isFavourite: favourite,
      send: status =>
        dispatch(
          addFavoriteVendorAction({vendor_id: id, platform_id: PlatformType.RESTAURANT, status}),
        ).unwrap(),
    });
    if (done) {
      AnalyticService.recordEvent('Bookmark vendor', ATTRIBUTION_TOKENS.bookmarkVendor);
    }
  }

  return {
    seeAll,
    favouriteAction,
    handleVendorClicked: (item: FoundVendor) => {
      haptic('impactLight');
      recordChoice(item);
      enterVertical(item);
      warnIfClosed(item, () => OpenVendorDetails(item));
    },
    showMore: (item: SearchResultItem) => {
      recordChoice(withVendor(item));
      seeAll(item);
    },
  };
}

export type ResultActions = ReturnType<typeof useResultActions>;
