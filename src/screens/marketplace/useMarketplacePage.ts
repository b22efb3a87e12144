import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';

import {type PageAddress, useMarketplaceScope, usePageRefresh, usePageRequest} from './scope';

/** A page of the cache. It is asked for when it comes to the front without products. */
export function useMarketplacePage(address: PageAddress) {
  const {pageKey, platform_id} = address;
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const {selectors} = useMarketplaceScope();
  const request = usePageRequest(address);
  const page = useAppSelector(state => selectors.page(state, pageKey));

  useEffect(() => {
    if (isFocused) {
      dispatch(updatePlatformId(platform_id));
    }
  }, [isFocused, platform_id, dispatch]);

  const loadIfDue = useEffectEvent(() => {
    if (!page || (page.page === 0 && !page.loading)) {
      request(1);
    }
  });
  // A new address empties the page. A failure waits for a tap.
  const isDue = !page || (page.page === 0 && !page.loading && !page.error);
  useEffect(() => {
    if (isFocused) {
      loadIfDue();
    }
  }, [isFocused, isDue, pageKey]);

  useRefreshAfterAbsence(usePageRefresh(address), page !== undefined && page.page > 0);

  function loadMore() {
    const held = selectors.page(readState(), pageKey);
    if (held && held.page > 0 && held.hasMore && !held.loading && !held.loadingMore) {
      request(held.page + 1);
    }
  }

  return {page, reload: () => request(1), loadMore};
}
