import {useState} from 'react';
import {Platform} from 'react-native';

import {isLayoutRightToLeft} from './layoutDirection';

let views = 0;
const newStart = () =>
  Platform.OS === 'ios' && isLayoutRightToLeft() ? {x: (views += 1) / 1_000_000, y: 0} : undefined;

/**
 * The `contentOffset` of a new sideways view. In Arabic, an iPhone begins at the end of a view that it
 * uses again, unless it is told another place than before: less than a pixel will do.
 */
export const useStart = () => useState(newStart)[0];
