import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';

import type {RideAddress} from '@/records/ride';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {
  addAddressSuggestion,
  confirmPickUpAddress,
  RideStep,
  selectRideBooking,
  selectStep,
  setDropAddress,
  setLoading,
  setPickUpAddress,
} from '@/store/rideBooking/rideBookingSlice';

import {askPrices} from './askPrices';
import {type Ends, handOffIn} from './openings';

/** A position that is found meanwhile, or a map that settles, may have written over the places. */
const SET_AGAIN_MS = [0, 50, 200];

const isAt = (held: RideAddress | null, given: RideAddress) =>
  held !== null && Number(held.lat) === given.lat && Number(held.long) === given.long;

/** Turns two places that came with the opening into priced vehicles. Each opening counts once. */
export function useHandOff(params: object | undefined) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const used = useRef<object>(undefined);

  const takePlaces = useCallback(
    ({pickUp, dropOff}: Ends) => {
      const setPlaces = () => {
        dispatch(setPickUpAddress(pickUp));
        dispatch(setDropAddress(dropOff));
      };
      setPlaces();
      dispatch(confirmPickUpAddress(null));
      dispatch(addAddressSuggestion(dropOff));
      dispatch(selectStep(RideStep.vehicles));
      dispatch(setLoading(true));
      const isStillThere = () => selectRideBooking(readState()).step === RideStep.vehicles;
      // A failed price shows in the vehicles' panel. A later step has a loader of its own.
      void askPrices(dispatch, pickUp, dropOff).then(
        () => isStillThere() && dispatch(setLoading(false)),
      );
      return SET_AGAIN_MS.map(wait => setTimeout(() => isStillThere() && setPlaces(), wait));
    },
    [dispatch, readState],
  );

  useFocusEffect(
    useCallback(() => {
      const ends = handOffIn(params);
      if (!ends || used.current === params) {
        return undefined;
      }
      used.current = params;
      const {step, pickUpAddress, dropAddress} = selectRideBooking(readState());
      const isUnderWay =
        step >= RideStep.vehicles &&
        isAt(pickUpAddress, ends.pickUp) &&
        isAt(dropAddress, ends.dropOff);
      const timers = isUnderWay ? [] : takePlaces(ends);
      return () => timers.forEach(clearTimeout);
    }, [params, readState, takePlaces]),
  );
}
