import {type RouteProp, useIsFocused, useRoute} from '@react-navigation/native';

import {Page} from '@/components/Page';
import {useLoad} from '@/hooks/useLoad';
import type {CommonParams} from '@/navigation/params';
import {isSameId} from '@/records/shape';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {HotelDetailApi} from '@/store/hotelBooking/hotelBookingRequests';
import {
  callRoomApi,
  hotelDetails,
  hotelIdOf,
  hotelImages,
  hotelSelected,
  selectHotelBooking,
} from '@/store/hotelBooking/hotelBookingSlice';

import {HotelPage} from './HotelPage';

/** Whoever opens a hotel has chosen it already, or names it alone. */
export default function HotelDetailScreen() {
  const {params} = useRoute<RouteProp<CommonParams, 'HotelDetails'>>();
  const chosen = useAppSelector(selectHotelBooking).selected_item;
  const named = params?.hotel_id === undefined ? undefined : String(params.hotel_id);
  return chosen && (named === undefined || named === hotelIdOf(chosen)) ? (
    <HotelPage key={hotelIdOf(chosen)} hotel={chosen} />
  ) : (
    <NamedHotel hotel_id={named ?? ''} />
  );
}

function NamedHotel({hotel_id}: {hotel_id: string}) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const load = useLoad(
    async signal => {
      if (!isFocused) {
        // Another hotel has been chosen on a page above this one.
        return;
      }
      const body = {hotel_id, corelation_id: null};
      const hotel = await dispatch(HotelDetailApi(body, {signal})).unwrap();
      // A link names it by a text, the back end maybe by a number.
      dispatch(hotelSelected({...hotel, id: isSameId(hotel.id, hotel_id) ? hotel.id : hotel_id}));
      dispatch(hotelDetails(hotel));
      dispatch(hotelImages(hotel.images.map(({full_size}) => ({uri: full_size}))));
      dispatch(callRoomApi(!hotel.soldOut));
    },
    [hotel_id, isFocused],
  );
  return <Page load={load}>{null}</Page>;
}
