import {isRTL} from '@/device/direction';
import type {RideAddress} from '@/records/ride';
import {estimatedQuotesAPI, estimatedRouteAPI} from '@/store/rideBooking/rideBookingRequests';
import {pairOf} from '@/store/rideBooking/rideBookingSlice';
import type {AppDispatch} from '@/store/store';

import {latLngOf} from './rideAddress';

/**
 * Asks for the road between two places and for the price of each vehicle. Rejects as soon as one of
 * them fails; the store has then kept what is to be shown of it.
 */
export const askPrices = (dispatch: AppDispatch, pickUp: RideAddress, dropOff: RideAddress) =>
  Promise.all([
    dispatch(
      estimatedRouteAPI({
        origin: pairOf(pickUp),
        destination: pairOf(dropOff),
        points: true,
        address: true,
      }),
    ).unwrap(),
    dispatch(
      estimatedQuotesAPI({
        pickup_location: latLngOf(pickUp),
        dropoff_location: latLngOf(dropOff),
        currency: 'QAR',
        save_location: false,
        trip_id: null,
        lang: isRTL() ? 'ar' : 'en',
      }),
    ).unwrap(),
  ]);
