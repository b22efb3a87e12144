import type {Screens} from '@/components/screenStack';
import type {LaundryParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const laundryScreens: Screens<LaundryParams> = {
  HomeLaundry: {component: missingScreen, signIn: true, initialParams: {name: 'home'}},
  BookingsLaundry: {component: missingScreen, signIn: true, initialParams: {name: 'bookings'}},
};
