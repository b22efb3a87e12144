import {isRTL} from '@/device/direction';
import type {RideAddress} from '@/records/ride';
import {estimatedQuotesAPI, estimatedRouteAPI} from '@/store/rideBooking/rideBookingRequests';
import {pairOf} from '@/store/rideBooking/rideBookingSlice';
import type {AppDispatch} from '@/store/store';

import {latLngOf} from './rideAddress';

type Ends = [pickUp: RideAddress, dropOff: RideAddress];

const fetchRoutes = (dispatch: AppDispatch, [pickUp, dropOff]: Ends) =>
  dispatch(
    estimatedRouteAPI({
      origin: pairOf(pickUp),
      destination: pairOf(dropOff),
      points: true,
      address: true,
    }),
  ).unwrap();

const fetchEstimate = (dispatch: AppDispatch, [pickUp, dropOff]: Ends) =>
  dispatch(
    estimatedQuotesAPI({
      pickup_location: latLngOf(pickUp),
      dropoff_location: latLngOf(dropOff),
      currency: 'QAR',
      save_location: false,
      trip_id: null,
      lang: isRTL() ? 'ar' : 'en',
    }),
  ).unwrap();

/**
 * Asks for the road between two places and for the price of each vehicle. Resolves when both are there,
 * or one has failed: what the customer has to know of a failure is then in the store.
 */
export async function askPrices(dispatch: AppDispatch, ...ends: Ends) {
  await Promise.all([fetchRoutes(dispatch, ends), fetchEstimate(dispatch, ends)]).catch(() => {});
}
