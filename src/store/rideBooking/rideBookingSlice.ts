import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {PlaceSuggestion} from '@/records/places';
import type {
  DiscountLabel,
  PickupPoint,
  RideAddress,
  RideBookingOptions,
  RideConfig,
  RideContact,
  RideCurrentLocation,
  RideQuote,
  SavedRideLocation,
} from '@/records/ride';
import type {RidesHistory} from '@/records/rideHistory';
import type {ReplyOf} from '@/records/route';
import type {rideContactsGet, rideInviteGet, rideRouteGet} from '@/records/routes/rides';
import type {Id} from '@/records/shape';
import {defaultErrorText, hasSessionEnded, sessionEndedText} from '@/services/api/errors';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {settersOf} from '@/store/settersOf';

import {
  bookingAPI,
  estimatedQuotesAPI,
  estimatedRouteAPI,
  getContactsAPI,
  goInviteInfoApi,
  initializeTripAPI,
  isSamePerson,
  movaroGoConfigAction,
  myAddressesAPI,
} from './rideBookingRequests';
import {ridesHistoryAPI} from './rideHistoryRequests';

/** What the booking screen shows. */
export enum RideStep {
  places = 0,
  vehicles = 1,
  /** A place is set under the map's pin, or the exact pick-up spot is confirmed. */
  map = 2,
  payment = 3,
}

export type RideBookingState = {
  pickUpAddress: RideAddress | null;
  /** The exact spot that was confirmed on the map. */
  confirmPickUp: RideAddress | null;
  dropAddress: RideAddress | null;
  searchSuggestionList: PlaceSuggestion[];
  isSearchLoading: boolean;
  /** The place that the next chosen suggestion fills. */
  focusedField: 'PICK' | 'DROP';
  /** The suggestion that is to fill a field, by its id, while its point is looked up. */
  lookUps: {PICK?: string; DROP?: string};
  rideOption: RideQuote | null;
  myAddressesList: RideCurrentLocation[];
  estimatedRoute: ReplyOf<typeof rideRouteGet> | null;
  estimatedQuotes: RideQuote[];
  estimateDiscountLabel: DiscountLabel | null;
  fare?: {id?: Id};
  pickupPoints: PickupPoint[] | null;
  estimateError: string | null;
  /** The latest question for prices, while its places hold. Null: this pair was never priced. */
  priceRequest: string | null;
  /** Drop-off places of this run of the app. */
  autoSuggestions: RideAddress[];
  booking: RideBookingOptions | null;
  /** The code that it was priced with; empty without one. It outlives a price, but not its two places. */
  bookingCode: string;
  /** The latest question for a booking's price. Answers to earlier ones are of another ride or code. */
  bookingRequest: string | null;
  /** What was booked last, and for whom. Its trip's document does not say it. */
  booked: {trip: Id; rider: RideContact | null; vehicle: RideQuote | null} | null;
  showPickUpAndDropOffModal: boolean;
  showPickUpAddressModal: boolean;
  showDropOffAddressModal: boolean;
  showRideEstimationModal: boolean;
  currentLocation: RideCurrentLocation | null;
  currentSnap: number;
  step: RideStep;
  /** The place under the middle of the map. */
  mapRegions: RideAddress | null;
  loading: boolean;
  ridesHistory: RidesHistory | null;
  contactList: ReplyOf<typeof rideContactsGet> | null;
  /** Null when the customer rides. */
  createdUser: RideContact | null;
  goBanners: RideConfig | null;
  go_invite_data: ReplyOf<typeof rideInviteGet> | null;
  savedAddresses: SavedRideLocation[];
};

const initialState: RideBookingState = {
  pickUpAddress: null,
  confirmPickUp: null,
  dropAddress: null,
  searchSuggestionList: [],
  isSearchLoading: false,
  focusedField: 'PICK',
  lookUps: {},
  rideOption: null,
  myAddressesList: [],
  estimatedRoute: null,
  estimatedQuotes: [],
  estimateDiscountLabel: null,
  pickupPoints: null,
  estimateError: null,
  priceRequest: null,
  autoSuggestions: [],
  booking: null,
  bookingCode: '',
  bookingRequest: null,
  booked: null,
  showPickUpAndDropOffModal: true,
  showPickUpAddressModal: false,
  showDropOffAddressModal: false,
  showRideEstimationModal: false,
  currentLocation: null,
  currentSnap: 1,
  step: RideStep.places,
  mapRegions: null,
  loading: false,
  ridesHistory: null,
  contactList: null,
  createdUser: null,
  goBanners: null,
  go_invite_data: null,
  savedAddresses: [],
};

/** The `estimateError` of an answer that has no vehicle at all. */
export const NO_VEHICLES = 'No vehicles';

