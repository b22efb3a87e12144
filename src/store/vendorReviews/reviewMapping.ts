import {listed} from '@/i18n/bidi';
import {formatDateTime} from '@/i18n/dates';
import {readDay} from '@/i18n/days';
import type {Review, VendorReviewSummary} from '@/records/vendorReviews';

export type ReviewTag = {label: string; tone: 'positive' | 'negative'; backgroundColor?: string};

export type VendorReview = {
  id: string;
  name: string;
  rating: number;
  date: string;
  emoji: string;
  tags?: ReviewTag[];
  comment?: string;
  itemsOrdered: string;
};

export const STAR_VALUES = [5, 4, 3, 2, 1] as const;
export type RatingBreakdown = Record<(typeof STAR_VALUES)[number], number>;

export function mapDistributionToBreakdown(distribution: VendorReviewSummary['distribution'] = []) {
  const breakdown: RatingBreakdown = {5: 0, 4: 0, 3: 0, 2: 0, 1: 0};
  for (const {star, count} of distribution) {
    if (star in breakdown) {
      breakdown[star as keyof RatingBreakdown] = count;
    }
  }
  return breakdown;
}

export const mapReviewFromApi = (review: Review): VendorReview => ({
  id: review.id,
  name: review.first_name,
  rating: review.rating,
  date: review.date,
  emoji: review.emoji,
  tags: review.chips?.map(({label, is_positive, bg_color}) => ({
    label,
    tone: is_positive ? 'positive' : 'negative',
    backgroundColor: bg_color,
  })),
  comment: review.comment,
  itemsOrdered: listed(review.items ?? []),
});

const ISO_MOMENT = /^[\d-]{10}[T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?$/;

/** A bare day is that day on the phone; a moment falls on the day that the phone's zone gives it. */
function readDate(written: string) {
  const day = readDay(written);
  if (day === written) {
    return new Date(`${day}T12:00`);
  }
  const moment = day && ISO_MOMENT.test(written) ? new Date(written.replace(' ', 'T')) : undefined;
  return moment && !Number.isNaN(moment.getTime()) ? moment : undefined;
}

/** "Today", "Yesterday" or "05 Mar 2025". What is no date stays as it is. */
export function formatReviewDate(
  written: string | null | undefined,
  {today = 'Today', yesterday = 'Yesterday'}: {today?: string; yesterday?: string} = {},
) {
  const date = written ? readDate(written) : undefined;
  if (!date) {
    return written ?? '';
  }
  const now = new Date();
  const dayBefore = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
  if (date.toDateString() === now.toDateString()) {
    return today;
  }
  if (date.toDateString() === dayBefore.toDateString()) {
    return yesterday;
  }
  return formatDateTime(date.getTime(), 'DD MMM YYYY', 'en');
}
