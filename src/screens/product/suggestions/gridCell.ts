import {wp} from '@/utils/sizing';

/** The margins of the grid's cell at a position: wide towards the screen's edges. */
export function gridCellStyle(index: number, columns: number) {
  const [outer, inner] = columns === 3 ? [9, 3] : [16, 2];
  const column = index % columns;
  const [start, end] =
    columns === 1
      ? [outer, outer]
      : column === 0
        ? [outer, inner]
        : column === columns - 1
          ? [inner, outer]
          : [6, 6];
  return {marginStart: wp(start), marginEnd: wp(end), marginVertical: wp(8)};
}
