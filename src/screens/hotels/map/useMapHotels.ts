import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {Hotel} from '@/records/hotel';
import {contextOf, criteriaOf} from '@/screens/hotels/list/searchBody';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {hotelListMapApi} from '@/store/hotelBooking/hotelBookingRequests';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

/** More pins than these say nothing any more. */
const MOST_PAGES = 5;

const hasPlace = ({lat, lng}: Hotel) => lat !== undefined && lng !== undefined;

/** All hotels of the search, or only the one that is open. */
export function useMapHotels(isSingle: boolean) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {selected_item, hotelListMap} = useAppSelector(selectHotelBooking);
  const [listed] = useState(hotelListMap);
  const [found, setFound] = useState<Hotel[]>([]);

  const load = useLoad(async signal => {
    const booking = selectHotelBooking(readState());
    const body = {...criteriaOf(booking), ...contextOf(booking, true)};
    let pages = isSingle ? 0 : 1;
    let hotels: Hotel[] = [];
    for (let page = 1; page <= pages; page += 1) {
      const reply = await dispatch(hotelListMapApi({...body, page}, {signal})).unwrap();
      hotels = [...hotels, ...reply.hotels];
      setFound(hotels);
      pages = Math.min(Math.ceil(reply.count / (reply.resultPerPage || 1)), MOST_PAGES);
    }
  });

  const hotels = isSingle
    ? selected_item
      ? [selected_item]
      : []
    : found.length === 0 && load.status === 'failed'
      ? listed
      : found;
  return {hotels: hotels.filter(hasPlace), load};
}
