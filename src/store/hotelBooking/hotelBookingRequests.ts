import {hotelBook, type HotelBookBody} from '@/records/routes/hotels';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';

export const HotelBookingPlaceOrder = createRequestAction(
  'hotelbooking/place_order',
  ({timeout, ...body}: HotelBookBody & {timeout?: number}) => ask(hotelBook, body, {timeout}),
);
