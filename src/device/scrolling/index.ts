import {Platform} from 'react-native';

import {isRTL} from '../direction';
import type {Scrolling} from './types';

// Phones count from the left edge in both directions.
const mirror = (offset: number, range: number) => (isRTL() ? range - offset : offset);

export const {
  distanceOf,
  xOf,
  pullPastEnd,
  paging,
  ownDirection,
  followMouse,
  endDrag,
  afterScrolling,
}: Scrolling = {
  distanceOf: mirror,
  xOf: mirror,
  pullPastEnd: Platform.OS === 'ios' ? 60 : -2,
  paging: ({step}) => ({
    props: {snapToInterval: step, disableIntervalMomentum: true, decelerationRate: 'fast'},
  }),
  // `list/Recycler` has also turned it upside down.
  ownDirection: isRTL() ? {style: {direction: 'rtl', transform: [{scale: -1}]}} : {},
  followMouse: () => () => {},
  endDrag: () => {},
  afterScrolling: () => Promise.resolve(),
};
