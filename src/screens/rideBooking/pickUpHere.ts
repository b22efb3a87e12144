import {RideStep, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

/**
 * Whether a position may become the pick-up: only while places are chosen, and never in place of one
 * that the customer has chosen.
 */
export function mayTakePosition(state: object): boolean {
  const {step, pickUpAddress, myAddressesList} = selectRideBooking(state);
  const isOwn = myAddressesList.some(
    ({latitude, longitude}) => latitude === pickUpAddress?.lat && longitude === pickUpAddress.long,
  );
  return step === RideStep.places && (pickUpAddress === null || isOwn);
}
