import {lazy} from 'react';

import {clearModal, roundedTop, sheetModal} from '@/components/cardOptions';
import type {Screens} from '@/components/screenStack';
import {missingScreen} from '@/screens/missing/shared/missingScreen';
import {hp} from '@/utils/sizing';

import type {CommonParams} from './params';

/** The screens that many features open. */
export const commonScreens: Screens<CommonParams> = {
  PlatformDetails: {component: missingScreen, again: 'new'},
  TreasureStamps: {component: missingScreen, signIn: true},
  PlatformDetailsGrocery: {component: missingScreen, again: 'new'},
  PlatformDetailsMarket: {component: missingScreen, again: 'new'},
  GROCERY_SHOPPING_LIST: {component: missingScreen},
  GROCERY_LIST_RESULTS: {component: missingScreen},
  VideoPlayer: {component: missingScreen},
  StoryView: {component: missingScreen},
  VendorDetails: {component: missingScreen, id: ({vendor_id}) => String(vendor_id)},
  VendorReviews: {
    component: missingScreen,
    options: {...sheetModal, ...roundedTop(hp(38)), gestureEnabled: true},
  },
  Location: {component: missingScreen},
  NewAddress: {component: missingScreen, signIn: true},
  Cart: {component: missingScreen},
  Basket: {component: missingScreen},
  VendorLandingPage: {component: missingScreen, id: ({vendor_id}) => String(vendor_id)},
  ProductSearch: {component: missingScreen, again: 'new'},
  SearchVendor: {component: missingScreen},
  OrderTrack: {component: missingScreen, signIn: true, id: ({order_id}) => String(order_id)},
  ProductSearchRestaurants: {component: missingScreen},
  Notifications: {component: missingScreen, signIn: true},
  Vouchers: {component: missingScreen, signIn: true},
  AllVendors: {component: missingScreen},
  AllProducts: {component: missingScreen},
  Invite: {component: missingScreen},
  HotelSearch: {component: missingScreen},
  HotelDetails: {component: missingScreen, again: 'back'},
  HotelMapView: {component: missingScreen},
  HotelList: {component: missingScreen, again: 'back'},
  Checkout: {component: missingScreen, signIn: true},
  VerifyGuests: {component: missingScreen},
  HotelRooms: {component: missingScreen},
  HotelBookingConfirmed: {component: missingScreen, signIn: true},
  DealsListingScreen: {component: missingScreen},
  TakeWayMap: {component: missingScreen},
  CoffeeStampMap: {component: missingScreen},
  TAMWEEN_NAVIGATOR: {
    component: lazy(() => import('@/screens/tamween/TamweenNavigator')),
    signIn: true,
  },
  Marketplace: {component: missingScreen, initialParams: {platform_id: 2}},
  PRIME_VERTICAL: {component: missingScreen},
  PRIME_CHEF_DETAILS: {component: missingScreen, options: clearModal},
};