type Places = Pick<RideBookingState, 'pickUpAddress' | 'dropAddress'>;

/** "lat,lng", as the route is asked for. */
export const pairOf = ({lat, long}: RideAddress) => `${lat},${long}`;

/** A line belongs to the two places that it was asked for, and to no others. */
const isForRoute = (
  {pickUpAddress, dropAddress}: Places,
  asked: {origin: string; destination: string},
) =>
  pickUpAddress !== null &&
  dropAddress !== null &&
  pairOf(pickUpAddress) === asked.origin &&
  pairOf(dropAddress) === asked.destination;

const isSamePlace = (one: RideAddress, other: RideAddress) =>
  (one.lat === other.lat && one.long === other.long) ||
  (one.title === other.title && one.description === other.description);

const sets = settersOf<RideBookingState>();

/** The prices have ended. Both places stay; what was priced and confirmed for them goes. */
function dropPrices(state: RideBookingState) {
  const {estimatedQuotes, estimateDiscountLabel, pickupPoints, estimateError} = initialState;
  const {confirmPickUp, rideOption, booking, step} = initialState;
  Object.assign(state, {estimatedQuotes, estimateDiscountLabel, pickupPoints, estimateError});
  Object.assign(state, {confirmPickUp, rideOption, booking, step, fare: undefined});
  // Whoever left while the map was to give a place would later confirm the spot as that place.
  Object.assign(state, {showPickUpAddressModal: false, showDropOffAddressModal: false});
}

/** Another pair has to be priced first, however far the booking had come. */
function startOver(state: RideBookingState, old: RideAddress | null, next: RideAddress | null) {
  if (old?.lat !== next?.lat || old?.long !== next?.long) {
    dropPrices(state);
    const {estimatedRoute, priceRequest, bookingCode, bookingRequest} = initialState;
    Object.assign(state, {estimatedRoute, priceRequest, bookingCode, bookingRequest});
  }
}

function setPickUp(state: RideBookingState, address: RideAddress | null) {
  startOver(state, state.pickUpAddress, address);
  state.pickUpAddress = address;
  state.lookUps.PICK = undefined;
  state.focusedField = 'DROP';
}
function setDrop(state: RideBookingState, address: RideAddress | null) {
  startOver(state, state.dropAddress, address);
  state.dropAddress = address;
  state.lookUps.DROP = undefined;
  state.focusedField = 'PICK';
}

