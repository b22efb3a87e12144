// A list draws only the rows in sight, so long sections of vendors are cut into one row for each.
import {PlatformType} from '@/constants/enumerations';
import type {SectionKind} from '@/constants/listing';
import type {ListingSection, SectionOf, VendorEntry} from '@/records/listing';
import {isDefaultVendors, isSwimline} from '@/store/listing/sections';

type Vendors = SectionOf<SectionKind.VENDORS>;

export type HeaderRow = Vendors & {key: string; isHeaderOnly: true};
export type VendorRow = Vendors & {
  key: string;
  isVendorCard: true;
  vendorItem: VendorEntry;
  vendorItemIndex: number;
  isLastVendor: boolean;
};
export type ListingRow = ListingSection | HeaderRow | VendorRow;

export const isHeaderRow = (row: ListingRow): row is HeaderRow => 'isHeaderOnly' in row;
export const isVendorRow = (row: ListingRow): row is VendorRow => 'isVendorCard' in row;

export const keyOfRow = (row: ListingRow) => ('key' in row ? row.key : row.uniqueKey);

/** Cards are recycled into each other; whole sections have too little in common. */
export function typeOfRow(row: ListingRow) {
  if (!isVendorRow(row)) {
    return isHeaderRow(row) ? 'header' : `${row.items_type}${'key' in row ? ' row' : ''}`;
  }
  const entry = row.vendorItem;
  return isSwimline(entry) ? `${entry.items_type} rail` : entry.products?.length ? 'shelf' : 'card';
}

/** The stars and coffee verticals draw their main list whole. */
export const isFlattenableDefaultSection = <Row extends ListingSection>(
  section: Row,
  platformId: number,
): section is Row & Vendors =>
  isDefaultVendors(section) &&
  section.items.length > 0 &&
  platformId !== PlatformType.STARS &&
  platformId !== PlatformType.COFFEE;

export function vendorRowsOf(section: Vendors): VendorRow[] {
  return section.items.map((vendorItem, index) => ({
    ...section,
    items: [],
    // A vendor may stand in several sections.
    key: `${section.uniqueKey}-${isSwimline(vendorItem) ? `rail-${index}` : `vendor-${vendorItem.id}`}`,
    isVendorCard: true,
    vendorItem,
    vendorItemIndex: index,
    isLastVendor: index === section.items.length - 1,
  }));
}

/** Cuts the main list into its header and its vendors. While it reloads, the header stands alone. */
export function flattenDefaultVendorRows<Row extends ListingSection>(
  sections: Row[],
  platformId: number,
  isFilterLoading = false,
) {
  return sections.flatMap<Row | HeaderRow | VendorRow>(section => {
    if (!isFlattenableDefaultSection(section, platformId)) {
      return section;
    }
    const key = `${section.uniqueKey}-header`;
    const header: HeaderRow = {...(section as Vendors), items: [], key, isHeaderOnly: true};
    return isFilterLoading ? header : [header, ...vendorRowsOf(section)];
  });
}
