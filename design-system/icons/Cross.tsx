import {createIcon} from './createIcon';
import {penLines} from './pen';

export const Cross = createIcon({
  viewBox: '-1.5 -2 20 20',
  paths: [
    penLines(
      [
        [1.9, 0.75],
        [15.1, 15.25],
      ],
      [
        [16.25, 0.75],
        [0.75, 15.25],
      ],
    ),
  ],
});
