import {StackActions, useNavigation} from '@react-navigation/native';

import {TripStatus} from '@/constants/trip';
import type {Trip} from '@/records/ride';
import {useAppSelector} from '@/store/hooks';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

/**
 * Starts the booking of a ride between the same two places, in place of the trip's own pages. One that has
 * not taken place is for the same rider again.
 */
export function useBookAgain() {
  const navigation = useNavigation();
  const {id, status} = useAppSelector(selectTrip)?.trip ?? {};
  const again = status === TripStatus.COMPLETED ? undefined : id;
  return (ride: Trip['ride']) => {
    const rides = navigation.getParent() ?? navigation;
    const params = {pickUp: ride?.pickUp, dropOff: ride?.dropOff, isMovaroAI: true, again};
    rides.dispatch(StackActions.replace('RIDE_NAVIGATOR', {screen: 'Ride', params}));
  };
}
