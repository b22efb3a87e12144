import {shownText} from './common';
import {list, money, type Read, record, text} from './shape';

export const rideTripSummary = record({
  id: text,
  /** `progress` is a `TripStatus`. */
  status: record({progress: text, text}),
  imageUrl: text,
  driver: record({name: shownText, make: shownText, model: shownText}),
  dropOff: record({address: shownText}),
  title: shownText,
  description: shownText,
  totalFare: money,
  createdAt: text,
});
export type RideTripSummary = Read<typeof rideTripSummary>;

export const ridesHistory = record({
  activeTrips: list(rideTripSummary),
  completedTrips: list(rideTripSummary),
});
export type RidesHistory = Read<typeof ridesHistory>;
