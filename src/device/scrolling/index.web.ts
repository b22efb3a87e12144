import type {ViewProps, ViewStyle} from 'react-native';

import {isRTL} from '../direction';
import {followDrag, followPull, followWheel, swallowClick} from './mouse';
import {awaitRest} from './rest.web';
import type {Scrolling} from './types';

// A mirrored page counts from the right edge, downwards from zero.
const mirror = (offset: number) => (isRTL() ? -offset : offset);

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
  pullPastEnd: -2,
  paging: ({inset, isUpright}) => ({
    props: {},
    style: {
      scrollSnapType: isUpright ? 'y mandatory' : 'x mandatory',
      [isUpright ? 'scrollPaddingBlock' : 'scrollPaddingInline']: `${inset}px`,
      overflowAnchor: 'none',
    } as ViewStyle,
    pageStyle: {scrollSnapAlign: 'start', scrollSnapStop: 'always'} as ViewStyle,
  }),
  ownDirection: {dir: isRTL() ? 'rtl' : 'ltr'} as ViewProps,
  followMouse: () => {
    const listening = new AbortController();
    followDrag(listening.signal);
    followPull(listening.signal);
    followWheel(listening.signal);
    return () => listening.abort();
  },
  endDrag: swallowClick,
  afterScrolling: awaitRest,
};
