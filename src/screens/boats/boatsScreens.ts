import type {Screens} from '@/components/screenStack';
import type {BoatsParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const boatsScreens: Screens<BoatsParams> = {
  BoatsPlatformScreen: {component: missingScreen},
  BoatsDetailScreen: {component: missingScreen},
  BoatsAddonsScreen: {component: missingScreen},
  BoatsCheckoutScreen: {component: missingScreen, signIn: true},
  BoatsBookingsScreen: {component: missingScreen, signIn: true},
  BookingDetailsScreen: {component: missingScreen, signIn: true},
};
