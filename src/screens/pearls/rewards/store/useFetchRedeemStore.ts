import {useEffect, useState} from 'react';

import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {pearlStoreAction} from '@/store/pearls/clubRequests';
import {
  selectInViewTierDetails,
  selectPearlStore,
  selectPearlStoreFilters,
  selectPearlStoreHasMore,
} from '@/store/pearls/pearlsSelectors';
import {resetHasMore, resetStore} from '@/store/pearls/pearlsSlice';
import {wp} from '@/utils/sizing';

export const layoutConfig = Object.freeze({NUM_COLUMNS: 2, GAP: wp(8), PADDING: wp(16)});

const PAGE_SIZE = layoutConfig.NUM_COLUMNS * 8;

const buildRedeemStoreParams = (tier_id: number, page: number, selected: number[]) => ({
  tier_id,
  start: (page - 1) * PAGE_SIZE,
  limit: PAGE_SIZE,
  ...(selected.length > 0 && {filter_id: [...selected].sort((one, other) => one - other)}),
});

/** The store's pages. A change of chips or tier cancels the running page, and so does leaving. */
export function useFetchRedeemStore() {
  const dispatch = useAppDispatch();
  const tierId = useAppSelector(
    state => selectInViewTierDetails(state)?.id ?? PEARL_TIER_LEVEL.BRONZE,
  );
  const redeemStoreItems = useAppSelector(selectPearlStore);
  const filters = useAppSelector(selectPearlStoreFilters);
  const hasMore = useAppSelector(selectPearlStoreHasMore);
  const [selected, setSelected] = useState<number[]>([]);
  const [paging, setPaging] = useState({tierId, page: 1});
  if (paging.tierId !== tierId) {
    setPaging({tierId, page: 1});
  }
  const {page} = paging;

  const params = buildRedeemStoreParams(tierId, page, selected);
  const {status, failure, retry} = useLoad(
    signal => dispatch(pearlStoreAction(params, {signal})).unwrap(),
    params,
  );
  useEffect(() => () => void dispatch(resetStore()), [dispatch]);

  return {
    redeemStoreItems,
    filters,
    // The partition's flags follow one drawing later, in which the former chips' rewards would show.
    loading: status === 'loading' && page === 1,
    isFetching: status === 'loading',
    failed: status === 'failed' && {isFirstPage: page === 1, message: failure, retry},
    isActiveFilter: (id: number) => selected.includes(id),
    onFilterPress: (id: number) => {
      haptic('impactLight');
      setSelected(ids => (ids.includes(id) ? ids.filter(one => one !== id) : [...ids, id]));
      setPaging({tierId, page: 1});
      dispatch(resetHasMore());
    },
    /** A failed page is never stepped over: it waits for `failed.retry`. */
    onLoadMore: () => {
      if (status === 'ready' && hasMore) {
        setPaging({tierId, page: page + 1});
      }
    },
  };
}