const rideBookingSlice = createSlice({
  name: 'rideBooking',
  initialState,
  reducers: {
    setRideSearchIsLoading: sets('isSearchLoading'),
    setLoading: sets('loading'),
    confirmPickUpAddress: sets('confirmPickUp'),
    setFocusedField: sets('focusedField'),
    setShowPickUpAndDropOffModal: sets('showPickUpAndDropOffModal'),
    setShowPickUpAddressModel: sets('showPickUpAddressModal'),
    setShowDropOffAddressModal: sets('showDropOffAddressModal'),
    setShowRideEstimationModal: sets('showRideEstimationModal'),
    setCurrentSnap: sets('currentSnap'),
    setRideSearchSuggestionList: sets('searchSuggestionList'),
    selectRideOption: sets('rideOption'),
    selectStep: sets('step'),
    selectMapRegions: sets('mapRegions'),
    selectContact: sets('createdUser'),

    setPickUpAddress(state, {payload}: PayloadAction<RideAddress | null>) {
      setPickUp(state, payload);
    },
    setDropAddress(state, {payload}: PayloadAction<RideAddress | null>) {
      setDrop(state, payload);
    },
    /** Without an id the field waits for none any more. */
    setLookUp(state, {payload: {field, id}}: PayloadAction<{field: 'PICK' | 'DROP'; id?: string}>) {
      state.lookUps[field] = id;
    },
    /** Fills the place that is in focus. */
    setPickUpAndDropAddress(state, {payload}: PayloadAction<RideAddress>) {
      (state.focusedField === 'PICK' ? setPickUp : setDrop)(state, payload);
      if (state.pickUpAddress && state.dropAddress) {
        state.showPickUpAndDropOffModal = false;
        state.showRideEstimationModal = true;
      }
      state.searchSuggestionList = [];
    },
    addCurrentLocation(state, {payload}: PayloadAction<RideCurrentLocation | null>) {
      state.currentLocation = payload;
      const text = JSON.stringify(payload);
      if (payload && !state.myAddressesList.some(one => JSON.stringify(one) === text)) {
        state.myAddressesList.unshift(payload);
      }
    },
    addAddressSuggestion(state, {payload}: PayloadAction<RideAddress | RideAddress[] | null>) {
      const known = [...state.autoSuggestions];
      const added = [payload ?? []].flat();
      state.autoSuggestions.push(
        ...added.filter(address => !known.some(one => isSamePlace(one, address))),
      );
    },

    dropRidePrices: dropPrices,

    /** Ends one attempt to book. The pick-up stays for the next one. */
    resetRideBooking(state) {
      const {
        searchSuggestionList,
        estimatedQuotes,
        dropAddress,
        confirmPickUp,
        estimatedRoute,
        estimateError,
        priceRequest,
        pickupPoints,
        showPickUpAddressModal,
        showDropOffAddressModal,
        showRideEstimationModal,
      } = initialState;
      Object.assign(state, {
        searchSuggestionList,
        estimatedQuotes,
        dropAddress,
        confirmPickUp,
        estimatedRoute,
        estimateError,
        priceRequest,
        pickupPoints,
        showPickUpAddressModal,
        showDropOffAddressModal,
        showRideEstimationModal,
      });
      state.lookUps.DROP = undefined;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(ridesHistoryAPI.fulfilled, (state, {payload}) => {
        state.ridesHistory = payload;
      })
      .addCase(myAddressesAPI.fulfilled, (state, {payload}) => {
        state.savedAddresses = payload.saved_locations;
      })
      .addCase(estimatedRouteAPI.fulfilled, (state, {payload, meta}) => {
        if (isForRoute(state, meta.arg)) {
          state.estimatedRoute = payload;
        }
      })
      .addCase(estimatedQuotesAPI.pending, (state, {meta}) => {
        state.priceRequest = meta.requestId;
        // A place that is still looked up would come too late for these.
        state.lookUps = {};
        state.estimatedQuotes = [];
        state.estimateError = null;
      })
      .addCase(estimatedQuotesAPI.fulfilled, (state, {payload, meta}) => {
        if (state.priceRequest === meta.requestId) {
          state.estimatedQuotes = payload.estimates;
          // An empty label promises no discount.
          const label = payload.discount_label;
          state.estimateDiscountLabel = label && Object.keys(label).length > 0 ? label : null;
          state.fare = payload.fare;
          state.pickupPoints = payload.pickupPoints;
          state.estimateError = payload.estimates.length > 0 ? null : NO_VEHICLES;
        }
      })
      .addCase(estimatedQuotesAPI.rejected, (state, {error, meta}) => {
        if (state.priceRequest === meta.requestId) {
          state.estimateError = hasSessionEnded(error)
            ? sessionEndedText()
            : error.message || defaultErrorText();
        }
      })
      .addCase(initializeTripAPI.pending, (state, {meta}) => {
        state.bookingRequest = meta.requestId;
      })
      .addCase(initializeTripAPI.fulfilled, (state, {payload, meta}) => {
        if (state.bookingRequest === meta.requestId) {
          state.booking = payload;
          state.bookingCode = (payload.coupon && meta.arg.coupon_code) || '';
        }
      })
      .addCase(initializeTripAPI.rejected, (state, {meta}) => {
        if (state.bookingRequest === meta.requestId && !state.booking) {
          // It may be the code that was refused.
          state.bookingCode = '';
        }
      })
      .addCase(bookingAPI.pending, (state, {meta}) => {
        const {createdUser: rider, rideOption: vehicle} = state;
        state.booked = {trip: meta.arg.ref_trip_id, rider, vehicle};
      })
      .addCase(getContactsAPI.fulfilled, (state, {payload}) => {
        state.contactList = payload;
        const {createdUser: rider} = state;
        if (rider && rider.id === undefined) {
          // Whoever was just added may have come without an id.
          state.createdUser = payload.contacts.find(one => isSamePerson(one, rider)) ?? rider;
        }
      })
      .addCase(movaroGoConfigAction.fulfilled, (state, {payload}) => {
        state.goBanners = payload;
      })
      .addCase(goInviteInfoApi.fulfilled, (state, {payload}) => {
        state.go_invite_data = payload;
      });
  },
});

export const {
  setLoading,
  confirmPickUpAddress,
  setFocusedField,
  setShowPickUpAndDropOffModal,
  setShowPickUpAddressModel,
  setShowDropOffAddressModal,
  setCurrentSnap,
  setRideSearchSuggestionList,
  selectRideOption,
  selectStep,
  selectMapRegions,
  selectContact,
  setPickUpAddress,
  setDropAddress,
  setPickUpAndDropAddress,
  setLookUp,
  addCurrentLocation,
  addAddressSuggestion,
  dropRidePrices,
  resetRideBooking,
} = rideBookingSlice.actions;

// No screen uses these.
export const {setRideSearchIsLoading, setShowRideEstimationModal} = rideBookingSlice.actions;

export const selectRideBooking = joinStore(rideBookingSlice);
export const selectRidesHistory = (state: object) => selectRideBooking(state).ridesHistory;
