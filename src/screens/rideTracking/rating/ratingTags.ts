import type {RatingTag} from '@/records/ride';

const GOOD = 4;

/** Praise for four stars and more, else what went wrong. */
export const tagsFor = (rating: number, tags: readonly RatingTag[] = []) =>
  tags.filter(({starRating}) => starRating >= GOOD === rating >= GOOD);
