import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {Hotel} from '@/records/hotel';
import {useFavourite} from '@/shop/useFavourite';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  HotelAddFavourite,
  HotelFavouriteList,
  HotelRemoveFavourite,
} from '@/store/hotelBooking/hotelBookingRequests';
import {
  addToFavouriteList,
  hotelIdOf,
  isChosen,
  removeFromFavouriteList,
  selectHotelBooking,
  sentHotelId,
} from '@/store/hotelBooking/hotelBookingSlice';

/** The hearts of a page. One changes at once, and back again when the back end refuses. */
export function useHotelFavourites() {
  const dispatch = useAppDispatch();
  const toggle = useFavourite();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {favouriteList, correlationId, selectedSuggestion} = useAppSelector(selectHotelBooking);
  const [isChanged, setChanged] = useState(false);
  // A list that was asked for before a heart was pressed would undo it.
  const load = useLoad(
    async signal =>
      isChanged ? undefined : dispatch(HotelFavouriteList(undefined, {signal})).unwrap(),
    [isLogin, isChanged],
  );
  const isFavourite = (hotel: Hotel) =>
    favouriteList.some(entry => hotelIdOf(entry) === hotelIdOf(hotel));

  function toggleHotel(hotel: Hotel) {
    const hotel_id = sentHotelId(hotel);
    // As the back end's own list has it: with the search that it was found by.
    const search = {
      correlation_id: correlationId ?? undefined,
      suggestion: isChosen(selectedSuggestion) ? selectedSuggestion : undefined,
    };
    const add = () => dispatch(addToFavouriteList({...search, ...hotel, id: undefined, hotel_id}));
    const remove = () => dispatch(removeFromFavouriteList(hotel));

    async function send(status: 0 | 1) {
      const [change, undo] = status === 1 ? [add, remove] : [remove, add];
      setChanged(true);
      change();
      try {
        await (status === 1
          ? dispatch(HotelAddFavourite({hotel_id, correlation_id: correlationId})).unwrap()
          : dispatch(HotelRemoveFavourite({hotel_id})).unwrap());
      } catch (error) {
        undo();
        throw error;
      }
    }
    void toggle({key: `hotel ${hotel_id}`, isFavourite: isFavourite(hotel), send});
  }

  return {load, favouriteList, isFavourite, toggle: toggleHotel};
}
