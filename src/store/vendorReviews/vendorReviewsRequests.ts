import {vendorReviewsPage, vendorReviewsSummary} from '@/records/routes/vendorReviews';
import {REVIEW_FILTERS, type ReviewFilter, type ReviewSort} from '@/records/vendorReviews';
import {ask} from '@/services/api/ask';
import {createRequestAction, REPEATABLE} from '@/store/createRequestAction';

export const getVendorReviewsSummaryAction = createRequestAction(
  'vendorReviews/getSummary',
  async ({vendor_id}: {vendor_id: number}, {signal}) =>
    (await ask(vendorReviewsSummary, {vendor_id}, {signal})).data,
);

export type ReviewsQuery = {
  vendor_id: number;
  filter?: ReviewFilter | null;
  sort: ReviewSort;
  page?: number;
};

export const getVendorReviewsAction = createRequestAction(
  'vendorReviews/getReviews',
  async ({vendor_id, filter = null, sort, page = 1}: ReviewsQuery, {signal}) => {
    const known = REVIEW_FILTERS.find(code => code === filter);
    const query = {vendor_id, sort, page, ...(known && {filter: known})};
    const {data} = await ask(vendorReviewsPage, query, {signal, ...(page > 1 && REPEATABLE)});
    return {...data, filter, sort, append: page > 1};
  },
);
