import type {VendorSection} from '@/records/vendorLanding';
import {PlatformBannerList} from '@/screens/platform/shared/banners/PlatformBannerList';
import {ProductsSection} from '@/shop/products/ProductsSection';
import {withVendor} from '@/utils/withVendor';

import {CategoriesSection} from './CategoriesSection';
import type {LandingPage} from './landingPage';
import {TopProductSection} from './TopProductSection';
import {useOpenBanner} from './useOpenBanner';
import {VendorBrandList} from './VendorBrandList';

type Props = {item: VendorSection; page: LandingPage};

/** One section of a vendor's landing page. */
export function RenderVendorLandingPageComponentType({item, page}: Props) {
  const openItem = useOpenBanner(page);
  switch (item.item_type) {
    case 'top_products':
      return <TopProductSection title={item.title} page={page} />;
    case 'products': {
      const seller = {vendor_id: page.vendorId, platform_id: page.vendor.platform_id};
      const items = item.items.map(shelf => ({
        ...shelf,
        products: withVendor(shelf.products, seller),
      }));
      return <ProductsSection item={{items}} callDetails={page.callDetails} hideVendorName />;
    }
    case 'banners':
      return (
        <PlatformBannerList
          list={item}
          onItemClicked={openItem}
          landingPage
          placement="vendor_page"
        />
      );
    case 'custom_list_group_full_width':
      return <PlatformBannerList list={item} placement="vendor_page" />;
    case 'categories':
      return <CategoriesSection groups={item.items} page={page} />;
    case 'custom_list_group_small':
    case 'custom_list_group_small_2_line':
    case 'custom_list_group_large':
      return <VendorBrandList item={item} page={page} />;
  }
}
