// What every route takes. `object` stands for a record whose type its feature brings.

import type {NavigatorScreenParams} from '@react-navigation/native';

import type {PlatformType, ServiceType} from '@/constants/enumerations';
import type {Address, ShippingAddress} from '@/records/address';
import type {Params, Point, Terms} from '@/records/common';
import type {Winner} from '@/records/draws';
import type {ChosenQuotation, ErrandVerifyData} from '@/records/errand';
import type {VendorStoryGroup} from '@/records/listingEntries';
import type {ProCheckout} from '@/records/pro';
import type {Product} from '@/records/product';
import type {PickAndDropRequest} from '@/records/routes/errands';
import type {LoginPayload} from '@/records/routes/signIn';
import type {Vendor} from '@/records/vendor';
import type {OrderVerifyResponse} from '@/records/verify';
import type {ProductDetailsParams} from '@/shop/productParams';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';

import type {Id} from './paramTypes';
import type {
  BoatsParams,
  EventsParams,
  HospitalityParams,
  PearlParams,
  ReelsParams,
  RideParams,
  ShoppingListParams,
  TamweenParams,
  VerticalOpenings,
  VerticalStacks,
  WalletParams,
} from './verticalParams';

/** An address picked as the reward's place, not as the next order's. */
type RewardPick = {
  isMyAddressModalChallengeOpen?: boolean;
  isMyAddressModalPearlRedeemOpen?: boolean;
  reward_id?: Id;
};

export type ListingParams =
  | {
      platform_id?: PlatformType;
      isFilter?: boolean;
      stampCoords?: object;
      stampLocationName?: string;
      filter_id?: Id;
      fromMarket?: boolean;
      title?: string;
      fromBottomTab?: boolean;
    }
  | undefined;
type Listings = Record<
  'PlatformDetails' | 'PlatformDetailsGrocery' | 'PlatformDetailsMarket',
  ListingParams
>;

type VendorOpening = {
  vendor_id: Id;
  platform_id?: PlatformType;
  DesignType?: number;
  category_id?: Id;
  search_term?: string;
  isMovaroAI?: boolean;
  img_url?: string;
  enable_info?: boolean | number;
  vendorParams?: Params | null;
  menuParams?: Params | null;
  vendor_open_event_params?: Params;
};
export type VendorDetailsParams = VendorOpening & {
  passedDetails?: Partial<Vendor>;
  filters?: unknown[];
  infinite_scroll_disabled?: boolean;
  vendor_has_filters?: boolean;
  is_stamp?: boolean;
  treasureId?: Id | null;
  isOdz?: boolean;
  takeAway?: boolean;
  /** Whether `item` is the vendor itself, or one of its products. */
  isVendor?: boolean;
  /** A deal of home opened it, and has asked for its product through `notificationFlow`. */
  fromDeals?: boolean;
  fromDealsListing?: boolean;
  from?: 'PRIME_VERTICAL';
  item?: object;
};
export type VendorLandingPageParams = VendorOpening & {cpc_id?: Id; outofzone?: boolean};

export type LocationParams =
  | ({
      OnlyForLocationChoose?: boolean;
      from_setting?: boolean;
      splash?: boolean;
      fromOnboarding?: boolean;
      addressObject?: Partial<Address>;
      from_cart_set?: boolean;
      isFromLaundry?: boolean;
      isFromModal?: boolean;
    } & RewardPick)
  | undefined;

export type AddressFieldsParams =
  | ({
      addressObject?: Partial<Address>;
      currentLocation?: Point & {latitudeDelta?: number; longitudeDelta?: number};
      region_name?: string;
      addressString?: string;
      subAddress?: string;
      from?: 'cart';
      from_cart_set?: boolean;
      isFromModal?: boolean;
      isFromLaundry?: boolean;
      /** The route of the map below the form. */
      mapKey?: string;
    } & RewardPick)
  | undefined;

export type AddressListParams =
  | ({isFromModal?: boolean; isEditEnabled?: boolean; isFromLaundry?: boolean} & RewardPick)
  | undefined;

export type OrderTrackParams = {
  order_id: Id;
  isFromPlaceOrder?: boolean;
  isMovaroAI?: boolean;
  ShowTankYouPage?: boolean;
};

export type SplashParams = {Splash: undefined; InitialAds: undefined};

/** Both sets of home tabs. */
export type TabParams = {
  Home: undefined;
  Grocery: ListingParams;
  Market: ListingParams;
  MyOrders: undefined;
  Basket: {isMovaroAI?: boolean} | undefined;
  Account: undefined;
};

type CoffeeStampMapParams = {
  vendor_id: Id;
  platform_id: PlatformType;
  vendor_name?: string;
  is_stamp?: boolean;
  discovery_source?: string;
};

