import {isRTL} from '../direction';
import type {Scrolling} from './types';

// Phones count from the left edge in both directions.
const mirror = (offset: number, range: number) => (isRTL() ? range - offset : offset);

export const {
  distanceOf,
  xOf,
  paging,
  ownDirection,
  followMouse,
  endDrag,
  afterScrolling,
}: Scrolling = {
  distanceOf: mirror,
  xOf: mirror,
  paging: ({step}) => ({
    props: {snapToInterval: step, disableIntervalMomentum: true, decelerationRate: 'fast'},
  }),
  ownDirection: {},
  followMouse: () => () => {},
  endDrag: () => {},
  afterScrolling: () => Promise.resolve(),
};
