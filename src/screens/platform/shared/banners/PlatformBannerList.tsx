import {memo, useState} from 'react';
import {StyleSheet} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {ServiceType} from '@/constants/enumerations';
import {BannerDesign} from '@/constants/listing';
import {useIsOffered} from '@/hooks/useIsOffered';
import type {BannerListItem} from '@/records/listingEntries';
import {BannerItemThree} from '@/screens/homeSections/shared/BannerItemThree';
import {BannerProductPopup} from '@/screens/product/shared/BannerProductPopup';

import {BannerItemFour, BannerItemSeven} from './BannerCarousels';
import {BannerItemFive} from './BannerItemFive';
import {BannerItemOne, BannerItemTwo, LandingBannerRow} from './BannerRows';
import {ShoppingListBanner} from './ShoppingListBanner';
import {useBannerTap} from './useBannerTap';

type Props = {
  list: {items: readonly BannerListItem[]};
  /** For the banners that name no service, list or product. */
  onItemClicked?: (banner: BannerListItem) => void;
  /** While a filter is chosen, only the shopping-list banner shows. */
  SelectedFilterIds?: readonly number[];
  /** On a vendor's landing page. */
  landingPage?: boolean;
  fromMarket?: boolean;
  /** These two describe a click. Only the carousel reports its placement. */
  screenName?: string;
  placement?: string;
};

const NO_FILTERS: number[] = [];

function useOfferedBanners(banners: readonly BannerListItem[]) {
  const isOpen: Partial<Record<number, boolean>> = {
    [ServiceType.HOTELS]: useIsOffered(ServiceType.HOTELS),
    [ServiceType.HOSPITALITY]: useIsOffered(ServiceType.HOSPITALITY),
    [ServiceType.FLIGHTS]: useIsOffered(ServiceType.FLIGHTS),
  };
  return banners.filter(({service_type = 0}) => isOpen[service_type] ?? true);
}

/** A banner of a product list makes a carousel of any design but the two rows. */
function designOf({design_type, list_id}: BannerListItem, isFiltered: boolean) {
  if (isFiltered) {
    return design_type === BannerDesign.SHOPPING_LIST ? design_type : undefined;
  }
  const isRow = design_type === BannerDesign.ROW || design_type === BannerDesign.PILLS;
  return list_id && !isRow ? BannerDesign.CAROUSEL : design_type;
}

/** A section of banners, in the design of its first one. */
export const PlatformBannerList = memo(function PlatformBannerList({
  list,
  onItemClicked,
  SelectedFilterIds = NO_FILTERS,
  landingPage = false,
  fromMarket = false,
  screenName,
  placement,
}: Props) {
  const items = useOfferedBanners(list.items);
  const [productBanner, setProductBanner] = useState<BannerListItem>();
  const handleItemClicked = useBannerTap({
    screenName,
    onItemClicked,
    handleProductClicked: setProductBanner,
  });
  const [first] = items;
  if (!first) {
    return null;
  }

  const banners = {items, onItemClicked: (banner: BannerListItem) => handleItemClicked(banner)};
  function draw(design = 0) {
    switch (design) {
      case BannerDesign.ROW:
        return landingPage ? <LandingBannerRow {...banners} /> : <BannerItemOne {...banners} />;
      case BannerDesign.PILLS:
        return <BannerItemTwo {...banners} />;
      case BannerDesign.CAROUSEL:
        return (
          <BannerItemThree items={items} onItemClicked={handleItemClicked} placement={placement} />
        );
      case BannerDesign.SQUARES:
        return <BannerItemFour {...banners} />;
      case BannerDesign.GRID:
        return <BannerItemFive {...banners} SelectedFilterIds={SelectedFilterIds} />;
      case BannerDesign.SHOPPING_LIST:
        // Without a picture there is no banner, and no card round it.
        return first?.banner_image ? (
          <ShoppingListBanner
            fromLanding
            vendorId={first.vendor_id}
            banner_image={first.banner_image}
            navigateTo="GROCERY_SHOPPING_LIST"
          />
        ) : null;
      case BannerDesign.STRIP:
        return <BannerItemSeven {...banners} />;
      default:
        return null;
    }
  }

  const content = draw(designOf(first, SelectedFilterIds.length > 0));
  return (
    content && (
      <>
        <SectionCard fullFlow isRounded={!fromMarket} style={fromMarket && styles.close}>
          {content}
        </SectionCard>
        {productBanner && (
          <BannerProductPopup
            banner={productBanner}
            onCloseClicked={() => setProductBanner(undefined)}
          />
        )}
      </>
    )
  );
});

const styles = StyleSheet.create({close: {marginBottom: 0, paddingVertical: 8}});
