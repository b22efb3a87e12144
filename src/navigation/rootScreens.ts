import {risingModal, sheetModal} from '@/components/cardOptions';
import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import {bare, hotels, travelStack, wallet} from '@/store/services/outsideParams';

import AccountNavigator from './AccountNavigator';
import CommonNavigator from './CommonNavigator';
import {commonScreens} from './commonScreens';
import type {RootParams} from './params';
import PrivateNavigator from './PrivateNavigator';
import {
  AddressModalScreens,
  ChallengeModal,
  DrawCouponModal,
  MovaroProModalStack,
} from './smallStacks';

const KitScreen = lazyPage(() => import('@/screens/devKit/KitScreen'));

/** What opens over the home tabs. */
export const rootScreens: Screens<Omit<RootParams, StartRoute | 'Bottom'>> = {
  Common: {component: CommonNavigator},
  Private: {component: PrivateNavigator},
  Settings: {component: AccountNavigator},
  AddressModals: {
    component: AddressModalScreens,
    signIn: true,
    options: {...risingModal, gestureEnabled: false},
  },
  ChallengeModal: {component: ChallengeModal, signIn: true, options: risingModal, accept: bare},
  DrawCouponModal: {component: DrawCouponModal, options: risingModal, accept: bare},
  MOVARO_PRO: {component: MovaroProModalStack, options: risingModal, accept: bare},
  Auth: {component: lazyPage(() => import('@/screens/auth/AuthNavigator')), options: risingModal},
  Wallet: {
    component: lazyPage(() => import('@/screens/wallet/WalletNavigator')),
    signIn: true,
    accept: wallet,
  },
  Boats: {component: lazyPage(() => import('@/screens/boats/BoatsNavigator')), accept: bare},
  BottomHotel: {
    component: lazyPage(() => import('@/screens/hotels/BottomNavigatorHotel')),
    again: 'back',
    accept: hotels,
  },
  BottomLaundry: {
    component: lazyPage(() => import('@/screens/laundry/BottomNavigatorLaundry')),
    signIn: true,
    again: 'back',
  },
  BottomEvent: {component: lazyPage(() => import('@/screens/events/BottomNavigatorEvent'))},
  Events: {component: lazyPage(() => import('@/screens/events/EventsNavigator'))},
  HospitalityNavigator: {
    component: lazyPage(() => import('@/screens/flights/HospitalityNavigator')),
    signIn: true,
    again: 'back',
    accept: travelStack,
  },
  RIDE_NAVIGATOR: {
    component: lazyPage(() => import('@/screens/rideBooking/RideNavigator')),
    signIn: true,
    accept: bare,
  },
  PEARL_NAVIGATOR: {
    component: lazyPage(() => import('@/screens/pearls/PearlNavigator')),
    signIn: true,
    accept: bare,
  },
  REELS_NAVIGATOR: {
    component: lazyPage(() => import('@/screens/reels/ReelsNavigator')),
    options: risingModal,
  },
  shopping_list: {
    component: lazyPage(() => import('@/screens/shoppingList/ShoppingListNavigator')),
    // A share link that arrives during a visit begins one of its own.
    again: 'new',
    id: (params = {}) => ('enc_id' in params && params.enc_id) || 'own',
  },
  PRODUCT_DETAILS: {
    component: lazyPage(() => import('@/screens/product/ProductDetailsScreen')),
    options: risingModal,
    again: 'new',
    id: ({item}) => String(item.product_id ?? item.id),
  },
  CashbackModal: {
    component: lazyPage(() => import('@/screens/pro/cashback/CashbackModal')),
    options: sheetModal,
    accept: bare,
  },
  MovaroAIModal: {
    component: lazyPage(() => import('@/screens/assistant/MovaroAI')),
    signIn: true,
    options: risingModal,
    again: 'back',
    accept: bare,
  },
  MovaroAIDynamicModal: {
    component: lazyPage(() => import('./DynamicModalNavigator')),
    options: risingModal,
    again: 'new',
  },
  EmailVarificationScreen: {
    component: lazyPage(() => import('@/screens/account/EmailVarificationScreen')),
    signIn: true,
  },
  ChooseLocation: {
    ...commonScreens.Location,
    options: {...risingModal, gestureEnabled: false},
    initialParams: {OnlyForLocationChoose: true},
  },
  FlightBookingDetail: {
    component: lazyPage(() => import('@/screens/flights/bookings/FlightBookingDetailScreen')),
    signIn: true,
  },
  ProViewModal: {
    component: lazyPage(() => import('@/screens/pro/invitation/MovaroProModal')),
    options: risingModal,
  },
  TreasureView: {
    component: lazyPage(() => import('@/screens/treasure/TreasureViewScreen')),
    options: risingModal,
  },
  // Only the developer settings lead here.
  DevKit: {component: KitScreen},
  DevKitModal: {component: KitScreen, options: risingModal},
  DevShowcase: {component: lazyPage(() => import('@/screens/devKit/ShowcaseScreen'))},
};

type StartRoute = 'InitialLoading' | 'LanguageOnboardingScreen' | 'LocationOnboardingScreen';
