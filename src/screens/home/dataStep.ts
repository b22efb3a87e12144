import {PAGE_LENGTH} from '@/constants/listing';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import {setAnalyticsProfile} from '@/screens/platform/shared/setAnalyticsProfile';
import {getLandingDetailsAction} from '@/store/home/landingRequests';
import {setFilterStartAction} from '@/store/listing/filterSlice';
import {HOME_LISTING, loadListing, renewListing} from '@/store/listing/listingSteps';
import type {AppThunk} from '@/store/store';

/** Searches that an earlier version stored are dropped, once. */
async function ClearRecents() {
  try {
    if (!(await storage.getItem(STORAGE_KEYS.recentSearchesCleared))) {
      await storage.removeItem(STORAGE_KEYS.recentSearches);
      await storage.setItem(STORAGE_KEYS.recentSearchesCleared, 'true');
    }
  } catch (error) {
    console.warn('Error clearing recents:', error);
  }
}

type Job = {unwrap: () => Promise<unknown>; abort: () => void};

/**
 * One job at a time. Whoever asks while it runs gets one further run after it, shared with all others. A
 * job that hangs makes way for them.
 */
function inTurn(begin: () => Job) {
  let running: Promise<unknown> | undefined;
  let waiting: Promise<unknown> | undefined;
  let makeWay = () => {};
  function start() {
    waiting = undefined;
    const job = begin();
    let isLate = false;
    makeWay = () => isLate && waiting && job.abort();
    const patience = setTimeout(() => {
      isLate = true;
      makeWay();
    }, LONG_WAIT_MS);
    running = job.unwrap().finally(() => {
      clearTimeout(patience);
      running = undefined;
    });
    return running;
  }
  return () => {
    waiting ??= running?.then(start, start);
    makeWay();
    return waiting ?? start();
  };
}

type Options = {
  force?: boolean;
  /** The customer stays at their place among the vendors. */
  renews?: boolean;
};
type Loads = {landing: Promise<unknown>; listing: Promise<unknown>};

/** Gives home's data step, `getLandingDetails`. Its landing fetches never overlap. */
export const createDataStep =
  (): AppThunk<(options?: Options) => Loads> => (dispatch, getState) => {
    const fetchLanding = inTurn(() => dispatch(getLandingDetailsAction()));
    return function getLandingDetails({force = false, renews = false} = {}) {
      const isWanted = force || getState().home.landingData.length === 0;
      const landing = isWanted ? fetchLanding() : Promise.resolve();
      if (!renews) {
        dispatch(setFilterStartAction(PAGE_LENGTH));
      }
      const listing = dispatch((renews ? renewListing : loadListing)(HOME_LISTING));
      dispatch(setAnalyticsProfile);
      void ClearRecents();
      return {landing, listing};
    };
  };
