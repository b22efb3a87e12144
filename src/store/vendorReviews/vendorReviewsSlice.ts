import {createSlice} from '@reduxjs/toolkit';

import type {ReviewFilter, ReviewSort} from '@/records/vendorReviews';
import {signedOut} from '@/store/auth/signedOut';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {
  mapDistributionToBreakdown,
  mapReviewFromApi,
  type RatingBreakdown,
  type VendorReview,
} from './reviewMapping';
import {
  getVendorReviewsAction,
  getVendorReviewsSummaryAction,
  type ReviewsQuery,
} from './vendorReviewsRequests';

export type VendorReviewsState = {
  vendorId: number | null;
  averageRating: number | null;
  totalRatings: number | null;
  totalReviews: number | null;
  breakdown: RatingBreakdown | null;
  showReviewsList: boolean;
  reviews: VendorReview[];
  page: number;
  pageSize: number;
  hasMore: boolean;
  /** What the chips show; `filter` is that of the list, and follows with the answer. */
  selectedFilter: ReviewFilter | null;
  filter: ReviewFilter | null;
  sort: ReviewSort;
  summaryLoading: boolean;
  reviewsLoading: boolean;
  loadingMore: boolean;
  summaryError: boolean;
  reviewsError: boolean;
};

const initialState: VendorReviewsState = {
  vendorId: null,
  averageRating: null,
  totalRatings: null,
  totalReviews: null,
  breakdown: null,
  showReviewsList: true,
  reviews: [],
  page: 1,
  pageSize: 20,
  hasMore: false,
  selectedFilter: null,
  filter: null,
  sort: 'latest',
  summaryLoading: false,
  reviewsLoading: false,
  loadingMore: false,
  summaryError: false,
  reviewsError: false,
};

/** Another vendor's figures must not stand under this one's name while the answer is on its way. */
function turnTo(state: VendorReviewsState, vendorId: number) {
  if (state.vendorId !== vendorId) {
    Object.assign(state, initialState, {vendorId});
  }
}

const isStillWanted = (
  state: VendorReviewsState,
  {vendor_id, filter, sort, page = 1}: ReviewsQuery,
) =>
  state.vendorId === vendor_id &&
  state.selectedFilter === (filter ?? null) &&
  state.sort === sort &&
  (page === 1 || (state.loadingMore && page === state.page + 1));

const vendorReviewsSlice = createSlice({
  name: 'vendorReviews',
  initialState,
  reducers: {resetVendorReviews: () => initialState},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getVendorReviewsSummaryAction.pending, (state, {meta}) => {
        turnTo(state, meta.arg.vendor_id);
        state.summaryLoading = true;
        state.summaryError = false;
      })
      .addCase(getVendorReviewsSummaryAction.fulfilled, (state, {payload, meta}) => {
        if (state.vendorId === meta.arg.vendor_id) {
          state.summaryLoading = false;
          state.averageRating = payload?.average_rating ?? null;
          state.totalRatings = payload?.ratings_count ?? null;
          state.totalReviews = payload?.reviews_count ?? null;
          state.breakdown = mapDistributionToBreakdown(payload?.distribution);
          state.showReviewsList = payload?.show_reviews_list ?? true;
        }
      })
      .addCase(getVendorReviewsSummaryAction.rejected, (state, {meta}) => {
        if (state.vendorId === meta.arg.vendor_id) {
          state.summaryLoading = false;
          state.summaryError = true;
        }
      })
      .addCase(cancelled(getVendorReviewsSummaryAction), state => {
        state.summaryLoading = false;
      })
      .addCase(getVendorReviewsAction.pending, (state, {meta}) => {
        const {vendor_id, filter = null, sort, page = 1} = meta.arg;
        turnTo(state, vendor_id);
        state.reviewsError = false;
        state.loadingMore = page > 1;
        if (page === 1) {
          state.reviewsLoading = true;
          state.selectedFilter = filter;
          state.sort = sort;
        }
      })
      .addCase(getVendorReviewsAction.fulfilled, (state, {payload, meta}) => {
        if (isStillWanted(state, meta.arg)) {
          const reviews = payload.reviews?.map(mapReviewFromApi) ?? [];
          state.reviewsLoading = state.loadingMore = false;
          state.reviews = payload.append ? [...state.reviews, ...reviews] : reviews;
          state.page = payload.page ?? 1;
          state.pageSize = payload.page_size ?? initialState.pageSize;
          state.hasMore = payload.has_more ?? false;
          state.filter = payload.filter;
        }
      })
      .addCase(getVendorReviewsAction.rejected, (state, {meta}) => {
        if (isStillWanted(state, meta.arg)) {
          state.reviewsLoading = state.loadingMore = false;
          state.reviewsError = true;
        }
      })
      .addCase(cancelled(getVendorReviewsAction), state => {
        state.reviewsLoading = state.loadingMore = false;
      });
  },
});

export const {resetVendorReviews} = vendorReviewsSlice.actions;
const selectPartition = joinStore(vendorReviewsSlice);

/** The partition while it is about this vendor, else an empty one. */
export function selectVendorReviews(state: object, vendorId: number) {
  const held = selectPartition(state);
  return held.vendorId === vendorId ? held : initialState;
}
