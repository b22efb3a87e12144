import type {CommonParams} from '@/navigation/params';
import type {Id} from '@/navigation/paramTypes';
import type {Flag} from '@/records/common';
import type {Vendor} from '@/records/vendor';

/** One shelf of a `ProductsSection`: a vendor, or one of his own lists. */
export type ProductsEntry = Partial<Vendor> & {
  title?: string;
  sub_title?: string;
  text_color?: string;
  bg_image?: string;
  is_paginated?: Flag;
  custom_list_id?: Id;
};

export type VendorPageParams = {vendor_id?: Id; cpc_id?: Id; outofzone?: boolean};

type Page = VendorPageParams & {openVendorName?: string; untitled: string};

/** What opens a whole list of a vendor. Its first product tells what page and entry do not. */
export function productSearchParams(
  entry: ProductsEntry,
  page: Page,
): CommonParams['ProductSearch'] {
  const {products = [], title = ''} = entry;
  const [first] = products;
  const vendorId = page.vendor_id ?? entry.vendor_id ?? entry.id ?? first?.vendor_id;
  const vendorName = entry.vendor_name || entry.name_english || first?.vendor_name;
  return {
    categoryPlaceHolder: true,
    vendor_id: vendorId ?? '',
    platform_name_english: page.openVendorName || first?.platform_name || '',
    vendor_name: page.openVendorName || vendorName || '',
    listItems: [...products],
    pageTitle: title || page.untitled,
    cpc_id: page.cpc_id,
    outofzone: page.outofzone ?? false,
    list_id: entry.custom_list_id,
    buttonDetails: {key: title},
    vendorDetails: {
      id: vendorId === undefined ? undefined : Number(vendorId),
      DesignType: entry.DesignType ?? first?.DesignType,
      platform_id: entry.platform_id ?? first?.platform_id,
      use_stock_system: entry.use_stock_system ?? first?.use_stock_system,
      vendor_name: vendorName,
    },
  };
}
