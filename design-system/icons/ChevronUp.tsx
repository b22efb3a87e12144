import {createIcon} from './createIcon';
import {penLines} from './pen';

export const ChevronUp = createIcon({
  viewBox: '-2 -4 20 20',
  paths: [
    penLines([
      [1.5, 9],
      [8, 2.5],
      [14.5, 9],
    ]),
  ],
});
