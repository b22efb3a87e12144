import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {RideParams} from '@/navigation/verticalParams';
import {
  ChatSupportScreen,
  ChatWithDriverScreen,
  RideHelpScreen,
  RideTrackingScreen,
} from '@/screens/rideTracking/shared/tripPages';

export const rideScreens: Screens<RideParams> = {
  Ride: {component: lazyPage(() => import('./RideHomePage')), signIn: true, again: 'back'},
  RIDE_Home: {
    component: lazyPage(() => import('./RideConfirmation')),
    signIn: true,
    again: 'back',
  },
  GoAddressSelection: {
    component: lazyPage(() => import('./places/GoAddressesSelection')),
    signIn: true,
    // A banner names the page alone, and no label.
    initialParams: {go_button: 'other'},
  },
  GoSavedAddress: {component: lazyPage(() => import('./places/GoSavedAddress')), signIn: true},
  RIDE_REFERRAL: {component: lazyPage(() => import('./referral/InviteFriends')), signIn: true},
  RideTrackingMap: {component: RideTrackingScreen, signIn: true, again: 'back'},
  RIDE_HELP: {component: RideHelpScreen, signIn: true},
  RIDE_CHAT_SUPPORT: {component: ChatSupportScreen, signIn: true},
  RIDE_CHAT_WITH_DRIVER: {
    component: ChatWithDriverScreen,
    signIn: true,
    options: {presentation: 'modal'},
  },
};