export type CommonParams = Listings & {
  TreasureStamps: {entry_point?: string} | undefined;
  GROCERY_SHOPPING_LIST: {vendorId?: Id; cpc_id?: Id; banner_image?: string};
  GROCERY_LIST_RESULTS:
    | {isMovaroAI?: boolean; items?: string[]; vendorId?: Id; cpc_id?: Id}
    | undefined;
  VideoPlayer: {item: {source: string; from_chart?: boolean}};
  StoryView: {item: VendorStoryGroup};
  VendorDetails: VendorDetailsParams;
  VendorReviews: {vendor: {id?: Id; vendor_id?: Id; name_english?: string}; isMovaroAI?: boolean};
  Location: LocationParams;
  NewAddress:
    | ({
        addressObject?: Partial<ShippingAddress>;
        from_setting?: boolean;
        from_cart_set?: boolean;
        OnlyForLocationChoose?: boolean;
      } & RewardPick)
    | undefined;
  Cart: {fromMultiCart?: boolean; takeAddress?: boolean; isMovaroAI?: boolean} | undefined;
  Basket: TabParams['Basket'];
  VendorLandingPage: VendorLandingPageParams;
  ProductSearch: {
    vendor_id?: Id;
    vendor_name?: string;
    pageTitle?: string;
    keyword?: string;
    list_id?: Id;
    buttonDetails?: {key: string};
    listItems?: object[];
    cpc_id?: Id;
    platform_name_english?: string;
    vendorDetails?: Partial<Vendor>;
    categoryPlaceHolder?: boolean;
    fromSearch?: boolean;
    fromShoppingList?: boolean;
    outofzone?: boolean;
  };
  SearchVendor:
    | {
        its_from_landing_page?: boolean;
        platform_name_english?: string;
        value?: string;
        search_params?: Params;
      }
    | undefined;
  OrderTrack: OrderTrackParams;
  /** Without `vendor_id` it searches the menu that was in view last. */
  ProductSearchRestaurants:
    | {DesignType?: number; platformId?: PlatformType; vendor_id?: Id}
    | undefined;
  Notifications: {source?: string} | undefined;
  Vouchers: undefined;
  AllVendors:
    | {vendors: object}
    | {filter_id?: Id; category_slug?: string; platform_id?: PlatformType; title?: string};
  AllProducts: {item: {Header?: string; items?: readonly Product[]}} | undefined;
  Invite: undefined;
  HotelSearch: undefined;
  HotelDetails: {hotel_id?: Id; isMovaroAI?: boolean} | undefined;
  HotelMapView: {selectedHotel?: {lat: number; lng: number}} | undefined;
  HotelList:
    | {
        checkInDate?: string;
        checkOutDate?: string;
        occupancies?: object[];
        correlation_id?: string;
        session_id?: string;
        selectedSuggestion?: object;
        fromMovaroAI?: boolean;
        see_all_enabled?: boolean;
      }
    | undefined;
  Checkout: {responseData: object};
  VerifyGuests: {room: object; currency: string};
  HotelRooms: undefined;
  HotelBookingConfirmed: {isMovaroAI?: boolean} | undefined;
  DealsListingScreen: undefined;
  TakeWayMap: {is_stamp?: boolean; vendors?: Partial<Vendor>[]} | undefined;
  CoffeeStampMap: CoffeeStampMapParams;
  TAMWEEN_NAVIGATOR: NavigatorScreenParams<TamweenParams> | undefined;
  Marketplace:
    | {platform_id?: PlatformType; fromBottomTab?: boolean; category_id?: number; title?: string}
    | undefined;
  PRIME_VERTICAL: undefined;
  PRIME_CHEF_DETAILS: {chef_id: Id};
};

export type PrivateParams = Listings & {
  Orders: undefined;
  Addresses: undefined;
  GCCAddresses: undefined;
  AddressFields: AddressFieldsParams;
  AlternativeProducts: {order_id: Id; isMovaroAI?: boolean};
  OrderTrack: OrderTrackParams;
  ServiceTrack: {
    order_id: Id;
    service_type?: ServiceType;
    isFromPlaceOrder?: boolean;
    isMovaroAI?: boolean;
  };
  PickAndDrop: ErrandParams;
  BuyAndDeliver: ErrandParams;
  RequestSuccessPage: {order_id: Id};
  SelectQuotations: {order_id: Id; service_type?: ServiceType};
  ChatScreen: {order_id?: Id; type?: 'hotel' | 'pearls' | 'go_movaro' | null} | undefined;
  PlaceOrder: {passRespanceData: object; from?: 'tamween'; isMovaroAI?: boolean};
  MultiCheckoutScreen: {
    passResponseData?: OrderVerifyResponse;
    baskets: UnifiedBasket[];
    isMovaroAI?: boolean;
  };
  PlaceOrderServices: ErrandCheckoutParams;
  ProfileDetails: {isEmailUpdated?: boolean; isFromHomeScreen?: boolean} | undefined;
  Favourites: undefined;
  BookingList: {returnToHospitality?: boolean} | undefined;
  BookingDetail: undefined;
  LaundryDetailsPage: {bookingUID: string; userData: object};
  OnTimeLandingPage: undefined;
};
type ErrandParams = {img_url?: string; enable_info?: boolean | number} | undefined;
/** An errand as it was verified. */
export type ErrandCheckoutParams =
  | {
      passRespanceData: ErrandVerifyData;
      isPickUpAddress: true;
      /** The form that it comes from. */
      form_id: string;
      verify_params: PickAndDropRequest;
      pickup_name: string;
      pickup_mobile_number: string;
      drop_off_name: string;
      drop_off_mobile_number: string;
    }
  | {
      passRespanceData: ErrandVerifyData;
      isPickUpAddress?: undefined;
      order_id: Id;
      selected_quotation: ChosenQuotation;
    };

