import {isRTL} from '@/device/direction';

/** 1 in English and -1 in Arabic: a sideways shift towards the end is `TOWARDS_END * points`. */
export const TOWARDS_END = isRTL() ? -1 : 1;

/** The style of an arrow or a coin that turns with the layout. */
export const mirrored = {transform: [{scaleX: TOWARDS_END}]};
