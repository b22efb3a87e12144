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
  removeFromFavouriteList,
  selectHotelBooking,
} from '@/store/hotelBooking/hotelBookingSlice';

/** A hotel's heart. It changes at once, and back again when the back end refuses. */
export function useHotelFavourite(hotel: Hotel) {
  const dispatch = useAppDispatch();
  const toggle = useFavourite();
  const {favouriteList, correlationId} = useAppSelector(selectHotelBooking);
  // The heart follows the list, which nothing else may have asked for yet.
  useLoad(signal => dispatch(HotelFavouriteList(undefined, {signal})).unwrap());
  const hotel_id = hotelIdOf(hotel);
  const isFavourite = favouriteList.some(entry => hotelIdOf(entry) === hotel_id);

  const add = () => dispatch(addToFavouriteList({...hotel, id: undefined, hotel_id: +hotel_id}));
  const remove = () => dispatch(removeFromFavouriteList(hotel));

  async function send(status: 0 | 1) {
    const [change, undo] = status === 1 ? [add, remove] : [remove, add];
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

  return {
    isFavourite,
    toggle: () => void toggle({key: `hotel ${hotel_id}`, isFavourite, send}),
  };
}
