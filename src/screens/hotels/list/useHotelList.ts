import {useEffect, useRef, useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {Hotel} from '@/records/hotel';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {hotelListApi} from '@/store/hotelBooking/hotelBookingRequests';
import {
  selectHotelBooking,
  setHotelListLoading,
  setInitialHotelListData,
} from '@/store/hotelBooking/hotelBookingSlice';

import {contextOf, joinPages} from './searchBody';
import {useCriteria} from './useCriteria';

type Found = {
  search: string;
  hotels: Hotel[];
  nextPage: number;
  totalCount: number;
  totalPages: number;
};

const nothing = (search: string): Found => ({
  search,
  hotels: [],
  nextPage: 1,
  totalCount: 0,
  totalPages: 1,
});

/**
 * The results of the search that the store describes, page by page. Whatever changes it, a filter or
 * the stay, begins anew.
 */
export function useHotelList() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const criteria = useCriteria();
  const [found, setFound] = useState(nothing(''));
  const [wanted, setWanted] = useState({search: '', page: 1});
  const searchedStay = useRef<string>(null);

  const search = JSON.stringify(criteria);
  const page = wanted.search === search ? wanted.page : 1;
  if (wanted.search !== search) {
    // Whoever comes back to this search, after a filter was tried say, begins with its first page.
    setWanted({search, page});
  }
  const shown = found.search === search ? found : nothing(search);

  const load = useLoad(
    async signal => {
      const {checkInDate, checkOutDate, suggestion, occupancies} = criteria;
      const stay = JSON.stringify([checkInDate, checkOutDate, suggestion, occupancies]);
      const isKnownStay = [null, stay].includes(searchedStay.current);
      const context = contextOf(selectHotelBooking(readState()), isKnownStay);
      const reply = await dispatch(
        hotelListApi({...criteria, page, ...context}, {signal}),
      ).unwrap();
      searchedStay.current = stay;
      if (page === 1) {
        dispatch(
          setInitialHotelListData({
            correlationId: reply.correlationId ?? null,
            sessionId: reply.session_id ?? null,
            sortList: reply.sorting_options,
            facilitiesList: reply.facilities,
            // A search within a distance may know no hotel farther away.
            maxDistance: criteria.distance === undefined ? reply.max_distance : undefined,
            have_offers: reply.have_offers,
          }),
        );
      }
      if (reply.hotels.length === 0 && page > 1) {
        // More are known. The customer may ask again: by itself the end of the list would do so without end.
        throw new Error('A later page of hotels came empty.');
      }
      if (reply.hotels.length > 0) {
        setFound(before => {
          const earlier = page > 1 && before.search === search ? before.hotels : [];
          const hotels = joinPages(earlier, reply.hotels);
          return {
            search,
            hotels,
            nextPage: page + 1,
            totalCount: Math.max(reply.count, hotels.length),
            totalPages: Math.ceil(reply.count / (reply.resultPerPage || reply.hotels.length)),
          };
        });
      }
    },
    [search, page],
  );

  const isLoading = load.status === 'loading';
  useEffect(() => {
    dispatch(setHotelListLoading(isLoading));
    return () => void dispatch(setHotelListLoading(false));
  }, [dispatch, isLoading]);

  return {
    load,
    hotels: shown.hotels,
    totalCount: shown.totalCount,
    /** No search of this page has ended yet. */
    isOpening: found.search === '' && isLoading,
    loadMore: () => {
      if (load.status === 'ready' && shown.nextPage <= shown.totalPages) {
        setWanted({search, page: shown.nextPage});
      }
    },
  };
}
