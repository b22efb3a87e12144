import {listing, shownText, unread} from '@/records/common';
import {
  type Destination,
  destination,
  hotel,
  hotelBooking,
  hotelCheck,
  type HotelGuestEntry,
  type Occupancy,
  roomGroup,
} from '@/records/hotel';
import {type PaymentFields, payReply} from '@/records/payment';
import {route, sends} from '@/records/route';
import {
  boolean,
  converted,
  type Id,
  id,
  list,
  needed,
  nullable,
  number,
  orElse,
  record,
  text,
} from '@/records/shape';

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
  correlationId?: Id;
  session_id?: Id;
  residency?: number;
  sort_by?: Id;
  search?: string;
  facilities?: Id[];
  category?: string[];
  distance?: number;
};

/** Text of a sort order is a key of the text table; the first order has no value. */
const choice = record({title: needed(text), value: nullable(id)});

export const hotelsSearch = route({
  method: 'POST',
  path: 'bookings/search',
  body: sends<HotelSearchBody>(),
  reply: listing('hotels', {
    hotels: orElse(list(hotel), []),
    count: orElse(number, 0),
    resultPerPage: orElse(number, 0),
    correlationId: id,
    session_id: id,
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
    recommendations: orElse(
      list(record({title: shownText, items: orElse(list(destination), [])})),
      [],
    ),
  }),
});

export const hotelDetail = route({
  method: 'POST',
  path: 'bookings/hotels/:hotel_id',
  body: sends<{
    hotel_id: Id;
    corelation_id: Id | null;
    provider?: Id;
    suggestion?: SentDestination;
  }>(),
  reply: hotel,
});

export type HotelRoomsBody = Omit<Stay, 'suggestion'> & {
  /** Empty for a hotel that was opened without a search. */
  suggestion: Partial<SentDestination>;
  hotel_id: Id;
  destinationCountryCode: 'QA';
  correlationId: Id | null;
  session_id: Id;
  provider?: Id;
  residency?: number;
};

export const hotelRooms = route({
  method: 'POST',
  path: 'bookings/hotels/:hotel_id/rooms',
  body: sends<HotelRoomsBody>(),
  reply: listing('roomLists', {apiToken: id, roomLists: orElse(list(roomGroup), [])}),
});

export type HotelVerifyBody = {
  hotel_id: Id;
  token: Id | null;
  session_id: Id;
  book_hash?: Id;
  match_hash?: Id;
  prebook_hash?: Id;
  recommendation_id?: Id;
  rates?: Id[];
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
  hotel_id: Id;
  recommendationId?: Id;
  correlationId: Id | null;
  token: Id | null;
  billingContact: {
    firstName: string;
    lastName: string;
    title: string;
    type: string;
    contact: {email: string; phone: string; country_code: string};
  };
  stayPeriod: {start: string; end: string};
  rooms: {
    roomRefId: Id | null;
    guests: HotelGuestEntry[];
    adults?: number;
    child?: number;
    rateRefId?: Id;
  }[];
  session_id: Id;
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
  body: sends<{type: 'incoming' | 'past'; session_id: Id | null}>(),
  reply: list(
    record({
      // An empty record holds the place of a booking that is not told.
      data: needed(
        converted(hotelBooking, (found, sent) =>
          Object.keys(sent as object).length > 0 ? found : undefined,
        ),
      ),
    }),
  ),
});

export const hotelFavourites = route({
  method: 'POST',
  path: 'bookings/hotels/favorites',
  reply: listing('data', {data: orElse(list(hotel), [])}),
});

export const hotelFavouriteAdd = route({
  method: 'POST',
  path: 'bookings/hotels/favorites/add',
  body: sends<{hotel_id: Id; correlation_id: Id | null}>(),
  reply: unread,
});

export const hotelFavouriteRemove = route({
  method: 'POST',
  path: 'bookings/hotels/favorites/remove',
  body: sends<{hotel_id: Id}>(),
  reply: unread,
});
