import {useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  addAddressSuggestion,
  dropRidePrices,
  RideStep,
  selectRideBooking,
  selectStep,
  setCurrentSnap,
  setFocusedField,
  setPickUpAddress,
} from '@/store/rideBooking/rideBookingSlice';

import {askPrices} from './askPrices';
import {handOffIn} from './openings';
import {addressHere} from './rideAddress';
import type {RideSearch} from './search/useRideSearch';

/**
 * Goes on to the vehicles as soon as both places are known, whoever has set them. Back with the same
 * two, the customer decides.
 */
export function usePlaces({edited}: Pick<RideSearch, 'edited'>) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {params} = useRoute();
  const {pickUpAddress, dropAddress, lookUps, currentLocation, priceRequest} =
    useAppSelector(selectRideBooking);
  const places =
    pickUpAddress && dropAddress
      ? JSON.stringify([pickUpAddress, dropAddress].map(({lat, long}) => [lat, long]))
      : undefined;

  function showVehicles() {
    // The position may have changed the pick-up since the last drawing.
    const {pickUpAddress: pickUp, dropAddress: dropOff} = selectRideBooking(readState());
    if (pickUp && dropOff) {
      dispatch(dropRidePrices());
      dispatch(addAddressSuggestion(dropOff));
      dispatch(selectStep(RideStep.vehicles));
      // The vehicles' panel tells of a failure.
      void askPrices(dispatch, pickUp, dropOff);
    }
  }

  /** Also when it has been forgotten, but never in place of a pick-up that is chosen or being chosen. */
  const isChoosingPickUp = edited === 'PICK' || lookUps.PICK !== undefined;
  const isLookingUp = Object.values(lookUps).some(Boolean);
  const takePosition = useEffectEvent(() => {
    const {pickUpAddress: pickUp, focusedField} = selectRideBooking(readState());
    const isChosen = pickUp !== null && !pickUp.currentLocation;
    if (!isChoosingPickUp && !isChosen && !handOffIn(params)) {
      dispatch(setPickUpAddress(currentLocation && addressHere(currentLocation)));
      if (!currentLocation) {
        // Nothing has been chosen, so the same field is next.
        dispatch(setFocusedField(focusedField));
      }
    }
  });
  useEffect(() => takePosition(), [currentLocation, isChoosingPickUp]);

  const goOn = useEffectEvent(() => {
    const isReturning = places !== undefined && priceRequest !== null;
    dispatch(setCurrentSnap(isReturning ? 0 : 1));
    if (!isReturning && !edited && !isLookingUp) {
      showVehicles();
    }
  });
  useEffect(() => goOn(), [places]);

  const enterMissing = useEffectEvent(() => {
    if (pickUpAddress && !dropAddress) {
      dispatch(setFocusedField('DROP'));
    }
  });
  useEffect(() => enterMissing(), []);

  return {hasBoth: places !== undefined, isLookingUp, showVehicles};
}
