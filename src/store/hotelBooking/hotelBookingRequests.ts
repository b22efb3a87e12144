import {
  hotelBook,
  hotelBookings,
  hotelDetail,
  hotelFavouriteAdd,
  hotelFavouriteRemove,
  hotelFavourites,
  hotelRecommendations,
  hotelRooms,
  hotelsSearch,
  hotelSuggestions,
  hotelVerify,
} from '@/records/routes/hotels';
import type {Id} from '@/records/shape';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction, VERIFY_LIMIT} from '@/store/createRequestAction';

export const hotelSearchApi = createRouteAction('search_hotel', hotelsSearch);
export const hotelListApi = createRouteAction('hotel_list', hotelsSearch);
export const hotelListMapApi = createRouteAction('hotel_list/map', hotelsSearch);
export const HotelBookingAutoSuggestion = createRouteAction(
  'hotelbooking/auto/suggestion',
  hotelSuggestions,
);
export const HotelAutoSuggest = createRouteAction(
  'bookings/hotels/recommendations',
  hotelRecommendations,
);
export const HotelDetailApi = createRouteAction('hotel_detail', hotelDetail);
export const RoomsListApi = createRouteAction('rooms_list', hotelRooms);
export const VerifyDetails = createRouteAction('guest_verify', hotelVerify, VERIFY_LIMIT);

export const HotelBookingPlaceOrder = createRouteAction('hotelbooking/place_order', hotelBook);

export const UpcomingHotelBookingList = createRequestAction(
  'hotelbooking/upcoming/list',
  (session_id: Id | null, {signal}) => ask(hotelBookings, {type: 'incoming', session_id}, {signal}),
);
export const PastHotelBookingList = createRequestAction(
  'hotelbooking/past/list',
  (session_id: Id | null, {signal}) => ask(hotelBookings, {type: 'past', session_id}, {signal}),
);

export const HotelFavouriteList = createRequestAction(
  'bookings/hotels/favourite',
  async (_: void, {signal}) => (await ask(hotelFavourites, undefined, {signal})).data,
);
export const HotelAddFavourite = createRouteAction(
  'bookings/hotels/favourite/add',
  hotelFavouriteAdd,
);
export const HotelRemoveFavourite = createRouteAction(
  'bookings/hotels/favourite/remove',
  hotelFavouriteRemove,
);
