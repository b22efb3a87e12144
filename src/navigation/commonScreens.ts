import {clearModal, risingModal, roundedTop, sheetModal} from '@/components/cardOptions';
import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import {bare, listing, prime, search, takeawayMap} from '@/store/services/outsideParams';
import {hp} from '@/utils/sizing';

import type {CommonParams} from './params';

/** The screens that many features open. */
export const commonScreens: Screens<CommonParams> = {
  PlatformDetails: {
    component: lazyPage(async () => ({default: (await import('./landings')).General})),
    again: 'new',
    accept: listing,
  },
  TreasureStamps: {
    component: lazyPage(() => import('@/screens/coffeeStamps/myStamps/TreasureStampsScreen')),
    signIn: true,
    accept: bare,
  },
  PlatformDetailsGrocery: {
    component: lazyPage(async () => ({default: (await import('./landings')).Grocery})),
    again: 'new',
    accept: listing,
  },
  PlatformDetailsMarket: {
    component: lazyPage(async () => ({default: (await import('./landings')).Market})),
    again: 'new',
    accept: listing,
  },
  GROCERY_SHOPPING_LIST: {
    component: lazyPage(() => import('@/screens/grocery/GroceryShoppingList')),
  },
  GROCERY_LIST_RESULTS: {component: lazyPage(() => import('@/screens/grocery/GroceryListResults'))},
  VideoPlayer: {
    component: lazyPage(() => import('@/screens/platform/video/VideoPlayerScreen')),
    options: risingModal,
  },
  StoryView: {component: lazyPage(() => import('@/screens/stories/StoryView'))},
  VendorDetails: {
    component: lazyPage(() => import('@/screens/vendorPage/menu/VendorProductList')),
    id: ({vendor_id}) => String(vendor_id),
  },
  VendorReviews: {
    component: lazyPage(() => import('@/screens/vendorPage/reviews/VendorReviewsScreen')),
    options: {...sheetModal, ...roundedTop(hp(38)), gestureEnabled: true},
  },
  Location: {component: lazyPage(() => import('@/screens/location/AddressLocationChoose'))},
  NewAddress: {component: lazyPage(() => import('@/screens/location/NewAddress')), signIn: true},
  Cart: {component: lazyPage(() => import('@/screens/cart/Cart'))},
  Basket: {component: lazyPage(() => import('@/screens/cart/hub/BasketEntry')), accept: bare},
  VendorLandingPage: {
    component: lazyPage(() => import('@/screens/vendorPage/landing/VendorLandingPage')),
    id: ({vendor_id}) => String(vendor_id),
  },
  ProductSearch: {
    component: lazyPage(() => import('@/screens/search/inVendor/ProductSearch')),
    again: 'new',
  },
  SearchVendor: {
    component: lazyPage(() => import('@/screens/search/appWide/SearchVendor')),
    accept: search,
  },
  OrderTrack: {
    component: lazyPage(() => import('@/screens/orders/tracking/OrderTrack')),
    signIn: true,
    id: ({order_id}) => String(order_id),
  },
  ProductSearchRestaurants: {
    component: lazyPage(() => import('@/screens/vendorPage/menuSearch/ProductSearchRestaurants')),
  },
  Notifications: {
    component: lazyPage(() => import('@/screens/account/Notifications')),
    signIn: true,
    accept: bare,
  },
  Vouchers: {
    component: lazyPage(() => import('@/screens/vouchers/Voucher')),
    signIn: true,
    accept: bare,
  },
  AllVendors: {component: lazyPage(() => import('@/screens/platform/landing/AllVendors'))},
  AllProducts: {component: lazyPage(() => import('@/screens/platform/AllProducts'))},
  Invite: {
    component: lazyPage(() => import('@/screens/invite/InviteScreen')),
    signIn: true,
    accept: bare,
  },
  HotelSearch: {component: lazyPage(() => import('@/screens/hotels/search/HotelSearch'))},
  HotelDetails: {
    component: lazyPage(() => import('@/screens/hotels/details/HotelDetailScreen')),
    again: 'back',
  },
  HotelMapView: {component: lazyPage(() => import('@/screens/hotels/map/HotelMapView'))},
  HotelList: {
    component: lazyPage(() => import('@/screens/hotels/list/HotelList')),
    again: 'back',
  },
  Checkout: {component: lazyPage(() => import('@/screens/hotels/checkout/Checkout')), signIn: true},
  VerifyGuests: {component: lazyPage(() => import('@/screens/hotels/booking/VerifyGuestScreen'))},
  HotelRooms: {component: lazyPage(() => import('@/screens/hotels/rooms/HotelRoomsScreen'))},
  HotelBookingConfirmed: {
    component: lazyPage(() => import('@/screens/hotels/booking/HotelBookingConfirmed')),
    signIn: true,
    // Back leads home, and not to the checkout that was paid.
    options: {gestureEnabled: false},
  },
  DealsListingScreen: {
    component: lazyPage(() => import('@/screens/deals/DealsListingScreen')),
    accept: bare,
  },
  TakeWayMap: {
    component: lazyPage(() => import('@/screens/takeawayMap/TakeWaymap')),
    accept: takeawayMap,
  },
  CoffeeStampMap: {component: lazyPage(() => import('@/screens/takeawayMap/CoffeeStampMap'))},
  TAMWEEN_NAVIGATOR: {
    component: lazyPage(() => import('@/screens/tamween/TamweenNavigator')),
    signIn: true,
    accept: bare,
  },
  Marketplace: {
    component: lazyPage(() => import('@/screens/marketplace/MarketplaceCommon')),
    initialParams: {platform_id: 2},
    id: params => String(params?.category_id),
    accept: bare,
  },
  PRIME_VERTICAL: {
    component: lazyPage(() => import('@/screens/prime/PrimeVerticalScreen')),
    again: 'back',
    accept: prime,
  },
  PRIME_CHEF_DETAILS: {
    component: lazyPage(() => import('@/screens/prime/chef/PrimeVerticalChefDetails')),
    options: clearModal,
  },
};
