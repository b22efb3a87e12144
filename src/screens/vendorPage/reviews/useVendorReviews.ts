import {useEffect, useState} from 'react';

import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import type {ReviewFilter, ReviewSort} from '@/records/vendorReviews';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  getVendorReviewsAction,
  getVendorReviewsSummaryAction,
} from '@/store/vendorReviews/vendorReviewsRequests';
import {resetVendorReviews, selectVendorReviews} from '@/store/vendorReviews/vendorReviewsSlice';

type Choice = {filter: ReviewFilter | null; sort: ReviewSort};

/** Loads one vendor's summary and reviews, again with every choice of the chips, and page by page. */
export function useVendorReviews(vendor_id: number) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const held = useAppSelector(state => selectVendorReviews(state, vendor_id));
  const [choice, setChoice] = useState<Choice>({filter: null, sort: 'latest'});
  const query = {vendor_id, ...choice};

  const summary = useLoad(
    signal => dispatch(getVendorReviewsSummaryAction({vendor_id}, {signal})).unwrap(),
    vendor_id,
  );
  const firstPage = useLoad(
    signal => dispatch(getVendorReviewsAction(query, {signal})).unwrap(),
    query,
  );
  useEffect(() => () => void dispatch(resetVendorReviews()), [dispatch]);

  function choose(change: Partial<Choice>) {
    haptic('impactLight');
    setChoice({...choice, ...change});
  }

  return {
    ...held,
    firstPage,
    retry: () => {
      firstPage.retry();
      if (summary.status === 'failed') {
        summary.retry();
      }
    },
    turnSort: () => choose({sort: choice.sort === 'latest' ? 'oldest' : 'latest'}),
    toggleFilter: (filter: ReviewFilter) =>
      choose({filter: filter === choice.filter ? null : filter}),
    loadNextPage: () => {
      const {hasMore, loadingMore, page} = selectVendorReviews(readState(), vendor_id);
      if (firstPage.status === 'ready' && hasMore && !loadingMore) {
        void dispatch(getVendorReviewsAction({...query, page: page + 1}));
      }
    },
  };
}
