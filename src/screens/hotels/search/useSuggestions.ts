import {useLoad} from '@/hooks/useLoad';
import {useTyping} from '@/hooks/useTyping';
import {useAppDispatch} from '@/store/hooks';
import {HotelBookingAutoSuggestion} from '@/store/hotelBooking/hotelBookingRequests';

/** Destinations for what is typed. Only the answer for the latest text counts. */
export function useSuggestions() {
  const dispatch = useAppDispatch();
  const {settled, ...typing} = useTyping();
  const {status, ...load} = useLoad(
    async signal =>
      settled ? dispatch(HotelBookingAutoSuggestion({text: settled}, {signal})).unwrap() : [],
    settled,
  );
  return {
    ...load,
    ...typing,
    status: typing.wanted === settled ? status : ('loading' as const),
  };
}
