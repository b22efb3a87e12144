// What the screens take that belong to one vertical or feature alone. `object` stands for a record
// whose type that feature brings.

import type {TravelService} from '@/constants/enumerations';
import type {Point} from '@/records/common';
import type {Customer} from '@/records/customer';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import type {EventTicket} from '@/records/event';
import type {
  Fare,
  FlightBooking,
  FlightContact,
  FlightFilter,
  FlightLocation,
  FlightOffer,
  FlightPayment,
  PassengerEntry,
} from '@/records/flight';
import type {RideBanner, RideVehicle, SavedRideLocation} from '@/records/ride';
import type {FlightClass, Travellers, TripType} from '@/store/flights/flightsSlice';

import type {Id} from './paramTypes';

export type WalletParams = {
  Wallet: WalletOpening | undefined;
  WalletTransactions: {mode?: 'cards'} | undefined;
  Gift: {mode?: 'addFamily'} | undefined;
  WalletTransferAmount: {
    mobile: string;
    countryId: number;
    /** With its plus, as the number was checked. Empty for a member whose country is not known. */
    callingCode: string;
    recipientName?: string;
    family_member_id?: Id;
    transfer_screen_source?: string;
  };
  WalletAddFamilyMember: {name?: string; mobile: string; callingCode: string};
  WalletEditFamilyMember: {
    family_member_id: Id;
    name?: string;
    mobile?: string;
    callingCode?: string;
  };
  Deposit: {deposit_click_source?: string} | undefined;
};
export type WalletOpening = {
  source?: string;
  wallet_open_source?: string;
  from_push?: boolean;
  fromPush?: boolean;
  from_deeplink?: boolean;
  is_from_deep_link?: boolean;
  /** "WALLETCODE" opens the sheet for a voucher. */
  type?: string;
};

export type LaundryParams = {HomeLaundry: LaundryOpening; BookingsLaundry: LaundryOpening};
type LaundryOpening =
  | {
      address?: DeliveryDetails | object;
      userData?: Partial<Customer> | string;
      name?: 'home' | 'bookings';
    }
  | undefined;

export type HotelTabParams = {
  HotelSearch: undefined;
  BookingDetail: {returnToHospitality?: boolean; from?: 'HotelBookingConfirmed'} | undefined;
  Favourites: {returnToHospitality?: boolean} | undefined;
  Account: undefined;
};

export type HospitalityParams = {
  HospitalitySearchScreen:
    | {
        isStandalone?: boolean;
        serviceType?: TravelService;
        entrySource?: string;
        ai_assistant_used?: boolean;
      }
    | undefined;
  FlightsSearchResults: {refreshSearch?: boolean; fromMovaroAI?: boolean} | undefined;
  /** The form returns here with what it has saved. */
  PassengerInformation: {
    flight?: FlightOffer | null;
    cabin?: Fare | null;
    updatedPassenger?: PassengerEntry;
  };
  AddPassenger: {passengerId: string};
  ContactDetails: undefined;
  ExtraBaggage: undefined;
  ExtraMeal: undefined;
  ReviewAndPay:
    | {
        contactDetails: FlightContact;
        selectedFlight: FlightOffer | null;
        selectedCabin: Fare | null;
        paymentData: FlightPayment;
      }
    | {viewOnly: true; bookingDetail: FlightBooking};
  FlightBookingList: {bookingHistorySource?: string} | undefined;
  DepartureSelection: ({field?: 'from' | 'to'} & FlightEdit) | undefined;
  DestinationSelection: FlightEdit | undefined;
  DateSelection:
    | ({tripType?: TripType; dates?: EditedSearch['editModeDates']} & FlightEdit)
    | undefined;
  PassengersClass: (Partial<EditedSearch['editModePassengers']> & FlightEdit) | undefined;
  EditSearch: Partial<EditedSearch> | undefined;
  GenericFilter: {
    filterKey: string;
    filterConfig: FlightFilter['config'];
    /** One value for a filter with one choice, else a list. */
    currentSelection: string | string[] | null;
    onApply: (selection: string | string[] | null) => void;
  };
};
/**
 * The pickers of the flight search write it into the store. In edit mode, given the screen to return
 * to, they write nothing and hand it their choice.
 */
export type FlightEdit = {
  isEditMode?: boolean;
  returnRoute?: 'EditSearch';
  /** The airport at the other end of the trip, which may not be chosen. */
  otherCode?: string;
};
export type EditedSearch = {
  editModeFrom: FlightLocation;
  editModeTo: FlightLocation;
  editModeDates: {startDate: string | null; endDate: string | null};
  editModeTripType: TripType;
  editModePassengers: {passengers: Travellers; flightClass: FlightClass};
};

