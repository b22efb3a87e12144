import {CommonActions, useNavigation} from '@react-navigation/native';

import {usePresence} from '@/hooks/usePresence';
import type {RideBanner} from '@/records/ride';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {goInviteInfoApi} from '@/store/rideBooking/rideBookingRequests';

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
      // The page says by itself when there is nothing to show.
      await dispatch(goInviteInfoApi({is_from: 'go'}));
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
