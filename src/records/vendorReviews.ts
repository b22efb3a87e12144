import {shownText} from './common';
import {boolean, colour, list, needed, number, orElse, type Read, record, text} from './shape';

export type ReviewSort = 'latest' | 'oldest';

export const REVIEW_FILTERS = ['good', 'bad', 'with_text'] as const;
export type ReviewFilter = (typeof REVIEW_FILTERS)[number];

export const vendorReviewSummary = record({
  average_rating: number,
  ratings_count: number,
  /** Of the ratings, those with words. */
  reviews_count: number,
  distribution: list(record({star: needed(number), count: orElse(number, 0)})),
  show_reviews_list: boolean,
});
export type VendorReviewSummary = Read<typeof vendorReviewSummary>;

export const review = record({
  id: needed(text),
  first_name: shownText,
  rating: orElse(number, 0),
  /** "YYYY-MM-DD" or ISO 8601. */
  date: shownText,
  emoji: shownText,
  chips: list(record({label: needed(text), is_positive: boolean, bg_color: colour})),
  comment: text,
  /** The names of what was ordered. */
  items: list(text),
});
export type Review = Read<typeof review>;
