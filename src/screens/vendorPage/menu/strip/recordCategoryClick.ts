import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import type {Id} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {PageVendor} from '@/shop/useVendorOf';

export const categoryProperties = (vendor: PageVendor, name: string, id?: Id) => ({
  'Screen Name': 'Product list',
  'Vendor Name': vendor.name_english ?? '',
  'Vendor ID': vendor.id ?? '',
  'Category name': name,
  'Category id': id ?? '',
});

/** For an entry of the strip and for a chip. */
export const recordCategoryClick = (vendor: PageVendor, name: string, id?: Id) =>
  AnalyticService.recordEvent(
    'Vendor Page Category Click',
    ATTRIBUTION_TOKENS.vendorPageCategoryClick,
    {...categoryProperties(vendor, name, id), 'Vendor Location': vendor.location ?? ''},
  );
