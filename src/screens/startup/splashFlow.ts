import {updateUserData} from '@/store/auth/authSlice';
import {launchMark} from '@/store/splash/launchMark';
import type {SplashData} from '@/store/splash/splashRequests';
import {setWbUrl} from '@/store/splash/splashSlice';
import type {AppStore} from '@/store/store';

import {validateData} from './chooseDeliveryPlace';
import {reportCustomer} from './customerProfile';
import {GetLoadingDetails, type StartPosition} from './findPosition';
import {type FirstRoute, handleNavigation, isOnboardingDue} from './firstRoute';
import {askForStartUp} from './shared/startUpRequest';

/** Pictures that later screens show are on their way before anybody looks at them. */
const setSplashFlow = (store: AppStore, {wbUrl}: SplashData) =>
  store.dispatch(setWbUrl(wbUrl ?? null));

/** Asks for the start-up data of a place and spreads them. Rejects when there are none. */
async function getLoadingDetailsAfterGettingTheLocation(
  store: AppStore,
  position: StartPosition,
): Promise<SplashData> {
  launchMark('dispatch splashScreenAction');
  const startUp = await askForStartUp(store, position).catch((error: unknown) => {
    launchMark('splashScreenAction rejected - holding on splash for retry');
    throw error;
  });
  launchMark('splashScreenAction resolved (4 APIs done)');

  if (startUp.userData) {
    store.dispatch(updateUserData(startUp.userData));
  }
  setSplashFlow(store, startUp);
  // A phone whose storage is full starts all the same.
  await reportCustomer(store.getState(), position).catch(() => {});
  return startUp;
}

/**
 * The road from the launch to the first screen: position, start-up data, delivery place. Always ends
 * with a route, or rejects when the back end cannot be reached, so that the customer can try again.
 */
export async function runSplash(store: AppStore): Promise<FirstRoute> {
  if (await isOnboardingDue()) {
    return {name: 'LanguageOnboardingScreen'};
  }
  const position = await GetLoadingDetails(store);
  if (!position) {
    // The location chooser asks for the start-up data itself, with the place that is chosen there.
    return handleNavigation(undefined, false);
  }
  const startUp = await getLoadingDetailsAfterGettingTheLocation(store, position);
  const hasPlace = await validateData(store, startUp, position);
  const route = await handleNavigation(startUp, hasPlace);
  launchMark(`navigate -> ${route.name === 'Bottom' ? 'Home' : 'InitialAds'}`);
  return route;
}
