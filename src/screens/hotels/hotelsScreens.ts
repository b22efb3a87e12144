import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {HotelTabParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const hotelsScreens: Screens<HotelTabParams> = {
  HotelSearch: {component: lazyPage(() => import('./search/HotelSearch'))},
  BookingDetail: {component: missingScreen, signIn: true},
  Favourites: {component: missingScreen},
  Account: {component: lazyPage(() => import('@/screens/account/shared/Account'))},
};
