import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {reviewsOf} from '@dev-backend/shops/page/reviews';
import {vendorsIn} from '@dev-backend/shops/town';

import {vendorReviewsPage, vendorReviewsSummary} from '@/records/routes/vendorReviews';
import type {Review} from '@/records/vendorReviews';

export const vendorReviewRoutes = new Hono<TownEnv>();

const PAGE_SIZE = 20;
/** It shows its stars, but not what customers wrote. */
const RATINGS_ONLY_VENDOR = 1003;

const FILTERS: Partial<Record<string, (review: Review) => boolean>> = {
  good: ({rating}) => rating >= 4,
  bad: ({rating}) => rating <= 3,
  with_text: ({comment}) => Boolean(comment),
};

serve(vendorReviewRoutes, vendorReviewsSummary, asked => {
  const vendor = vendorsIn(asked.world)[readNumber(asked.fields.vendor_id) ?? 0];
  const all = vendor ? reviewsOf(vendor, asked) : [];
  return {
    data: {
      average_rating: all.length > 0 ? vendor?.rating.toFixed(2) : null,
      ratings_count: all.length,
      reviews_count: all.filter(({comment}) => comment).length,
      distribution: [5, 4, 3, 2, 1].map(star => ({
        star,
        count: all.filter(({rating}) => rating === star).length,
      })),
      show_reviews_list: vendor?.id !== RATINGS_ONLY_VENDOR,
    },
  };
});

serve(vendorReviewRoutes, vendorReviewsPage, asked => {
  const {vendor_id, filter, sort} = asked.fields;
  const vendor = vendorsIn(asked.world)[readNumber(vendor_id) ?? 0];
  const page = readNumber(asked.fields.page) ?? 1;
  const kept = (vendor ? reviewsOf(vendor, asked) : []).filter(FILTERS[String(filter)] ?? Boolean);
  const sorted = sort === 'oldest' ? kept.reverse() : kept;
  return {
    data: {
      reviews: sorted
        .slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
        .map(review => ({...review, id: Number(review.id), comment: review.comment ?? null})),
      page,
      page_size: PAGE_SIZE,
      has_more: page * PAGE_SIZE < sorted.length,
    },
  };
});
