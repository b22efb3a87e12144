import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {HotelTabParams} from '@/navigation/verticalParams';

import {HotelAccount} from './HotelAccount';

export const hotelsScreens: Screens<HotelTabParams> = {
  HotelSearch: {component: lazyPage(() => import('./search/HotelSearch'))},
  BookingDetail: {component: lazyPage(() => import('./bookings/BookingListScreen')), signIn: true},
  Favourites: {component: lazyPage(() => import('./bookings/HotelFavourites'))},
  Account: {component: HotelAccount},
};
