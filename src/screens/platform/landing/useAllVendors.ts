import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';

import {PlatformType} from '@/constants/enumerations';
import {PAGE_LENGTH} from '@/constants/listing';
import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {ListingRequest, Section} from '@/records/listing';
import {getCoordsSoon} from '@/screens/coffeeStamps/shared/stampLocation';
import {useNextPage} from '@/screens/platform/shared/vendorList/nextPage';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {vendorAllListAction, vendorsloadMoreAction} from '@/store/listing/listingRequests';
import {nextStart} from '@/store/listing/sections';
import {
  resetVendorsrAdapter,
  selectVendors,
  setVendorFilterStartAction,
  vendorsList,
} from '@/store/listing/vendorsSlice';

/** Cafés are listed around the customer, as on their landing, and not around the delivery place. */
async function aroundCustomer(body: ListingRequest): Promise<ListingRequest> {
  const {latitude, longitude} = await getCoordsSoon();
  return {...body, latitude, longitude};
}

/** Loads the list behind "See All", page by page. */
export function useAllVendors(body: ListingRequest) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const edition = useAppSelector(state => state.filter.edition);
  const subject = JSON.stringify([body, edition]);
  // Another such list may open over this one, and takes the partition.
  const [loaded, setLoaded] = useState<{subject: string; ids: string[]; sent: ListingRequest}>();
  const isLoaded = useAppSelector(
    state => loaded?.subject === subject && selectVendors(state).ids === loaded.ids,
  );
  // The next refresh may begin before the one that it replaces has ended.
  const [refreshing, setRefreshing] = useState(0);
  const isHeld = isLoaded || refreshing > 0;
  const isDue = useIsFocused() && !isHeld;
  const [hasMore, setHasMore] = useState(false);

  async function load(sent: ListingRequest, signal: AbortSignal, end = PAGE_LENGTH) {
    await dispatch(vendorAllListAction({...sent, end}, {signal})).unwrap();
    setLoaded({subject, ids: selectVendors(readState()).ids, sent});
    const last = vendorsList(readState()).at(-1);
    setHasMore(isFullPage(last));
    dispatch(setVendorFilterStartAction(nextStart(end, last)));
  }
  const {status, failure, retry} = useLoad(
    async signal => {
      if (isDue) {
        const sent = body.platform_id === PlatformType.COFFEE ? await aroundCustomer(body) : body;
        if (signal.aborted) {
          return;
        }
        dispatch(resetVendorsrAdapter());
        await load(sent, signal);
      }
    },
    {isDue, subject},
  );

  const page = useRef<AbortController>(undefined);
  useEffect(() => () => page.current?.abort(), []);

  // The old vendors stay in sight while as many new ones take their place in the store.
  useRefreshAfterAbsence(async signal => {
    page.current?.abort();
    setRefreshing(count => count + 1);
    const {vendorsStart} = selectVendors(readState());
    await load(loaded?.sent ?? body, signal, vendorsStart).finally(() =>
      setRefreshing(count => count - 1),
    );
  }, isHeld);

  const nextPage = useNextPage(() => {
    if (!loaded || !isHeld || !hasMore || page.current) {
      return undefined;
    }
    page.current = new AbortController();
    const start = selectVendors(readState()).vendorsStart;
    return dispatch(vendorsloadMoreAction({...loaded.sent, start}, {signal: page.current.signal}))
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

const isFullPage = (section?: Section) => (section?.sentCount ?? 0) >= PAGE_LENGTH;
