// A list draws only the rows in sight, so sections that can be long are cut into several rows.
import {PlatformType} from '@/constants/enumerations';
import {SCOPED_PLATFORM_LISTING_IDS, SectionKind, Slug} from '@/constants/listing';
import type {ListingSection, SectionOf} from '@/records/listing';
import type {Vendor} from '@/records/vendor';
import {buildProductRows} from '@/shop/products/buildProductRows';
import {isDefaultVendors, isSwimline} from '@/store/listing/sections';
import {chunks} from '@/utils/chunks';

type Vendors = SectionOf<SectionKind.VENDORS>;

export type MarketplaceRow = Vendors & {key: string; vendor: Vendor};
/** A section of its own kind, with the entries of one row. */
type CutRow = ListingSection & {key: string};

export const STARS_PER_ROW = 3;
/** A grid with more products is cut. */
const SHORT_GRID = 4;

export const isMarketplaceRow = (row: ListingSection): row is MarketplaceRow => 'vendor' in row;
export const isCutRow = (row: ListingSection) => 'key' in row;

const vendorsOf = ({items}: Vendors) => items.flatMap(entry => (isSwimline(entry) ? [] : entry));

/** Its vendors each have a row, with a rail of their products. */
const isMarketplaceVendorSection = (section: ListingSection, platformId: number) =>
  section.items_type === SectionKind.VENDORS &&
  section.category_slug !== Slug.DEFAULT &&
  platformId !== PlatformType.STARS &&
  (Boolean(section.bg_image) ||
    (SCOPED_PLATFORM_LISTING_IDS.includes(platformId) &&
      vendorsOf(section).some(vendor => vendor.products?.length)));

const marketplaceRows = (section: Vendors) =>
  vendorsOf(section).map<MarketplaceRow>((vendor, index) => ({
    ...section,
    items: [],
    vendor,
    key: `${section.uniqueKey}-vendor-${vendor.id}-${index}`,
  }));

/** Only the first row has the title. */
const starsRows = (section: ListingSection, vendors: Vendor[]) =>
  chunks(vendors, STARS_PER_ROW).map<CutRow>((items, index) => ({
    ...section,
    items_type: SectionKind.STARS_GRID,
    Header: index === 0 ? section.Header : '',
    items,
    key: `${section.uniqueKey}-row-${index}`,
  }));

function rowsOf(section: ListingSection, platformId: number): ListingSection[] {
  if (section.items_type === SectionKind.STARS_GRID) {
    return starsRows(section, section.items);
  }
  if (section.items_type === SectionKind.VENDORS) {
    if (platformId === PlatformType.STARS && section.items.length > 0) {
      return starsRows(section, vendorsOf(section));
    }
    return isMarketplaceVendorSection(section, platformId) ? marketplaceRows(section) : [section];
  }
  const isGrid =
    section.items_type === SectionKind.PAGINATED_PRODUCTS ||
    (section.items_type === SectionKind.PRODUCTS && !section.is_swimline);
  return isGrid && section.items.length > SHORT_GRID
    ? buildProductRows(section.items).map<CutRow>(({key, items}) => ({
        ...section,
        items,
        key: `${section.uniqueKey}-${key}`,
      }))
    : [section];
}

/** Cuts vendors with products, Ridir's vendors and grids. A main list that reloads stays whole. */
export const expandVendorRows = (
  sections: readonly ListingSection[],
  platformId: number,
  isFilterLoading = false,
) =>
  sections.flatMap(section =>
    isFilterLoading && isDefaultVendors(section) ? section : rowsOf(section, platformId),
  );
