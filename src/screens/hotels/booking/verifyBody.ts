import type {HotelCheck} from '@/records/hotel';
import type {HotelVerifyBody} from '@/records/routes/hotels';
import {type HotelBookingState, sentHotelId} from '@/store/hotelBooking/hotelBookingSlice';

/** `accepted` is the check whose new price the customer has agreed to. */
export function verifyBody(
  booking: HotelBookingState,
  accepted: HotelCheck | null,
  newSessionId: () => string,
): HotelVerifyBody {
  const {selected_item: hotel, selectedOptions: option} = booking;
  return {
    hotel_id: hotel ? sentHotelId(hotel) : '',
    token: booking.roomApiToken,
    session_id: booking.sessionId || newSessionId(),
    // A supplier tells its rooms by hashes; without one they are told by references.
    ...(hotel?.provider
      ? {book_hash: option?.book_hash, match_hash: option?.match_hash}
      : {recommendation_id: option?.recommendationId, rates: option?.rateId}),
    ...(accepted && {prebook_hash: accepted.prebook_hash, accepted_price_change: true}),
    checkIn: booking.checkInDate,
    checkOut: booking.checkOutDate,
  };
}
