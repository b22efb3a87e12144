import type {PaymentFields} from '@/records/payment';
import type {HotelBookBody} from '@/records/routes/hotels';
import {isSameId} from '@/records/shape';
import {
  type HotelBookingState,
  type HotelContact,
  sentHotelId,
} from '@/store/hotelBooking/hotelBookingSlice';

/** This provider knows no rate references. */
const PROVIDER_WITHOUT_RATES = 1;

export function hotelBookingBody(
  booking: HotelBookingState,
  contact: HotelContact,
  payment: PaymentFields,
  newSessionId: () => string,
): HotelBookBody {
  const {selected_item: hotel, occupancies, selectedOptions: option} = booking;
  return {
    hotel_id: hotel ? sentHotelId(hotel) : '',
    recommendationId: option?.recommendationId,
    correlationId: booking.correlationId,
    token: booking.roomApiToken,
    billingContact: {
      firstName: contact.name.trim(),
      lastName: contact.surName.trim(),
      title: contact.title,
      type: 'adult',
      contact: {
        email: contact.email.trim(),
        phone: contact.Customer_mobile,
        country_code: contact.country_code,
      },
    },
    stayPeriod: {start: booking.checkInDate, end: booking.checkOutDate},
    rooms: booking.adultList.map((guest, index) => ({
      roomRefId: booking.roomId,
      guests: [guest],
      adults: occupancies[index]?.numOfAdults,
      child: occupancies[index]?.numOfChildren,
      ...(!isSameId(hotel?.provider, PROVIDER_WITHOUT_RATES) && {rateRefId: option?.rateId[index]}),
    })),
    session_id: booking.sessionId || newSessionId(),
    ...payment,
  };
}
