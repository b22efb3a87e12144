import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';

import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {ListingSection} from '@/records/listing';
import {useNextPage} from '@/screens/platform/shared/vendorList/nextPage';
import {usePlatformListingRedux} from '@/screens/platform/usePlatformListingRedux';
import {useListingFailure} from '@/shop/listingTarget';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  type ListingTarget,
  loadListing,
  loadNextPage,
  renewListing,
  selectHasNextPage,
} from '@/store/listing/listingSteps';
import {within} from '@/utils/within';

/** Loads a landing once for each customer and place, while it is in front and holds its partition. */
export function useLandingSections(target: ListingTarget, isHeld: boolean) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const tellFailure = useListingFailure();
  const {isScoped, actions, sortAndDefaultSelector} = usePlatformListingRedux();
  const edition = useAppSelector(state => JSON.stringify([state.filter.edition, target.extra]));
  const [loadedEdition, setLoadedEdition] = useState<string>();
  const [refreshing, setRefreshing] = useState(false);
  const isLoaded = loadedEdition === edition;
  const isDue = useIsFocused() && isHeld && !isLoaded;

  const {status, failure, retry} = useLoad(
    async signal => {
      if (isDue) {
        await dispatch(loadListing(target, signal));
        setLoadedEdition(edition);
        // The general landing's mark is home's too, and home has still to load.
        if (isScoped) {
          dispatch(actions.setListingHomeIsLoading(false));
        }
      }
    },
    {isDue, edition},
  );
  useRefreshAfterAbsence(signal => dispatch(renewListing(target, signal)), isHeld && isLoaded);

  // A covered or closing landing goes on showing its own sections, and so keeps its place in them.
  const held = useAppSelector(state => (isHeld ? sortAndDefaultSelector(state) : undefined));
  const [sections, setSections] = useState<ListingSection[]>([]);
  if (held && held !== sections) {
    setSections(held);
  }

  const nextPage = useNextPage(() =>
    isHeld && selectHasNextPage(readState(), target) ? dispatch(loadNextPage(target)) : undefined,
  );

  return {
    status: isLoaded ? 'ready' : status === 'failed' ? 'failed' : 'loading',
    sections,
    failure,
    retry,
    refreshing,
    nextPage,
    refresh: () => {
      setRefreshing(true);
      const request = dispatch(loadListing(target)).catch(tellFailure);
      // While the list turns, it cannot be pulled again.
      void within(request, LONG_WAIT_MS).finally(() => setRefreshing(false));
    },
  } as const;
}
