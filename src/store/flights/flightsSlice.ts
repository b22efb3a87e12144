import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {
  AirportGroup,
  ExtraServices,
  ExtrasSelection,
  Fare,
  FlightBooking,
  FlightContact,
  FlightFilter,
  FlightLocation,
  FlightOffer,
  FlightPayment,
  FormField,
  PassengerEntry,
  PassengerType,
  SavedPassenger,
} from '@/records/flight';
import {type Id, isSameId} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {settersOf} from '@/store/settersOf';

import {extractBeErrorMessage} from './flightAnswer';
import {
  getFlightBookingDetailAction,
  getFlightBookingsAction,
  getFlightsLoadMoreAction,
  getFlightsSearchAction,
  verifyFlightAction,
  verifyFlightPaymentAction,
} from './flightRequests';

export type TripType = 'oneway' | 'return';
export type FlightClass = 'Economy' | 'Business';
export type Travellers = {adults: number; children: number; infants: number};

export type RouteSearch = {
  from: FlightLocation;
  to: FlightLocation;
  /** The departure day, or both days joined by " - ". */
  date: string;
  startDate: string;
  endDate: string | null;
  passengers: Travellers;
  class: FlightClass;
};
export type DestinationPick = Pick<AirportGroup, 'title' | 'sub_title' | 'options'> & {
  icon?: string;
  city?: string;
  country?: string;
  flag?: string;
};
export type RecentSearch = RouteSearch | DestinationPick;

export const isRouteSearch = (entry: RecentSearch): entry is RouteSearch => 'from' in entry;

/** One field, named by the kind of filter, with what was chosen. */
export type ActiveFilter = Record<string, string[]>;

const search = {
  tripType: 'oneway' as TripType,
  from: null as FlightLocation | null,
  to: null as FlightLocation | null,
  startDate: null as string | null,
  endDate: null as string | null,
  passengers: {adults: 1, children: 0, infants: 0} as Travellers,
  flightClass: 'Economy' as FlightClass,
};

/** Of the latest search alone. */
const results = {
  flightResults: [] as FlightOffer[],
  totalFlights: 0,
  currentPage: 1,
  totalPages: 1,
  filterOptions: [] as FlightFilter[],
};

const selection = {
  selectedFlight: null as FlightOffer | null,
  selectedCabin: null as Fare | null,
  /** The payment check and the booking name the fare by it. */
  selectedCabinToken: null as Id | null,
  verifyFlightData: null as FlightOffer | null,
  verifyPaymentData: null as FlightPayment | null,
  extraServices: null as ExtraServices | null,
  /** The latest check of a fare or a booking. A late answer to another one must not change what is paid. */
  checkRequest: null as string | null,
};

const extras = {
  baggageSelections: {} as ExtrasSelection,
  mealSelections: {} as ExtrasSelection,
};

const booking = {
  ...search,
  ...results,
  ...selection,
  ...extras,
  isSearchingFlights: false,
  isLoadingMore: false,
  /** The request whose offers count: of the latest search, or of its next page. */
  searchRequest: null as string | null,
  /** Why the latest search has brought nothing. */
  searchFailure: null as string | null,
  activeFilters: [] as ActiveFilter[],
  sortBy: 'price',
  sortOrder: 'asc',
  passengersInformation: [] as PassengerEntry[],
  passengerFormFields: [] as FormField[],
  isVerifyingFlight: false,
  contactDetails: null as FlightContact | null,
  contactFormData: null as Record<string, string> | null,
  contactPhoneData: null as {countryCode: string; mobile: string; isValid: boolean} | null,
  selectedBookingDetail: null as FlightBooking | null,
  isLoadingBookingDetail: false,
  /** After a payment that failed, choosing another fare keeps everything that was entered. */
  isSearchAgainAfterUnavailable: false,
  aiAssistantUsed: false,
};

const initialState = {
  ...booking,
  recentSearches: [] as RecentSearch[],
  /** Which half of the hotels-and-flights page shows. */
  hospitalityType: '',
  flightEntrySource: 'direct',
  flightBookings: null as FlightBooking[] | null,
};

export type FlightsState = typeof initialState;

const RECENT_LENGTH = 3;

const keyOf = (entry: RecentSearch) =>
  isRouteSearch(entry) ? `${entry.from.code}-${entry.to.code}-${entry.date}` : entry.title;

function normalised(location: FlightLocation | null): FlightLocation | null {
  if (!location) {
    return null;
  }
  const {code, name = '', country = ''} = location;
  const city = location.cityName || location.city || '';
  const flag = location.flag || location.icon || '';
  return {cityName: city, city, country, name, code, flag, icon: flag};
}

function putFilter(state: FlightsState, type: string, values?: string[]) {
  const at = state.activeFilters.findIndex(filter => type in filter);
  if (!values?.length) {
    state.activeFilters = state.activeFilters.filter((_, index) => index !== at);
  } else if (at < 0) {
    state.activeFilters.push({[type]: values});
  } else {
    state.activeFilters[at] = {[type]: values};
  }
}

export const bookingIdOf = ({id, booking_id, booking_reference}: FlightBooking) =>
  id ?? booking_id ?? booking_reference ?? '';

