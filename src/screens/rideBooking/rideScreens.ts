import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {RideParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const rideScreens: Screens<RideParams> = {
  Ride: {component: missingScreen, signIn: true, again: 'back'},
  RIDE_Home: {component: missingScreen, signIn: true, again: 'back'},
  GoAddressSelection: {
    component: lazyPage(() => import('./places/GoAddressesSelection')),
    signIn: true,
  },
  GoSavedAddress: {component: lazyPage(() => import('./places/GoSavedAddress')), signIn: true},
  RIDE_REFERRAL: {component: missingScreen, signIn: true},
  RideTrackingMap: {component: missingScreen, signIn: true, again: 'back'},
  RIDE_HELP: {component: missingScreen, signIn: true},
  RIDE_CHAT_SUPPORT: {component: missingScreen, signIn: true},
  RIDE_CHAT_WITH_DRIVER: {
    component: missingScreen,
    signIn: true,
    options: {presentation: 'modal'},
  },
};
