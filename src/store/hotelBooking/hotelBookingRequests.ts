import {hotelBook, type HotelBookBody, hotelBookings} from '@/records/routes/hotels';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';

export const HotelBookingPlaceOrder = createRequestAction(
  'hotelbooking/place_order',
  ({timeout, ...body}: HotelBookBody & {timeout?: number}) => ask(hotelBook, body, {timeout}),
);

// TODO(hotels): the partition keeps the answer as `upcomingBookingList`.
export const UpcomingHotelBookingList = createRequestAction(
  'hotelbooking/upcoming/list',
  (session_id: string | null, {signal}) =>
    ask(hotelBookings, {type: 'incoming', session_id}, {signal}),
);
