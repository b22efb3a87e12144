import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import {ServiceType} from '@/constants/enumerations';
import {bare} from '@/store/services/outsideParams';

import {commonScreens} from './commonScreens';
import type {PrivateParams} from './params';

const byOrder = ({order_id}: {order_id: number | string}) => String(order_id);

/** The customer's own screens. */
export const privateScreens: Screens<PrivateParams> = {
  Orders: {
    component: lazyPage(() => import('@/screens/orders/list/OrdersScreen')),
    signIn: true,
    accept: bare,
  },
  Addresses: {
    component: lazyPage(() => import('@/screens/location/Addresses')),
    signIn: true,
    accept: bare,
  },
  GCCAddresses: {
    component: lazyPage(() => import('@/screens/location/GCCAddresses')),
    signIn: true,
  },
  AddressFields: {
    component: lazyPage(() => import('@/screens/location/AddressFields')),
    signIn: true,
  },
  AlternativeProducts: {
    component: lazyPage(() => import('@/screens/orders/alternatives/AlternativeProducts')),
    signIn: true,
    // From the order's page the way leads back to the choices already made.
    id: byOrder,
    again: 'back',
  },
  OrderTrack: commonScreens.OrderTrack,
  ServiceTrack: {
    component: lazyPage(() => import('@/screens/errands/track/ServiceTrack')),
    signIn: true,
    id: byOrder,
  },
  PickAndDrop: {component: lazyPage(() => import('@/screens/errands/parcel/PickAndDrop'))},
  BuyAndDeliver: {component: lazyPage(() => import('@/screens/errands/shopping/BuyAndDeliver'))},
  RequestSuccessPage: {
    component: lazyPage(() => import('@/screens/errands/shopping/RequestSuccessPage')),
    signIn: true,
    // Back leads home, and not to the form that was sent.
    options: {gestureEnabled: false},
  },
  SelectQuotations: {
    component: lazyPage(() => import('@/screens/errands/quotations/SelectQuotations')),
    signIn: true,
    id: byOrder,
    initialParams: {service_type: ServiceType.BUY_AND_DELIVER},
  },
  ChatScreen: {
    component: lazyPage(() => import('@/screens/supportChat/SupportChat')),
    signIn: true,
    accept: bare,
  },
  PlaceOrder: {component: lazyPage(() => import('@/screens/checkout/PlaceOrder')), signIn: true},
  MultiCheckoutScreen: {
    component: lazyPage(() => import('@/screens/checkout/MultiCheckoutScreen')),
    signIn: true,
  },
  PlaceOrderServices: {
    component: lazyPage(() => import('@/screens/errands/checkout/PlaceOrderServices')),
    signIn: true,
  },
  ProfileDetails: {
    component: lazyPage(() => import('@/screens/account/ProfileDetails')),
    signIn: true,
    again: 'merge',
    accept: bare,
  },
  PlatformDetails: commonScreens.PlatformDetails,
  PlatformDetailsGrocery: commonScreens.PlatformDetailsGrocery,
  PlatformDetailsMarket: commonScreens.PlatformDetailsMarket,
  Favourites: {
    component: lazyPage(() => import('@/screens/account/Favourites')),
    signIn: true,
    accept: bare,
  },
  BookingList: {
    component: lazyPage(() => import('@/screens/hotels/bookings/BookingListScreen')),
    signIn: true,
    accept: bare,
  },
  BookingDetail: {
    component: lazyPage(() => import('@/screens/hotels/bookings/BookingDetailScreen')),
    signIn: true,
  },
  LaundryDetailsPage: {
    component: lazyPage(() => import('@/screens/laundry/LaundryView')),
    signIn: true,
  },
  OnTimeLandingPage: {
    component: lazyPage(() => import('@/screens/orders/onTime/OnTimeLandingPage')),
    accept: bare,
  },
};
