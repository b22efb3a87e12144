import {useSnackbar} from '@/components/feedback';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {RideBookingOptions} from '@/records/ride';
import {usePromoCode} from '@/screens/checkout/shared/sections/promo/usePromoCode';
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {reportIfOwnFault} from '@/services/reportError';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {initializeTripAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

import {endsOf} from './bookRideBody';

/** The ride's voucher. Each code prices the ride anew, so that total and code always change together. */
export function useRideCode(booking: RideBookingOptions) {
  const text = useText();
  const notice = useNotice();
  const {openSnackbar} = useSnackbar();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isPresent = usePresence();
  const {send, isBusy} = useSend();

  function confirmOrder(coupon_code: string) {
    const ride = selectRideBooking(readState());
    return dispatch(
      initializeTripAPI({
        ...endsOf(ride),
        fare_id: ride.fare?.id ?? null,
        vehicle_id: ride.rideOption?.id ?? null,
        pickup_address: (ride.confirmPickUp ?? ride.pickUpAddress)?.title ?? '',
        drop_off_address: ride.dropAddress?.title ?? '',
        coupon_code,
      }),
    ).unwrap();
  }

  const promo = usePromoCode({
    hasCoupon: booking.coupon === true,
    known: useAppSelector(state => selectRideBooking(state).bookingCode),
    async verify(code) {
      try {
        const {coupon, isOnPromoCode, popup_message} = await confirmOrder(code);
        const isRefused = code !== '' && !coupon;
        const message =
          popup_message || (isRefused ? text('please_enter_valid_coupon', 'Invalid code') : '');
        if (isPresent() && isOnPromoCode && message) {
          openSnackbar({
            position: 'top',
            variant: coupon ? 'success' : 'error',
            message,
            button: {label: text('OK', 'Ok'), variant: 'default'},
          });
        }
        promo.closeEntry();
        return isRefused ? undefined : {};
      } catch (error) {
        reportIfOwnFault('Pricing a ride with a code', error);
        if (isPresent() && !isCancelled(error)) {
          notice(replyText(error, text('please_enter_valid_coupon')), {isDismissible: true});
        }
        promo.closeEntry();
        return undefined;
      }
    },
  });
  /** After a refused booking: the wallet may hold less by now. One that fails changes nothing. */
  const reprice = () =>
    isPresent() &&
    send({
      request: () => confirmOrder(promo.appliedPromoCode),
      onFailed() {},
    });

  return {...promo, promoApplying: promo.promoApplying || isBusy, reprice};
}
