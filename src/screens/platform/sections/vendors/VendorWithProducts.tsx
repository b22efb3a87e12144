import type {MarketplaceRow} from '@/screens/platform/sections/sectionRows';
import {MarketplaceVendorRow} from '@/shop/products/MarketplaceVendorRow';
import {useMarketplaceProductActions} from '@/shop/products/productActions';
import {ProductsSection} from '@/shop/products/ProductsSection';

/** One vendor of a marketplace section: his products on the section's picture, or below his card. */
export function VendorWithProducts({row}: {row: MarketplaceRow}) {
  const {callDetails} = useMarketplaceProductActions();
  return row.bg_image ? (
    <ProductsSection item={{...row, items: []}} callDetails={callDetails} fromPlatform />
  ) : (
    <MarketplaceVendorRow vendor={row.vendor} />
  );
}
