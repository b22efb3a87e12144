import {PAGE_LENGTH} from '@/constants/listing';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {setAnalyticsProfile} from '@/screens/platform/shared/setAnalyticsProfile';
import {getLandingDetailsAction} from '@/store/home/landingRequests';
import {setFilterStartAction} from '@/store/listing/filterSlice';
import {HOME_LISTING, loadListing} from '@/store/listing/listingSteps';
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

/** One job at a time. Whoever asks while it runs gets one further run after it, shared with all others. */
function inTurn(job: () => Promise<unknown>) {
  let running: Promise<unknown> | undefined;
  let waiting: Promise<unknown> | undefined;
  function start() {
    waiting = undefined;
    running = job().finally(() => (running = undefined));
    return running;
  }
  return () => waiting ?? (running ? (waiting = running.then(start, start)) : start());
}

type Loads = {landing: Promise<unknown>; listing: Promise<unknown>};

/** Gives home's data step, `getLandingDetails`. Its landing fetches never overlap. */
export const createDataStep =
  (): AppThunk<(options?: {force?: boolean}) => Loads> => (dispatch, getState) => {
    const fetchLanding = inTurn(() => dispatch(getLandingDetailsAction()).unwrap());
    return function getLandingDetails({force = false} = {}) {
      const {landingData, Loading} = getState().home;
      const isWanted = force || (landingData.length === 0 && !Loading);
      const landing = isWanted ? fetchLanding() : Promise.resolve();
      dispatch(setFilterStartAction(PAGE_LENGTH));
      const listing = dispatch(loadListing(HOME_LISTING));
      dispatch(setAnalyticsProfile);
      void ClearRecents();
      return {landing, listing};
    };
  };