export type EventTabParams = {
  EventExplore: undefined;
  EventTickets: undefined;
  EventFavourites: undefined;
  Account: undefined;
};
export type EventsParams = Omit<EventTabParams, 'Account'> & {
  EventDetails: {event_slug: string; scrollToTop?: boolean};
  EventSearch: undefined;
  EventFilter:
    | {
        search?: string;
        filter_id?: string[];
        category_id?: string[];
        section_id?: string[];
        filter_start_date?: string;
        filter_end_date?: string;
        date_label?: string;
      }
    | undefined;
  EventMap: {
    latitude: number | string;
    longitude: number | string;
    address?: string;
    title?: string;
  };
  EventCart: {slot_id: Id; slot_name?: string};
  EventPersonDetails: {slot_name?: string} | undefined;
  EventCheckout: undefined;
  EventBooking: {
    order_id: Id;
    type?: string;
    isFromCheckout?: boolean;
    delivery?: {address?: string; window?: string};
  };
  EventTicketDetails: {ticketData: EventTicket};
};

export type BoatsParams = {
  BoatsPlatformScreen: undefined;
  BoatsDetailScreen: undefined;
  BoatsAddonsScreen: undefined;
  BoatsCheckoutScreen: undefined;
  BoatsBookingsScreen: {booking_id?: Id | null; from?: 'checkout' | null} | undefined;
  BookingDetailsScreen: undefined;
};

export type TamweenParams = {
  TAMWEEN_LOGIN: undefined;
  TAMWEEN_PRODUCTS_SCREEN: undefined;
  TAMWEEN_CART_SCREEN: undefined;
};

type RideEnd = {lat?: number; lng?: number; long?: number; address?: string; title?: string};
export type RideOpening = {
  pickup?: RideEnd;
  pickUp?: RideEnd;
  dropoff?: RideEnd;
  dropOff?: RideEnd;
  /** Needed for the two places to count. */
  isMovaroAI?: boolean;
  /** The trip that is booked once more, for the same rider. */
  again?: Id;
};
export type RideParams = {
  /** Or the record of a trip. */
  Ride: RideOpening | object | undefined;
  RIDE_Home:
    | (RideOpening & {
        bannerSelected?: RideBanner;
        rideSelected?: RideVehicle;
        /** A saved place of the landing page, to which the way back leads. */
        nav_from?: 'home';
      })
    | undefined;
  GoAddressSelection:
    | {go_button: SavedRideLocation['label_type']}
    | {
        address: SavedRideLocation & Point;
        address_label: SavedRideLocation['label_type'];
        update_address: true;
      };
  /** `fills` names the booking's field that was open; without it a tap chooses where the ride ends. */
  GoSavedAddress: {fills?: 'PICK' | 'DROP'} | undefined;
  RIDE_REFERRAL: undefined;
  RideTrackingMap: {trip_id: Id};
  RIDE_HELP: undefined;
  RIDE_CHAT_SUPPORT: undefined;
  RIDE_CHAT_WITH_DRIVER: undefined;
};

export type PearlParams = {
  PEARL_onboarding: {source?: string} | undefined;
  PEARL_GAME_HUB: undefined;
  PEARL_ABOUT_YOU: undefined;
  PEARL_INTERESTS: undefined;
  Pearls_History: undefined;
  PEARL_FAQ_Screen: undefined;
  PEARL_Level_Screen: undefined;
  PEARL_HOW_IT_WORKS: undefined;
  PEARL_REDEEM_ITEMS_LIST: undefined;
  PEARL_REDEEMED_ITEMS: undefined;
  PEARL_REDEEMED_PARTNER_VOUCHER: {redemptionId: Id};
};

export type ShoppingListParams = {
  ShoppingListLanding: undefined;
  ShoppingListVendorSelection: {method?: (vendorId: number) => void} | undefined;
  ShoppingListNote: undefined;
  ShoppingListResults: undefined;
  ShoppingListViewSaved: ({id: Id} | {enc_id: string}) & {from?: string};
};

export type ReelsParams = {REELS_DETAILS: {section_title?: string} | undefined};

/** The screens below each root route of a vertical. */
export type VerticalStacks = {
  Wallet: WalletParams;
  Boats: BoatsParams;
  BottomHotel: HotelTabParams;
  BottomLaundry: LaundryParams;
  BottomEvent: EventTabParams;
  Events: EventsParams;
  HospitalityNavigator: HospitalityParams;
  RIDE_NAVIGATOR: RideParams;
  PEARL_NAVIGATOR: PearlParams;
  REELS_NAVIGATOR: ReelsParams;
  shopping_list: ShoppingListParams;
};

/** What some of these roots take themselves when no screen is named. */
export type VerticalOpenings = {
  Wallet: WalletOpening;
  RIDE_NAVIGATOR: RideOpening;
  PEARL_NAVIGATOR: {source?: string};
  shopping_list: {vendorId?: Id | null; entry_point?: string; enc_id?: string};
};
