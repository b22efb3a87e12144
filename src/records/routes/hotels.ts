import {type PaymentFields, payReply} from '@/records/payment';
import {route, sends} from '@/records/route';
import {boolean, list, needed, orElse, record, text} from '@/records/shape';

/** The lead guest of one room. */
export type HotelGuestEntry = {id: number; title: string; firstName: string; lastName: string};

export type HotelBookBody = PaymentFields & {
  hotel_id: number | string;
  recommendationId?: string;
  correlationId: string | null;
  token: string | null;
  billingContact: {
    firstName: string;
    lastName: string;
    title: string;
    type: string;
    contact: {email: string; phone: string; country_code: string};
  };
  stayPeriod: {start: string; end: string};
  rooms: {
    roomRefId: number | string | null;
    guests: HotelGuestEntry[];
    adults?: number;
    child?: number;
    rateRefId?: string;
  }[];
  session_id: string;
};

export const hotelBook = route({
  method: 'POST',
  path: 'bookings/hotels/:hotel_id/book',
  body: sends<HotelBookBody>(),
  reply: record({...payReply.fields, first_purchase_hotels: orElse(boolean, false)}),
});

// TODO(hotels): declare what the bookings' list and detail show.
const bookingDetail = record({
  bookingId: needed(text),
  /** "CONFIRMED", "FAILED" or another. */
  bookingStatus: text,
  hotelName: text,
  checkInDate: text,
  checkOutDate: text,
});

export const hotelBookings = route({
  method: 'POST',
  path: 'bookings/hotels',
  body: sends<{type: 'incoming' | 'past'; session_id: string | null}>(),
  reply: list(record({data: needed(bookingDetail)})),
});
