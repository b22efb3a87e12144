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
import {mayTakePosition} from './pickUpHere';
import {addressHere} from './rideAddress';

/**
 * Goes on to the vehicles as soon as both places are known, whoever has set them. Back with the same
 * two, the customer decides.
 */
export function usePlaces({isEditing}: {isEditing: boolean}) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {params} = useRoute();
  const {pickUpAddress, dropAddress, currentLocation, priceRequest} =
    useAppSelector(selectRideBooking);
  const places =
    pickUpAddress && dropAddress
      ? JSON.stringify([pickUpAddress, dropAddress].map(({lat, long}) => [lat, long]))
      : undefined;

  function showVehicles() {
    if (pickUpAddress && dropAddress) {
      dispatch(dropRidePrices());
      dispatch(addAddressSuggestion(dropAddress));
      dispatch(selectStep(RideStep.vehicles));
      // The vehicles' panel tells of a failure.
      void askPrices(dispatch, pickUpAddress, dropAddress);
    }
  }

  /** Not under the fingers of somebody who is typing. */
  const takePosition = useEffectEvent(() => {
    const isFree = !isEditing && !handOffIn(params) && mayTakePosition(readState());
    if (currentLocation && isFree) {
      dispatch(setPickUpAddress(addressHere(currentLocation)));
    }
  });
  useEffect(() => takePosition(), [currentLocation, isEditing]);

  const goOn = useEffectEvent(() => {
    const isReturning = places !== undefined && priceRequest !== null;
    dispatch(setCurrentSnap(isReturning ? 0 : 1));
    if (!isReturning) {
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

  return {hasBoth: places !== undefined, showVehicles};
}
