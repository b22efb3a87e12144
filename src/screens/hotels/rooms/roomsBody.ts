import type {HotelRoomsBody} from '@/records/routes/hotels';
import {type HotelBookingState, sentHotelId} from '@/store/hotelBooking/hotelBookingSlice';

export function roomsBody(booking: HotelBookingState, newSessionId: () => string): HotelRoomsBody {
  const {selected_item: hotel, countryId, selectedSuggestion} = booking;
  const {icon: _, ...suggestion} = selectedSuggestion;
  return {
    hotel_id: hotel ? sentHotelId(hotel) : '',
    checkInDate: booking.checkInDate,
    checkOutDate: booking.checkOutDate,
    suggestion,
    occupancies: booking.occupancies,
    destinationCountryCode: 'QA',
    correlationId: booking.correlationId,
    session_id: booking.sessionId || newSessionId(),
    ...(hotel?.provider !== undefined && {provider: hotel.provider}),
    ...(countryId !== null && {residency: countryId}),
  };
}
