import {Suspense} from 'react';

import {lazyPage} from '@/components/lazyPage';
import type {BannerListItem} from '@/records/listingEntries';
import {popupProduct} from '@/records/popupProduct';
import {hasOptions} from '@/utils/productFacts';

const popups = () => import('@/screens/product/popups/ProductPopup');
const ProductDetailPopup = lazyPage(async () => ({default: (await popups()).ProductDetailPopup}));
const ProductOptionsDetailsPopup = lazyPage(async () => ({
  default: (await popups()).ProductOptionsDetailsPopup,
}));

type Props = {banner: BannerListItem; onCloseClicked: () => void};

/** The product that a banner names, over the page, for as long as this is drawn. */
export function BannerProductPopup({banner, onCloseClicked}: Props) {
  const item = popupProduct.read(banner) ?? {};
  const {product_id, vendor_id, vendor_name} = banner;
  const vendor = {...banner, id: vendor_id, name_english: vendor_name};
  const Popup = hasOptions(banner) ? ProductOptionsDetailsPopup : ProductDetailPopup;
  return (
    <Suspense>
      <Popup
        isActive
        item={item}
        VendorDetails={vendor}
        variables={{
          VendorDetailsFromProductList: vendor,
          product_id,
          vendor_id,
          name_english: vendor_name,
        }}
        onCloseClicked={onCloseClicked}
      />
    </Suspense>
  );
}
