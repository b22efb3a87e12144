import {RideStep, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

/** Otherwise it is missing, or where the customer stands. */
export function isPickUpChosen(state: object): boolean {
  const {pickUpAddress, myAddressesList} = selectRideBooking(state);
  const isOwn = myAddressesList.some(
    ({latitude, longitude}) => latitude === pickUpAddress?.lat && longitude === pickUpAddress.long,
  );
  return pickUpAddress !== null && !isOwn;
}

/**
 * Whether a position may become the pick-up: only while places are chosen, and never in place of one
 * that the customer has chosen.
 */
export const mayTakePosition = (state: object): boolean =>
  selectRideBooking(state).step === RideStep.places && !isPickUpChosen(state);
