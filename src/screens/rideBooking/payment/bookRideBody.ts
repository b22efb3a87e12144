import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {rideFields} from '@/payment/rides/rideWire';
import type {Payment} from '@/payment/types';
import type {RideAddress, RideBookingOptions} from '@/records/ride';
import type {BookRideBody} from '@/records/routes/rides';
import type {RideBookingState} from '@/store/rideBooking/rideBookingSlice';

type Places = Pick<RideBookingState, 'pickUpAddress' | 'confirmPickUp' | 'dropAddress'>;

const pointOf = (address: RideAddress | null) => ({
  lat: Number(address?.lat),
  lng: Number(address?.long),
});

/** The ends of the ride that is priced: the spot confirmed on the map counts before the one searched for. */
export const endsOf = ({pickUpAddress, confirmPickUp, dropAddress}: Places) => ({
  final_pickup_location: pointOf(confirmPickUp ?? pickUpAddress),
  final_dropoff_location: pointOf(dropAddress),
});

/** `coupon_code` is the one that `booking` was priced with. */
export function bookRideBody(
  ride: RideBookingState,
  booking: RideBookingOptions,
  paying: Payment,
  coupon_code: string,
): BookRideBody {
  const {createdUser: rider, rideOption} = ride;
  const {token, ...fields} = rideFields(paying);
  return {
    fare_id: booking.fare.id,
    ref_trip_id: booking.trip.id,
    vehicle_id: rideOption?.id ?? null,
    coupon_code,
    payment: {
      ...fields,
      token: paying.savedCardToken || token,
      save_card: paying.save_card,
      amount: booking.total_amount,
    },
    language_id: isRTL() ? ARABIC : ENGLISH,
    ...endsOf(ride),
    recipient: rider && {
      contactId: rider.id ?? null,
      displayName: rider.display_name,
      phoneE164: rider.phone_e164,
      channelPreference: 'SMS',
    },
  };
}
