import type {RootParams, StackLists} from './params';
import type {TamweenParams} from './verticalParams';

type RouteName =
  | keyof RootParams
  | keyof TamweenParams
  | {[Stack in keyof StackLists]: keyof StackLists[Stack]}[keyof StackLists];

/** Names that the table keeps although no screen is registered under them. */
type WithoutRoute = 'bottom' | 'PEARL_REDEEM' | 'PEARL_LEADER_BOARD';

/**
 * The route names that code refers to by a key. Other routes are written as they are registered; a
 * key and its text reach the same route. No screen uses the table: all write the routes' own names.
 */
export const RouteNames = {
  // Shell and account
  COMMON_NAVIGATOR: 'Common',
  PRIVATE: 'Private',
  HOME_SCREEN: 'Home',
  /** Not a route: the home tabs are "Bottom". */
  TAB_NAVIGATOR: 'bottom',
  ACCOUNT: 'Account',
  AUTH: 'Auth',
  AUTH_PHONE_LOGIN: 'AuthPhoneLogin',
  SETTINGS: 'Settings',
  TERMS_AND_CONDITIONS: 'TermsAndConditions',
  FAVORITES: 'Favourites',
  INVITE: 'Invite',

  // Verticals, vendors and search
  PLATFORM_DETAILS: 'PlatformDetails',
  VENDOR_DETAILS: 'VendorDetails',
  VENDOR_LANDING_PAGE: 'VendorLandingPage',
  VENDOR_REVIEWS: 'VendorReviews',
  PRODUCT_DETAILS: 'PRODUCT_DETAILS',
  PRODUCT_SEARCH: 'ProductSearch',
  PRODUCT_SEARCH_RESTAURANTS: 'ProductSearchRestaurants',
  SEARCH_VENDOR: 'SearchVendor',
  MARKETPLACE: 'Marketplace',
  PRIME_VERTICAL: 'PRIME_VERTICAL',
  PRIME_CHEF_DETAILS: 'PRIME_CHEF_DETAILS',

  // Location and addresses
  LOCATION: 'Location',
  LOCATIONS: 'Locations',
  ADDRESS_MODALS: 'AddressModals',
  ADDRESSES_LIST: 'AddressesList',
  ADDRESSES_LIST_EDIT: 'AddressesListEdit',
  ADDRESS_FIELDS: 'AddressFields',

  // Cart, checkout and orders
  CART: 'Cart',
  BASKET: 'Basket',
  PLACE_ORDER: 'PlaceOrder',
  ORDER_TRACK: 'OrderTrack',
  ON_TIME_LANDING_PAGE: 'OnTimeLandingPage',

  // Errands
  BUY_AND_DELIVER: 'BuyAndDeliver',
  PICK_AND_DROP: 'PickAndDrop',

  WALLET: 'Wallet',

  // Membership
  MOVARO_PRO: 'MOVARO_PRO',
  PRO_SUBSCRIPTION_DETAILS: 'PRO_SUBSCRIPTION_DETAILS',
  SUBSCRIPTION_CHECKOUT: 'SUBSCRIPTION_CHECKOUT',
  CASHBACK_MODAL: 'CashbackModal',
  PRO_VIEW_MODAL: 'ProViewModal',

  // Shopping lists
  SHOPPING_LIST_NAVIGATOR: 'shopping_list',
  SHOPPING_LIST_LANDING: 'ShoppingListLanding',
  SHOPPING_LIST_NOTE: 'ShoppingListNote',
  SHOPPING_LIST_VENDOR_SELECTION: 'ShoppingListVendorSelection',
  SHOPPING_LIST_RESULTS: 'ShoppingListResults',
  SHOPPING_LIST_VIEW_SAVED: 'ShoppingListViewSaved',
  GROCERY_SHOPPING_LIST: 'GROCERY_SHOPPING_LIST',
  GROCERY_LIST_RESULTS: 'GROCERY_LIST_RESULTS',

  // Ration card
  TAMWEEN_NAVIGATOR: 'TAMWEEN_NAVIGATOR',
  TAMWEEN_LOGIN: 'TAMWEEN_LOGIN',
  TAMWEEN_PRODUCTS_SCREEN: 'TAMWEEN_PRODUCTS_SCREEN',
  TAMWEEN_CART_SCREEN: 'TAMWEEN_CART_SCREEN',

  // Hotels, hospitality and flights
  BOTTOM_HOTEL: 'BottomHotel',
  HOTEL_SEARCH: 'HotelSearch',
  HOSPITALITY_NAVIGATOR: 'HospitalityNavigator',
  HOSPITALITY_SEARCH_SCREEN: 'HospitalitySearchScreen',
  FLIGHTS_SEARCH_RESULTS: 'FlightsSearchResults',
  FLIGHTS_PASSENGER_INFORMATION: 'PassengerInformation',
  FLIGHTS_ADD_PASSENGER: 'AddPassenger',
  FLIGHTS_CONTACT_DETAILS: 'ContactDetails',
  FLIGHTS_EXTRA_BAGGAGE: 'ExtraBaggage',
  FLIGHTS_EXTRA_MEAL: 'ExtraMeal',
  FLIGHTS_REVIEW_AND_PAY: 'ReviewAndPay',
  FLIGHTS_FLIGHT_BOOKING_LIST: 'FlightBookingList',
  FLIGHTS_DEPARTURE_SELECTION: 'DepartureSelection',
  FLIGHTS_DESTINATION_SELECTION: 'DestinationSelection',
  FLIGHTS_DATE_SELECTION: 'DateSelection',
  FLIGHTS_PASSENGERS_CLASS: 'PassengersClass',
  FLIGHTS_EDIT_SEARCH: 'EditSearch',
  FLIGHTS_GENERIC_FILTER: 'GenericFilter',

  BOATS: 'Boats',

  // Rides
  RIDE_NAVIGATOR: 'RIDE_NAVIGATOR',
  RIDE: 'Ride',
  RIDE_Home: 'RIDE_Home',
  RIDE_TRACKING: 'RideTrackingMap',
  RIDE_HELP: 'RIDE_HELP',
  RIDE_CHAT_SUPPORT: 'RIDE_CHAT_SUPPORT',
  RIDE_CHAT_WITH_DRIVER: 'RIDE_CHAT_WITH_DRIVER',
  RIDE_REFERRAL: 'RIDE_REFERRAL',
  ADDRESS_SELECTION: 'GoAddressSelection',
  ADDRESS_SAVE: 'GoSavedAddress',

  // Pearls
  PEARL_NAVIGATOR: 'PEARL_NAVIGATOR',
  PEARL_GAME_HUB: 'PEARL_GAME_HUB',
  PEARL_ON_BOARDING: 'PEARL_onboarding',
  PEARL_ABOUT_YOU: 'PEARL_ABOUT_YOU',
  PEARL_INTERESTS: 'PEARL_INTERESTS',
  PEARL_HOW_IT_WORKS: 'PEARL_HOW_IT_WORKS',
  PEARL_Level_Screen: 'PEARL_Level_Screen',
  Pearls_History: 'Pearls_History',
  PEARL_FAQ_Screen: 'PEARL_FAQ_Screen',
  PEARL_REDEEM_ITEMS_LIST: 'PEARL_REDEEM_ITEMS_LIST',
  PEARL_REDEEMED_ITEMS: 'PEARL_REDEEMED_ITEMS',
  PEARL_REDEEMED_PARTNER_VOUCHER: 'PEARL_REDEEMED_PARTNER_VOUCHER',
  PEARL_REDEEM: 'PEARL_REDEEM',
  PEARL_LEADER_BOARD: 'PEARL_LEADER_BOARD',

  // Challenges
  CHALLENGE_MODAL: 'ChallengeModal',
  CHALLENGE: 'Challenge',
  CHALLENGE_INVITE: 'challengeInvite',
  CHALLENGE_HISTORY: 'CHALLENGE_HISTORY',

  // Reels
  REELS_NAVIGATOR: 'REELS_NAVIGATOR',
  REELS_DETAILS: 'REELS_DETAILS',
} as const satisfies Record<string, RouteName | WithoutRoute>;
