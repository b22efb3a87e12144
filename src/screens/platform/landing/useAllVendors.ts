import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';

import {PAGE_LENGTH} from '@/constants/listing';
import {useLoad} from '@/hooks/useLoad';
import type {ListingRequest, ListingSection} from '@/records/listing';
import {useNextPage} from '@/screens/platform/shared/vendorList/nextPage';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {vendorAllListAction, vendorsloadMoreAction} from '@/store/listing/listingRequests';
import {resetVendorsrAdapter, selectVendors, vendorsList} from '@/store/listing/vendorsSlice';

/** Loads the list behind "See All", page by page. */
export function useAllVendors(body: ListingRequest) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const edition = useAppSelector(state => state.filter.edition);
  const subject = JSON.stringify([body, edition]);
  // Another such list may open over this one, and takes the partition.
  const [loaded, setLoaded] = useState<{subject: string; ids: string[]}>();
  const isHeld = useAppSelector(
    state => loaded?.subject === subject && selectVendors(state).ids === loaded.ids,
  );
  const isDue = useIsFocused() && !isHeld;
  const [hasMore, setHasMore] = useState(false);

  const {status, failure, retry} = useLoad(
    async signal => {
      if (isDue) {
        dispatch(resetVendorsrAdapter());
        await dispatch(vendorAllListAction(body, {signal})).unwrap();
        setLoaded({subject, ids: selectVendors(readState()).ids});
        setHasMore(isFullPage(vendorsList(readState()).at(-1)));
      }
    },
    {isDue, subject},
  );

  const page = useRef<AbortController>(undefined);
  useEffect(() => () => page.current?.abort(), []);

  const nextPage = useNextPage(() => {
    if (!isHeld || !hasMore || page.current) {
      return undefined;
    }
    page.current = new AbortController();
    const start = selectVendors(readState()).vendorsStart;
    return dispatch(vendorsloadMoreAction({...body, start}, {signal: page.current.signal}))
      .unwrap()
      .then(([section]) => setHasMore(isFullPage(section)))
      .finally(() => {
        page.current = undefined;
      });
  });

  return {
    status: isHeld ? 'ready' : status === 'failed' ? 'failed' : 'loading',
    sections: useAppSelector(vendorsList),
    nextPage,
    failure,
    retry,
  } as const;
}

const isFullPage = (section?: Pick<ListingSection, 'items'>) =>
  (section?.items.length ?? 0) >= PAGE_LENGTH;
