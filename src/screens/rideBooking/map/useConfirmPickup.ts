import {useEffect, useRef} from 'react';

import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {RideAddress} from '@/records/ride';
import type {PinAddress} from '@/screens/location/shared/usePinAddress';
import {latLngOf} from '@/screens/rideBooking/rideAddress';
import AnalyticService from '@/services/analytics/AnalyticService';
import {isEmptyAnswer, wordsOr} from '@/services/api/errors';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {initializeTripAPI} from '@/store/rideBooking/rideBookingRequests';
import {
  confirmPickUpAddress,
  dropRidePrices,
  RideStep,
  selectRideBooking,
  selectStep,
  setDropAddress,
  setLoading,
  setPickUpAddress,
  setShowDropOffAddressModal,
  setShowPickUpAddressModel,
  setShowPickUpAndDropOffModal,
} from '@/store/rideBooking/rideBookingSlice';

import {rideAddressAt} from './rideAddressAt';
import type {MapMode} from './useMapMode';

const PAYMENT_MS = 1500;

/** Takes the place under the pin: as an end of the ride, or as the exact spot of the pick-up. */
export function useConfirmPickup(mode: NonNullable<MapMode>, pin: PinAddress) {
  const text = useText();
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const {send, isBusy} = useSend();
  const {dropAddress, fare, rideOption, bookingCode} = useAppSelector(selectRideBooking);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const request = useRef<{abort: () => void}>(undefined);
  // Whatever closes the panel leaves no loader, and no answer that would replace a later one.
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      request.current?.abort();
      dispatch(setLoading(false));
    },
    [dispatch],
  );

  function selectAddress() {
    dispatch(setShowPickUpAddressModel(false));
    dispatch(setShowDropOffAddressModal(false));
    dispatch(selectStep(RideStep.places));
    dispatch(setShowPickUpAndDropOffModal(true));
  }

  async function initializeTrip(pickUp: RideAddress, dropOff: RideAddress) {
    dispatch(setLoading(true));
    await send({
      request: () => {
        const asked = dispatch(
          initializeTripAPI({
            final_pickup_location: latLngOf(pickUp),
            final_dropoff_location: latLngOf(dropOff),
            fare_id: fare?.id ?? null,
            vehicle_id: rideOption?.id ?? null,
            pickup_address: pickUp.title,
            drop_off_address: dropOff.title,
            // Back from the payment, to correct the spot, or because the price had ended.
            ...(bookingCode && {coupon_code: bookingCode}),
          }),
        );
        request.current = asked;
        return asked.unwrap();
      },
      onDone: () => {
        timer.current = setTimeout(() => dispatch(selectStep(RideStep.payment)), PAYMENT_MS);
      },
      onFailed: (message, error) => {
        const words = isEmptyAnswer(error)
          ? wordsOr(message, text('ride_session_over', 'Session time out'))
          : message;
        notice(words, {isDismissible: true});
        dispatch(dropRidePrices());
      },
    });
    if (!timer.current) {
      dispatch(setLoading(false));
    }
  }

  function confirmSelection() {
    haptic('impactLight');
    const place = rideAddressAt(pin);
    const address = {...place, title: place.title || text('pinned_place', 'Place on the map')};
    const told = {lat: address.lat, lng: address.long, addressShort: address.title};
    if (mode === 'pickUp') {
      dispatch(setPickUpAddress(address));
      selectAddress();
    } else if (mode === 'dropOff') {
      AnalyticService.recordEvent('go_booking_dropoff_confirmed', null, {
        ...told,
        screen_name: 'select_dropoff',
      });
      dispatch(setDropAddress(address));
      selectAddress();
    } else if (dropAddress) {
      AnalyticService.recordEvent('go_booking_pickup_confirmed', null, {
        screen_name: 'select_pickup',
        ...told,
      });
      dispatch(confirmPickUpAddress(address));
      void initializeTrip(address, dropAddress);
    }
  }
  return {confirmSelection, isBusy};
}
