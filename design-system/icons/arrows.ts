import type {Artwork} from './createIcon';
import {penLines} from './pen';

// Both arrows lean a little to the right: neither is a mirror image of the other.
export const arrowLeft: Artwork = {
  viewBox: '-1.38 -3.004 20 20',
  paths: [
    penLines(
      [
        [7.3, 0.75],
        [0.75, 7],
        [6.7, 13.25],
      ],
      [
        [0.75, 7],
        [16.68, 7],
      ],
    ),
  ],
};

export const arrowRight: Artwork = {
  viewBox: '-0.806 -3 20 20',
  paths: [
    penLines(
      [
        [11.1, 0.75],
        [17.05, 7],
        [10.5, 13.25],
      ],
      [
        [0.75, 7],
        [17.05, 7],
      ],
    ),
  ],
};

export const chevronLeft: Artwork = {
  viewBox: '-4.26 -3.004 20 20',
  paths: [
    penLines([
      [8.6, 0.75],
      [2.35, 7],
      [8.6, 13.25],
    ]),
  ],
};

export const chevronRight: Artwork = {
  viewBox: '-4.258 -3 20 20',
  paths: [
    penLines([
      [3, 0.75],
      [9.25, 7],
      [3, 13.25],
    ]),
  ],
};
