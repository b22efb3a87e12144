export type VendorLayout = 'vertical' | 'horizontal' | 'horizontal-2' | 'horizontal-3';

const FORCED = {vertical: 1, horizontal: 2, 'horizontal-2': 2, 'horizontal-3': 3};
const MOST_STACKED = 5;
const MOST_IN_TWO_ROWS = 10;

/** A few vendors stand below each other; more of them are moved sideways, in two or three rows. */
export function getVendorListLayout(count: number, forceLayout?: VendorLayout) {
  const mode = forceLayout ?? (count > MOST_STACKED ? 'horizontal' : 'vertical');
  const rows = forceLayout
    ? FORCED[forceLayout]
    : 1 + Number(count > MOST_STACKED) + Number(count > MOST_IN_TWO_ROWS);
  return {mode: mode === 'vertical' ? 'vertical' : 'horizontal', rows} as const;
}

/** Neighbours stand in one column: with two rows, the second below the first. */
export const splitIntoRows = <Entry>(entries: readonly Entry[], rows: number) =>
  Array.from({length: rows}, (_, row) =>
    entries
      .map((entry, position) => ({entry, position}))
      .filter(({position}) => position % rows === row),
  );
