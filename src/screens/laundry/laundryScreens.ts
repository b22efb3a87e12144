import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {LaundryParams} from '@/navigation/verticalParams';

const component = lazyPage(() => import('./LaundryView'));

export const laundryScreens: Screens<LaundryParams> = {
  HomeLaundry: {component, signIn: true, initialParams: {name: 'home'}},
  BookingsLaundry: {component, signIn: true, initialParams: {name: 'bookings'}},
};
