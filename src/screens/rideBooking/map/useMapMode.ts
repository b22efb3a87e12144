import {useAppSelector} from '@/store/hooks';
import {RideStep, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

/**
 * What the pin in the middle of the map stands for: a place of the ride, or the exact spot of a pick-up
 * whose price is known. Null while there is no pin.
 */
export type MapMode = 'pickUp' | 'dropOff' | 'spot' | null;

export const useMapMode = (): MapMode =>
  useAppSelector(state => {
    const {step, showPickUpAddressModal, showDropOffAddressModal} = selectRideBooking(state);
    if (step !== RideStep.map) {
      return null;
    }
    return showPickUpAddressModal ? 'pickUp' : showDropOffAddressModal ? 'dropOff' : 'spot';
  });
