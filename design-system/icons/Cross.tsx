import {createIcon} from './createIcon';
import {penLines} from './pen';

export const Cross = createIcon({
  viewBox: '-1.5 -2 20 20',
  paths: [
    penLines(
      [
        [3.2, 2.7],
        [13.8, 13.3],
      ],
      [
        [13.8, 2.7],
        [3.2, 13.3],
      ],
    ),
  ],
});
