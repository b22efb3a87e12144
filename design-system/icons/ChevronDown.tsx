import {createIcon} from './createIcon';
import {penLines} from './pen';

export const ChevronDown = createIcon({
  viewBox: '-2 -5 20 20',
  paths: [
    penLines([
      [1.5, 2],
      [8, 8.5],
      [14.5, 2],
    ]),
  ],
});
