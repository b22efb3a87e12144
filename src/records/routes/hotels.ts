import {done, shownText} from '@/records/common';
import {
  type Destination,
  destination,
  hotel,
  hotelBooking,
  hotelCheck,
  type HotelGuestEntry,
  type Occupancy,
  type RoomGroup,
  roomGroup,
} from '@/records/hotel';
import {type PaymentFields, payReply} from '@/records/payment';
import {route, sends} from '@/records/route';
import {boolean, list, needed, nullable, number, orElse, record, text} from '@/records/shape';

export type SentDestination = Omit<Destination, 'icon'>;

/** What every question about a stay names. */
type Stay = {
  checkInDate: string;
  checkOutDate: string;
  suggestion: SentDestination;
  occupancies: Occupancy[];
};

/** One page of hotels. What is not chosen stays out. */
export type HotelSearchBody = Stay & {
  destinationISOCode: 'QA';
  radius: 50;
  page: number;
  only_offers: boolean;
  correlationId?: string;
  session_id?: string;
  residency?: number;
  sort_by?: string;
  search?: string;
  facilities?: string[];
  category?: string[];
  distance?: number;
};

/** Text of a sort order is a key of the text table; the first order has no value. */
const choice = record({title: needed(text), value: nullable(text)});

export const hotelsSearch = route({
  method: 'POST',
  path: 'bookings/search',
  body: sends<HotelSearchBody>(),
  reply: record({
    hotels: needed(list(hotel)),
    count: orElse(number, 0),
    resultPerPage: orElse(number, 0),
    correlationId: text,
    session_id: text,
    sorting_options: orElse(list(choice), []),
    facilities: orElse(list(choice), []),
    max_distance: nullable(number),
    have_offers: orElse(boolean, false),
  }),
});

export const hotelSuggestions = route({
  method: 'POST',
  path: 'bookings/auto-suggest',
  body: sends<{text: string}>(),
  reply: list(destination),
});

export const hotelRecommendations = route({
  method: 'POST',
  path: 'bookings/hotels/recommendations',
  body: sends<{language_id?: number}>(),
  reply: record({
    search_suggestions: orElse(list(destination), []),
    recommendations: needed(list(record({title: shownText, items: orElse(list(destination), [])}))),
  }),
});

export const hotelDetail = route({
  method: 'POST',
  path: 'bookings/hotels/:hotel_id',
  body: sends<{
    hotel_id: number | string;
    corelation_id: string | null;
    provider?: number;
    suggestion?: SentDestination;
  }>(),
  reply: hotel,
});

export type HotelRoomsBody = Omit<Stay, 'suggestion'> & {
  /** Empty for a hotel that was opened without a search. */
  suggestion: Partial<SentDestination>;
  hotel_id: number | string;
  destinationCountryCode: 'QA';
  correlationId: string | null;
  session_id: string;
  provider?: number;
  residency?: number;
};

export const hotelRooms = route({
  method: 'POST',
  path: 'bookings/hotels/:hotel_id/rooms',
  body: sends<HotelRoomsBody>(),
  reply: record({apiToken: needed(text), roomLists: needed(list(roomGroup))}),
});

export type HotelVerifyBody = {
  hotel_id: number | string;
  token: string | null;
  session_id: string;
  book_hash?: string;
  match_hash?: string;
  prebook_hash?: string;
  recommendation_id?: string;
  rates?: string[];
  accepted_price_change?: true;
  checkIn: string;
  checkOut: string;
};

export const hotelVerify = route({
  method: 'POST',
  path: 'bookings/hotels/book/verify',
  body: sends<HotelVerifyBody>(),
  reply: hotelCheck,
});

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
    roomRefId: RoomGroup['id'] | null;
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

export const hotelBookings = route({
  method: 'POST',
  path: 'bookings/hotels',
  body: sends<{type: 'incoming' | 'past'; session_id: string | null}>(),
  reply: list(record({data: needed(hotelBooking)})),
});

export const hotelFavourites = route({
  method: 'POST',
  path: 'bookings/hotels/favorites',
  reply: record({data: needed(list(hotel))}),
});

export const hotelFavouriteAdd = route({
  method: 'POST',
  path: 'bookings/hotels/favorites/add',
  body: sends<{hotel_id: number | string; correlation_id: string | null}>(),
  reply: done,
});

export const hotelFavouriteRemove = route({
  method: 'POST',
  path: 'bookings/hotels/favorites/remove',
  body: sends<{hotel_id: number | string}>(),
  reply: done,
});
