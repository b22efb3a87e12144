import type {Makers} from './types';

/** The makers' packages are for phones; a browser always has the stand-ins. */
export const makers: Makers = {};
