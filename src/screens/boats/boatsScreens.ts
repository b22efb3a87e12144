import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {BoatsParams} from '@/navigation/verticalParams';

export const boatsScreens: Screens<BoatsParams> = {
  BoatsPlatformScreen: {component: lazyPage(() => import('./landing/BoatsPlatformScreen'))},
  BoatsDetailScreen: {component: lazyPage(() => import('./details/BoatsDetailScreen'))},
  BoatsAddonsScreen: {component: lazyPage(() => import('./addons/BoatsAddonsScreen'))},
  BoatsCheckoutScreen: {
    component: lazyPage(() => import('./checkout/BoatsCheckoutScreen')),
    signIn: true,
  },
  BoatsBookingsScreen: {
    component: lazyPage(() => import('./bookings/BoatsBookingsScreen')),
    signIn: true,
  },
  BookingDetailsScreen: {
    component: lazyPage(() => import('./bookings/BookingDetailsScreen')),
    signIn: true,
  },
};
