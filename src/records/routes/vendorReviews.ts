import {route, sends} from '@/records/route';
import {boolean, list, number, record} from '@/records/shape';
import {
  review,
  type ReviewFilter,
  type ReviewSort,
  vendorReviewSummary,
} from '@/records/vendorReviews';

export const vendorReviewsSummary = route({
  method: 'GET',
  path: 'public/vendors/:vendor_id/reviews/summary',
  body: sends<{vendor_id: number}>(),
  reply: record({data: vendorReviewSummary}),
  isForEverybody: true,
});

export const vendorReviewsPage = route({
  method: 'GET',
  path: 'public/vendors/:vendor_id/reviews',
  body: sends<{vendor_id: number; sort: ReviewSort; page: number; filter?: ReviewFilter}>(),
  reply: record({
    data: record({reviews: list(review), page: number, page_size: number, has_more: boolean}),
  }),
  isForEverybody: true,
});
