import {PlatformType} from '@/constants/enumerations';
import {SectionKind} from '@/constants/listing';
import type {LandingRow} from '@/records/homeRows';
import type {ListingSection, VendorEntry} from '@/records/listing';
import {
  flattenDefaultVendorRows,
  isHeaderRow,
  isVendorRow,
  keyOfRow,
  type ListingRow,
  type VendorRow,
} from '@/screens/platform/shared/vendorList/listingRows';
import {isSwimline} from '@/store/listing/sections';

type LandingCell = {items_type: 'landing_row'; id: string; row: LandingRow};
export type HomeCell = LandingCell | ListingRow;

/** Gives `buildHomeListItems`. Unchanged rows and vendors keep their cell, which then is not drawn again. */
export function createCellBuilder() {
  const rowCells = new WeakMap<LandingRow, LandingCell>();
  const vendorCells = new WeakMap<VendorEntry, VendorRow>();

  function cellOfRow(row: LandingRow) {
    const cell = rowCells.get(row) ?? {items_type: 'landing_row', id: `landing_row_${row.id}`, row};
    rowCells.set(row, cell);
    return cell;
  }

  function cellOfVendor(made: VendorRow) {
    const known = vendorCells.get(made.vendorItem);
    const isSame =
      known?.key === made.key &&
      known.vendorItemIndex === made.vendorItemIndex &&
      known.isLastVendor === made.isLastVendor;
    const cell = isSame ? known : made;
    vendorCells.set(made.vendorItem, cell);
    return cell;
  }

  return function buildHomeListItems(
    rows: LandingRow[],
    sections: ListingSection[],
    isFilterLoading = false,
  ): HomeCell[] {
    const listing = flattenDefaultVendorRows(sections, PlatformType.RESTAURANT, isFilterLoading);
    return [
      ...rows.map(cellOfRow),
      ...listing.map(cell => (isVendorRow(cell) ? cellOfVendor(cell) : cell)),
    ];
  };
}

export const keyOfCell = (cell: HomeCell) =>
  cell.items_type === 'landing_row' ? cell.id : keyOfRow(cell);

/** Cells are recycled only into cells of the same build. */
export function getItemType(cell: HomeCell): string {
  if (cell.items_type === 'landing_row') {
    return `landing_row_${cell.row.type}`;
  }
  if (!isVendorRow(cell)) {
    return isHeaderRow(cell) ? 'vendor-header' : cell.items_type;
  }
  const entry = cell.vendorItem;
  if (isSwimline(entry) && entry.items_type === SectionKind.REELS) {
    return 'vendor-reels';
  }
  return isSwimline(entry) && entry.items.length > 1 ? 'vendor-swimline' : 'vendor-card';
}
