/** A browser counts from the first page, downwards from 0 when the layout runs right to left. */
export function scrolledPage(offset: number, pageWidth: number, _pageCount: number): number {
  return Math.round(Math.abs(offset) / pageWidth);
}
