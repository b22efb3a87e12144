import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect, useEffectEvent, useRef} from 'react';

import {useSend} from '@/hooks/useSend';
import type {RideParams} from '@/navigation/verticalParams';
import {rideTripSummary} from '@/records/rideHistory';
import {endsIn, tripAgainIn} from '@/screens/rideBooking/openings';
import {useAppDispatch} from '@/store/hooks';
import {getRideToRepeat} from '@/store/rideBooking/rideBookingRequests';

/**
 * Who opens the rides with a trip wants to drive it again: the booking opens with its two places. A trip
 * from a list has none and is asked for first.
 */
export function useRideAgain(params: object | undefined) {
  const navigation = useNavigation<StackNavigationProp<RideParams>>();
  const dispatch = useAppDispatch();
  const {send, isBusy} = useSend();
  const used = useRef<object>(undefined);

  const open = (given: unknown) => {
    const ends = endsIn(given);
    if (ends) {
      const [pickup, dropoff] = [ends.pickUp, ends.dropOff];
      const again = tripAgainIn(given);
      navigation.navigate('RIDE_Home', {isMovaroAI: true, pickup, dropoff, again});
    }
    return ends !== null;
  };
  const start = useEffectEvent(() => {
    // A tile that opens the rides has an id too, but no state of a trip.
    const {id: tripId, status} = rideTripSummary.read(params) ?? {};
    if (used.current === params || open(params) || !tripId || !status?.progress) {
      return;
    }
    void send({
      request: () => dispatch(getRideToRepeat({tripId})).unwrap(),
      onDone: ({ride}) => open(ride),
    });
  });
  useEffect(() => {
    start();
    used.current = params;
  }, [params]);
  return isBusy;
}