export type SettingsParams = {
  AboutUs: undefined;
  TermsAndConditions:
    | {source?: string; title?: string; from_service?: boolean; is_from_pick_and_drop?: boolean}
    | undefined;
  PartnerWithUs: undefined;
  ChooseCountry: {isModal?: boolean} | undefined;
};

export type AddressModalParams = {
  AddressesList: AddressListParams;
  AddressesListEdit: AddressListParams;
  Locations: LocationParams;
  AddressFields: AddressFieldsParams;
};

export type ChallengeParams = {
  Challenge: {source?: string} | undefined;
  challengeInvite: undefined;
  CHALLENGE_HISTORY: undefined;
};

export type DrawCouponParams = {
  DrawCoupon: undefined;
  WinnersListModal: {winners: {title: string; winners: Winner[]}};
  DrawCouponWebViewModal: {termsAndCondition: Terms};
};

export type ProParams = {
  MOVARO_PRO: undefined;
  SUBSCRIPTION_CHECKOUT: {responseData: ProCheckout};
  PRO_SUBSCRIPTION_DETAILS: undefined;
};

export type AuthParams = {
  AuthPhoneLogin: {fromBasket?: boolean; action?: 'promo_code'} | undefined;
  Otp: {updatedPayload: LoginPayload; islogin: boolean; fromBasket?: boolean};
  AuthProfile: {MobileNumber: string; payload?: LoginPayload; fromBasket?: boolean};
  ChooseCountry: SettingsParams['ChooseCountry'];
};

/** The screens below each root route. */
export type StackLists = VerticalStacks & {
  InitialLoading: SplashParams;
  Bottom: TabParams;
  Common: CommonParams;
  Private: PrivateParams;
  Settings: SettingsParams;
  AddressModals: AddressModalParams;
  ChallengeModal: ChallengeParams;
  DrawCouponModal: DrawCouponParams;
  MOVARO_PRO: ProParams;
  Auth: AuthParams;
};

type StackRoots = {
  [Root in keyof StackLists]:
    | NavigatorScreenParams<StackLists[Root]>
    | (Root extends keyof VerticalOpenings ? VerticalOpenings[Root] : never)
    | undefined;
};

export type RootParams = StackRoots & {
  LanguageOnboardingScreen: undefined;
  LocationOnboardingScreen: undefined;
  PRODUCT_DETAILS: ProductDetailsParams;
  CashbackModal: {vendor_id?: Id} | undefined;
  MovaroAIModal: undefined;
  /** One of the app's own screens over the assistant's chat. */
  MovaroAIDynamicModal: {screenName: string; params?: object; navigatorName?: string};
  EmailVarificationScreen: {params: {email: string; isFromHomeScreen?: boolean}};
  ChooseLocation: {OnlyForLocationChoose?: boolean} | undefined;
  FlightBookingDetail: {booking: {id: Id}};
  ProViewModal: {inv: string};
  TreasureView: undefined;
  DevKit: undefined;
  DevKitModal: undefined;
  DevShowcase: undefined;
};

/** A root route with what it is opened with. */
export type RootRoute = {
  [Name in keyof RootParams]: undefined extends RootParams[Name]
    ? {name: Name; params?: RootParams[Name]}
    : {name: Name; params: RootParams[Name]};
}[keyof RootParams];

/** Screens that are also opened by their name alone; the root stack finds where they live. */
type Unrooted<List> = Omit<List, keyof RootParams>;

declare global {
  namespace ReactNavigation {
    interface RootParamList
      extends
        RootParams,
        Unrooted<TabParams>,
        Unrooted<CommonParams>,
        Unrooted<PrivateParams>,
        Unrooted<SettingsParams>,
        Unrooted<AddressModalParams>,
        Unrooted<ChallengeParams>,
        Unrooted<DrawCouponParams>,
        Unrooted<ProParams>,
        Unrooted<AuthParams>,
        Unrooted<WalletParams>,
        Unrooted<HospitalityParams>,
        Unrooted<EventsParams>,
        Unrooted<BoatsParams>,
        Unrooted<TamweenParams>,
        Unrooted<RideParams>,
        Unrooted<PearlParams>,
        Unrooted<ShoppingListParams>,
        Unrooted<ReelsParams> {}
  }
}
