import {StackActions, useNavigation} from '@react-navigation/native';

import type {Trip} from '@/records/ride';

/** Starts the booking of a ride between the same two places, in place of the trip's own pages. */
export function useBookAgain() {
  const navigation = useNavigation();
  return (ride: Trip['ride']) => {
    const rides = navigation.getParent() ?? navigation;
    const params = {pickUp: ride?.pickUp, dropOff: ride?.dropOff, isMovaroAI: true};
    rides.dispatch(StackActions.replace('RIDE_NAVIGATOR', {screen: 'Ride', params}));
  };
}
