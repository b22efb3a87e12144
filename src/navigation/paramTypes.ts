import type {Point} from '@/records/common';

/** The back end writes ids as numbers; links and older records as text. */
export type Id = number | string;

/** A point with what is known about it. */
export type Place = Point & {address?: string; name?: string};
