import {CommonActions, useNavigation} from '@react-navigation/native';

import {usePresence} from '@/hooks/usePresence';
import type {RideBanner} from '@/records/ride';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {goInviteInfoApi} from '@/store/rideBooking/rideBookingRequests';
import {within} from '@/utils/within';

/** Then the customer may close the loader, and would be led away from what they do next. */
const PATIENCE_MS = 5000;

type Options = {setBusy: (isBusy: boolean) => void; openRiders: () => void};

/** Gives the function that follows a banner of the rides. */
export function useRideBanner({setBusy, openRiders}: Options) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isPresent = usePresence();
  const isForOthers = useAppSelector(state => state.splash.splashData.is_go_book_for_other);

  return async function inviteFriend({navigate_to}: RideBanner) {
    if (!navigate_to) {
      return;
    }
    if (navigate_to === 'RIDE_REFERRAL') {
      setBusy(true);
      // The page waits on by itself, and says when there is nothing to show.
      await within(dispatch(goInviteInfoApi({is_from: 'go'})), PATIENCE_MS);
      setBusy(false);
      if (!isPresent()) {
        return;
      }
    }
    if (navigate_to === 'change_rider' && isForOthers) {
      openRiders();
      return;
    }
    // The back end names the screen; one that does not exist leads nowhere.
    navigation.dispatch(CommonActions.navigate('RIDE_NAVIGATOR', {screen: navigate_to}));
  };
}
