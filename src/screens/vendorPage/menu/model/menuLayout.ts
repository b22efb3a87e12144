import {PlatformType, VendorDesign} from '@/constants/enumerations';
import type {VendorDetailsParams} from '@/navigation/params';
import {layouts} from '@/shop/productCard/layouts';

import {Helper, type ProductListRow, type RowLayout} from './Helper';

type Params = Partial<VendorDetailsParams>;
export type Columns = keyof typeof layouts;

export const verticalOf = ({passedDetails, platform_id, item}: Params) =>
  Number(
    passedDetails?.platform_id ?? platform_id ?? (item as {platform_id?: unknown})?.platform_id,
  ) || undefined;

export const isOneAtATime = ({passedDetails, infinite_scroll_disabled}: Params) =>
  Boolean(passedDetails?.infinite_scroll_disabled || infinite_scroll_disabled);

/** The page shows one category of a vendor who has a landing page. */
export const isLandingCategory = ({DesignType}: Params) => DesignType === VendorDesign.LANDING_PAGE;

function usualColumns(params: Params, isFiltered: boolean) {
  const vertical = verticalOf(params);
  if (isFiltered) {
    return 3;
  }
  if (vertical === PlatformType.RESTAURANT || vertical === PlatformType.PRIME) {
    return 1;
  }
  const isShelf =
    isOneAtATime(params) || isLandingCategory(params) || params.passedDetails?.FlowType === 1;
  return isShelf || vertical ? 2 : undefined;
}

/** The vendor's own number counts once the kind of menu is known. There are cards for up to three. */
export function columnsOf(params: Params, isFiltered: boolean): Columns {
  const usual = usualColumns(params, isFiltered);
  const wanted = usual ? params.passedDetails?.num_of_cols || usual : 1;
  return wanted >= 3 ? 3 : wanted >= 2 ? 2 : 1;
}

/** The cards' layout in whole points, like the other rows. */
export const cardLayout = (columns: Columns) => ({
  columns,
  height: Math.round(layouts[columns].height),
});

export function rowLayout(item: ProductListRow, index: number, columns: Columns) {
  const layout: RowLayout = {};
  const {height} = cardLayout(columns);
  Helper.overrideItemLayout({height, item, layout, numberOfColumns: columns, index});
  return layout;
}

export type SectionStart = {id: number; offset: number};

/** How far below the strip each title stands. No row is measured, so this is exact. */
export function sectionStarts(rows: ProductListRow[], columns: Columns): SectionStart[] {
  const starts: SectionStart[] = [];
  let offset = 0;
  rows.forEach((row, index) => {
    const {size = 0} = rowLayout(row, index, columns);
    if (row.type === 'header') {
      const gap = size - (rowLayout(row, 0, columns).size ?? 0);
      starts.push({id: row.category_id, offset: offset + gap});
    }
    const beginsLine =
      row.type === 'item'
        ? row.index % columns === 0
        : row.type !== 'placeholder' && row.type !== 'tabs';
    offset += beginsLine ? size : 0;
  });
  return starts;
}
