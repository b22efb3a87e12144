import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {Hotel} from '@/records/hotel';
import {contextOf, joinPages} from '@/screens/hotels/list/searchBody';
import {useCriteria} from '@/screens/hotels/list/useCriteria';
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
  const criteria = useCriteria();
  const search = JSON.stringify(criteria);
  const [listed] = useState({search, hotels: hotelListMap});
  const [found, setFound] = useState<typeof listed>();

  const load = useLoad(async signal => {
    const body = {...criteria, ...contextOf(selectHotelBooking(readState()), true)};
    let pages = isSingle ? 0 : 1;
    let hotels: Hotel[] = [];
    for (let page = 1; page <= pages; page += 1) {
      const reply = await dispatch(hotelListMapApi({...body, page}, {signal})).unwrap();
      hotels = joinPages(hotels, reply.hotels);
      setFound({search, hotels});
      pages = Math.min(Math.ceil(reply.count / (reply.resultPerPage || 1)), MOST_PAGES);
    }
  }, search);

  const own = selected_item ? [selected_item] : [];
  // Prices of another stay would be wrong ones.
  const [known] = [found, load.status === 'failed' ? listed : undefined].filter(
    one => one?.search === search,
  );
  return {hotels: (isSingle ? own : (known?.hotels ?? [])).filter(hasPlace), load};
}
