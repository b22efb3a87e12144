import type {Day} from '@/i18n/days';

/** Complete with both days; the end lies after the start. */
export type DayRange = {start: Day | null; end: Day | null};

/** A first tap begins a range, a later day completes it, and anything else begins anew. */
export function tapDay({start, end}: DayRange, day: Day): DayRange {
  if (!start || end || day < start) {
    return {start: day, end: null};
  }
  return {start, end: day === start ? null : day};
}

export type DayPlace = 'only' | 'first' | 'last' | 'between' | null;

/** Where a day stands in the range. */
export function placeOf({start, end}: DayRange, day: Day): DayPlace {
  if (!start || day < start || day > (end ?? start)) {
    return null;
  }
  if (!end || end === start) {
    return 'only';
  }
  return day === start ? 'first' : day === end ? 'last' : 'between';
}
