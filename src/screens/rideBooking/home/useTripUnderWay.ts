import {StackActions, useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {firstScreen} from '@/screens/rideBooking/openings';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';
import {recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';

/**
 * The rides may open before anybody knows that one is under way, such as by a link that starts the app.
 * Then its trip takes this page's place, unless the customer has gone on.
 */
export function useTripUnderWay() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const history = useAppSelector(selectRidesHistory);
  const {reply} = useLoad(async signal =>
    history ? null : dispatch(ridesHistoryAPI(recentRides(), {signal})).unwrap(),
  );
  useEffect(() => {
    const {name, params} = firstScreen(reply ?? null, undefined);
    if (isFocused && name === 'RideTrackingMap') {
      navigation.dispatch(StackActions.replace(name, params));
    }
  }, [isFocused, navigation, reply]);
}