type Labels = Partial<
  Record<
    'adult' | 'child' | 'infant' | 'adultSubtitle' | 'childSubtitle' | 'infantSubtitle',
    string
  >
>;

const PASSENGERS = {
  adult: {count: 'adults', label: 'Adult', subtitle: '12 years and older'},
  child: {count: 'children', label: 'Children', subtitle: '2-11 years old'},
  infant: {count: 'infants', label: 'Infant', subtitle: '0-2 years old, on lap'},
} as const;

const passengersOf = (type: PassengerType, counts: Partial<Travellers>, labels: Labels) =>
  Array.from({length: counts[PASSENGERS[type].count] ?? 0}, (_, index): PassengerEntry => ({
    id: `${type}_${index + 1}`,
    type,
    label: `${labels[type] ?? PASSENGERS[type].label} ${index + 1}`,
    subtitle: labels[`${type}Subtitle`] ?? PASSENGERS[type].subtitle,
    isCompleted: false,
    data: null,
  }));

const sets = settersOf<FlightsState>();

const flightsSlice = createSlice({
  name: 'flights',
  initialState,
  reducers: {
    setTripType: sets('tripType'),
    setFrom: sets('from'),
    setTo: sets('to'),
    setPassengers: sets('passengers'),
    setFlightClass: sets('flightClass'),
    setHospitalityType: sets('hospitalityType'),
    setFlightEntrySource: sets('flightEntrySource'),
    setAiAssistantUsed: sets('aiAssistantUsed'),
    setSearchAgainAfterUnavailable: sets('isSearchAgainAfterUnavailable'),
    setSortBy: sets('sortBy'),
    setContactDetails: sets('contactDetails'),
    setContactFormData: sets('contactFormData'),
    setContactPhoneData: sets('contactPhoneData'),
    setBaggageSelections: sets('baggageSelections'),
    setMealSelections: sets('mealSelections'),

    setDates(state, {payload}: PayloadAction<Pick<FlightsState, 'startDate' | 'endDate'>>) {
      state.startDate = payload.startDate;
      state.endDate = payload.endDate;
    },
    /** What was chosen stands for what its check did not repeat. */
    completeSelection(state, {payload}: PayloadAction<{flight: FlightOffer; cabin: Fare}>) {
      state.selectedFlight ??= payload.flight;
      state.selectedCabin ??= payload.cabin;
    },
    swapFromTo(state) {
      [state.from, state.to] = [normalised(state.to), normalised(state.from)];
    },
    addRecentSearch(state, {payload}: PayloadAction<RecentSearch>) {
      const others = state.recentSearches.filter(entry => keyOf(entry) !== keyOf(payload));
      state.recentSearches = [payload, ...others].slice(0, RECENT_LENGTH);
    },

    setFilter(state, {payload}: PayloadAction<{type: string; values?: string[]}>) {
      putFilter(state, payload.type, payload.values);
    },
    setStopsFilter(state, {payload}: PayloadAction<string[]>) {
      putFilter(state, 'stops', payload);
    },
    setDepartureTimesFilter(state, {payload}: PayloadAction<string[]>) {
      putFilter(state, 'departure_time', payload);
    },
    setAirlinesFilter(state, {payload}: PayloadAction<string[]>) {
      putFilter(state, 'airlines', payload);
    },
    setBaggageFilter(state, {payload}: PayloadAction<boolean>) {
      putFilter(state, 'baggage', payload ? ['cabin', 'check_in'] : []);
    },
    resetAllFilters(state) {
      state.activeFilters = [];
    },

    initializePassengersInformation(
      state,
      {payload}: PayloadAction<Partial<Travellers> & {labels?: Labels}>,
    ) {
      const {labels = {}, ...counts} = payload;
      state.passengersInformation = (['adult', 'child', 'infant'] as const).flatMap(type =>
        passengersOf(type, counts, labels),
      );
    },
    updatePassengerInformation(
      state,
      {
        payload,
      }: PayloadAction<{
        id: string;
        data: SavedPassenger | null;
        isCompleted: boolean;
        subtitle?: string;
      }>,
    ) {
      const entry = state.passengersInformation.find(({id}) => id === payload.id);
      if (entry) {
        entry.data = payload.data;
        entry.isCompleted = payload.isCompleted;
        entry.subtitle = payload.subtitle || entry.subtitle;
      }
    },
    clearPassengersInformation(state) {
      state.passengersInformation = [];
    },
    clearExtraServicesSelections: state => ({...state, ...extras}),

    /** The fare has gone; who flies and whom to write to stays. */
    clearUnavailableFlightSelection: state => ({
      ...state,
      ...selection,
      ...extras,
      isVerifyingFlight: false,
      isSearchAgainAfterUnavailable: true,
    }),
    resetBookingFlow: state => ({...state, ...booking}),
    clearFlightBookings(state) {
      state.flightBookings = null;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      // Offers, pages and filters belong to the latest search, and to no other.
      .addCase(getFlightsSearchAction.pending, (state, {meta}) => {
        Object.assign(state, results, {isLoadingMore: false, isSearchingFlights: true});
        state.searchFailure = null;
        state.searchRequest = meta.requestId;
      })
      .addCase(getFlightsSearchAction.fulfilled, (state, {payload, meta}) => {
        if (state.searchRequest === meta.requestId) {
          state.flightResults = payload.flights;
          state.totalFlights = payload.total;
          state.currentPage = meta.arg.pagination.page;
          state.totalPages = payload.total_pages;
          state.filterOptions = payload.filters;
          state.isSearchingFlights = false;
        }
      })
      .addCase(getFlightsSearchAction.rejected, (state, {meta, payload}) => {
        if (state.searchRequest === meta.requestId) {
          state.isSearchingFlights = false;
          state.searchFailure = meta.aborted ? null : extractBeErrorMessage(payload);
        }
      })
      .addCase(getFlightsLoadMoreAction.pending, (state, {meta}) => {
        state.isLoadingMore = true;
        state.searchRequest = meta.requestId;
      })
      .addCase(getFlightsLoadMoreAction.fulfilled, (state, {payload, meta}) => {
        if (state.searchRequest === meta.requestId) {
          // An offer that has moved down the order since the page before would come twice.
          const known = new Set(state.flightResults.map(({id}) => id));
          state.flightResults.push(...payload.flights.filter(({id}) => !known.has(id)));
          state.currentPage = meta.arg.pagination.page;
          state.totalPages = payload.total_pages;
          state.isLoadingMore = false;
        }
      })
      .addCase(getFlightsLoadMoreAction.rejected, (state, {meta}) => {
        if (state.searchRequest === meta.requestId) {
          state.isLoadingMore = false;
        }
      })

      .addCase(verifyFlightAction.pending, (state, {meta}) => {
        state.isVerifyingFlight = true;
        state.checkRequest = meta.requestId;
        state.verifyPaymentData = null;
      })
      .addCase(verifyFlightAction.fulfilled, (state, {payload, meta}) => {
        if (state.checkRequest !== meta.requestId) {
          return;
        }
        state.isVerifyingFlight = false;
        const {token} = meta.arg;
        if (payload.success && payload.data) {
          const {flight = null} = payload.data;
          state.selectedFlight = flight;
          state.verifyFlightData = flight;
          state.selectedCabin =
            flight?.cabins.find(fare => isSameId(fare.token ?? fare.id, token)) ?? null;
          state.selectedCabinToken = payload.token ?? token;
          state.passengerFormFields = payload.passenger_form;
          state.extraServices = payload.extra_services ?? null;
        }
      })
      .addCase(verifyFlightAction.rejected, (state, {meta}) => {
        if (state.checkRequest === meta.requestId) {
          state.isVerifyingFlight = false;
        }
      })
      .addCase(verifyFlightPaymentAction.pending, (state, {meta}) => {
        state.isVerifyingFlight = true;
        state.checkRequest = meta.requestId;
      })
      .addCase(verifyFlightPaymentAction.fulfilled, (state, {payload, meta}) => {
        if (state.checkRequest === meta.requestId) {
          state.isVerifyingFlight = false;
          state.verifyPaymentData = payload.data;
        }
      })
      .addCase(verifyFlightPaymentAction.rejected, (state, {meta}) => {
        if (state.checkRequest === meta.requestId) {
          state.isVerifyingFlight = false;
        }
      })

      .addCase(getFlightBookingsAction.fulfilled, (state, {payload, meta}) => {
        const earlier = meta.arg.page > 1 ? (state.flightBookings ?? []) : [];
        const known = earlier.map(bookingIdOf);
        const fresh = payload.data.bookings.filter(one => !known.includes(bookingIdOf(one)));
        state.flightBookings = [...earlier, ...fresh];
      })
      .addCase(getFlightBookingDetailAction.pending, state => {
        state.isLoadingBookingDetail = true;
      })
      .addCase(getFlightBookingDetailAction.fulfilled, (state, {payload}) => {
        state.selectedBookingDetail = payload.data;
        state.isLoadingBookingDetail = false;
      })
      .addCase(getFlightBookingDetailAction.rejected, state => {
        state.isLoadingBookingDetail = false;
      });
  },
});

export const {
  setTripType,
  setFrom,
  setTo,
  setPassengers,
  setFlightClass,
  setHospitalityType,
  setFlightEntrySource,
  setAiAssistantUsed,
  setSearchAgainAfterUnavailable,
  setSortBy,
  completeSelection,
  setContactDetails,
  setContactFormData,
  setContactPhoneData,
  setBaggageSelections,
  setMealSelections,
  setDates,
  swapFromTo,
  addRecentSearch,
  setFilter,
  resetAllFilters,
  initializePassengersInformation,
  updatePassengerInformation,
  clearPassengersInformation,
  clearExtraServicesSelections,
  clearUnavailableFlightSelection,
  resetBookingFlow,
  clearFlightBookings,
} = flightsSlice.actions;

// No screen uses these.
export const {setStopsFilter, setDepartureTimesFilter, setAirlinesFilter, setBaggageFilter} =
  flightsSlice.actions;

export const selectFlightsState = joinStore(flightsSlice);
