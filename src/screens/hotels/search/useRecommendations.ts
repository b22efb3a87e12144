import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch} from '@/store/hooks';
import {HotelAutoSuggest} from '@/store/hotelBooking/hotelBookingRequests';

/** Fills the store with recommended destinations. Without them the form serves as well. */
export function useRecommendations() {
  const dispatch = useAppDispatch();
  useLoad(signal => dispatch(HotelAutoSuggest({}, {signal})).unwrap());
}
