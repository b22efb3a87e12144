import {askRidesEarly} from '@/store/rideBooking/rideHistoryRequests';
import {launchMark} from '@/store/splash/launchMark';
import type {AppThunk} from '@/store/store';

import {validateData} from './chooseDeliveryPlace';
import {GetLoadingDetails} from './findPosition';
import {type FirstRoute, handleNavigation, isOnboardingDue} from './firstRoute';
import {getLoadingDetailsAfterGettingTheLocation} from './shared/startUpRequest';

/**
 * From the launch to the first screen: position, start-up data, delivery place. Ends with a route, or
 * rejects when the back end cannot be reached, so that the customer can try again.
 */
export const runSplash = (): AppThunk<Promise<FirstRoute>> => async (dispatch, getState) => {
  if (await isOnboardingDue()) {
    return {name: 'LanguageOnboardingScreen'};
  }
  const position = await GetLoadingDetails({dispatch, getState});
  if (!position) {
    // The location chooser asks for the start-up data itself, with the place that is chosen there.
    return handleNavigation(undefined, false);
  }
  const startUp = await dispatch(getLoadingDetailsAfterGettingTheLocation(position));
  if (startUp.isGoEnabled && getState().auth.isLogin) {
    // The card of a ride under way is there with home's rows then, and does not push them down.
    dispatch(askRidesEarly());
  }
  const hasPlace = await dispatch(validateData(startUp, position));
  const route = await handleNavigation(startUp, hasPlace);
  launchMark(`navigate -> ${route.name === 'Bottom' ? 'Home' : 'InitialAds'}`);
  return route;
};
