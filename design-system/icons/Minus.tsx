import {createIcon} from './createIcon';

export const Minus = createIcon({
  viewBox: '-1.772 -8.4 20 20',
  paths: [
    'M.41 3.2C.13 3.2 -.05 2.98 .01 2.7L.48 .5C.54 .22 .82 0 1.1 0L16.05 0C16.33 0 16.51 .22 16.45 .5L15.98 2.7C15.92 2.98 15.64 3.2 15.36 3.2Z',
  ],
});
