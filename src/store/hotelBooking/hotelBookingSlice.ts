import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {addDays, readDay, today} from '@/i18n/days';
import type {
  Destination,
  Hotel,
  HotelBooking,
  HotelGuestEntry,
  hotelSearches,
  Occupancy,
  RoomGroup,
  RoomOption,
} from '@/records/hotel';
import type {ReplyOf} from '@/records/route';
import type {hotelRecommendations, hotelsSearch} from '@/records/routes/hotels';
import type {Id, Read} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {settersOf} from '@/store/settersOf';

import {
  HotelAutoSuggest,
  HotelBookingAutoSuggestion,
  HotelFavouriteList,
  hotelListApi,
  hotelListMapApi,
  hotelSearchApi,
  PastHotelBookingList,
  UpcomingHotelBookingList,
} from './hotelBookingRequests';

type Choices = ReplyOf<typeof hotelsSearch>['sorting_options'];
type BookingEntry = {data: HotelBooking};

/** Who gets the confirmation. */
export type HotelContact = {
  title: 'Mr' | 'Ms';
  name: string;
  surName: string;
  email: string;
  Customer_mobile: string;
  /** With its plus. */
  country_code: string;
};

/** One search that was run; running it again moves it to the front. */
export type HotelSearchEntry = {
  checkInDate: string;
  checkOutDate: string;
  suggestion: Partial<Destination>;
  occupancies: Occupancy[];
  destinationISOCode: 'QA';
  page: 1;
};

const searchContext = {
  correlationId: null as Id | null,
  sessionId: null as Id | null,
  facilitiesList: [] as Choices,
};

/** What the list is narrowed by. A new search starts without any. */
const filters = {
  selectedSort: null as Id | null,
  selectedSearch: '',
  selectedAmenities: [] as Id[],
  /** "1" to "5" stars. */
  selectedCategories: [] as string[],
  selectedDistance: 25,
  /** The customer has applied a distance that leaves hotels out; the end of the scale does not. */
  isDistanceApplied: false,
  selectedOffers: false,
};

/** What belongs to the hotel that is open; choosing another one empties it. */
const hotelContent = {
  hotelDetails: null as Hotel | null,
  hotelImages: [] as {uri: string}[],
};

/** Belongs to the stay as well, so that every opening begins without it. */
const firstRoom = {
  firstRoomPrice: null as number | null,
  firstRoomRetailPrice: null as number | null,
  firstRoomCurrency: null as string | null,
};

const chosenHotel = {
  ...hotelContent,
  ...firstRoom,
  selected_item: null as Hotel | null,
  /** The rooms are to be asked for when they next come into view. */
  roomApiLoading: false,
  roomLoading: false,
  /** Names the hotel, the stay and the rooms that were priced. */
  roomApiToken: null as Id | null,
  roomId: null as Id | null,
  proText: '',
  selectedRoom: null as RoomGroup | null,
  selectedOptions: null as RoomOption | null,
  adultList: [] as HotelGuestEntry[],
  /** What was changed of the contact, for whoever only goes back from the checkout to correct a guest. */
  contact: {} as Partial<HotelContact>,
};

const bookings = {
  /** Null until the list has come: an empty list says that there are none. */
  upcomingBookingList: null as BookingEntry[] | null,
  loadingUpComing: false,
  pastBookingList: null as BookingEntry[] | null,
  bookingDetail: null as HotelBooking | null,
};

const defaultStay = () => ({
  checkInDate: today() as string,
  checkOutDate: addDays(today(), 1) as string,
});

const oneRoom = (): Occupancy[] => [
  {numOfRoom: 1, numOfAdults: 1, numOfChildren: 0, childAges: []},
];

/** What the search form holds while it is part of another page. */
const pendingStay = {
  tempSelectedSuggestion: {} as Partial<Destination>,
  tempCheckInDate: null as string | null,
  tempCheckOutDate: null as string | null,
  tempOccupancies: null as Occupancy[] | null,
};

const getInitialState = () => ({
  ...defaultStay(),
  /** Without a title no destination is chosen. */
  selectedSuggestion: {} as Partial<Destination>,
  occupancies: oneRoom(),
  autoPopupDateSelection: false,
  recentSearches: [] as Destination[],
  hotelSearchHistory: [] as HotelSearchEntry[],

  ...pendingStay,

  suggestionList: [] as Destination[],
  searchHotelAutoSugestLoading: false,
  autoSuggestions: [] as Destination[],
  recommendations: [] as ReplyOf<typeof hotelRecommendations>['recommendations'],
  recommendationsLoading: true,

  ...searchContext,
  sortList: [] as Choices,
  haveOffers: false,
  maximumDistance: null as number | null,
  hotelList: [] as Hotel[],
  hotelListMap: [] as Hotel[],
  hotelListLoading: false,
  ...filters,
  /** Where the customer lives, as far as the operator asks for it. */
  countryId: null as number | null,

  ...chosenHotel,
  favouriteList: [] as Hotel[],
  isSoldOutModal: false,
  soldOutHotelData: null as Hotel | null,
  ...bookings,
  loading: false,
});

export type HotelBookingState = ReturnType<typeof getInitialState>;

const BOOKED_TOGETHER = [
  'selected_item',
  'checkInDate',
  'checkOutDate',
  'occupancies',
  'correlationId',
  'sessionId',
  'roomApiToken',
  'roomId',
  'selectedRoom',
  'selectedOptions',
] as const satisfies (keyof HotelBookingState)[];
type BookedStay = Pick<HotelBookingState, (typeof BOOKED_TOGETHER)[number]>;

const HISTORY_LENGTH = 5;
const RECENT_LENGTH = 6;
const ON_MAP = 10;

/** A destination searched before keeps its place and its content. */
function remember(state: HotelBookingState, found: Destination) {
  if (!state.recentSearches.some(({title}) => title === found.title)) {
    state.recentSearches = [found, ...state.recentSearches].slice(0, RECENT_LENGTH);
  }
}

/** The end of the distance scale, which leaves no hotel out. The back end need not tell it. */
export const furthestDistance = ({maximumDistance}: Pick<HotelBookingState, 'maximumDistance'>) =>
  maximumDistance || filters.selectedDistance;

export const isChosen = (suggestion?: Partial<Destination>): suggestion is Destination =>
  Boolean(suggestion?.title);

type WithId = Pick<Hotel, 'id' | 'hotel_id'>;

/** As requests send it back. */
export const sentHotelId = ({id, hotel_id}: WithId): Id => id ?? hotel_id ?? '';

/** For comparing two, and for keys. */
export const hotelIdOf = (hotel: WithId) => String(sentHotelId(hotel));

const sets = settersOf<HotelBookingState>();

type SearchGiven = Partial<
  Pick<HotelSearchEntry, 'suggestion' | 'checkInDate' | 'checkOutDate' | 'occupancies'>
>;

const hotelBookingSlice = createSlice({
  name: 'hotelBooking',
  initialState: getInitialState,
  reducers: {
    setSelectedSuggestion: sets('selectedSuggestion'),
    setTempSelectedSuggestion: sets('tempSelectedSuggestion'),
    setCheckInDate: sets('checkInDate'),
    setCheckOutDate: sets('checkOutDate'),
    setTempCheckInDate: sets('tempCheckInDate'),
    setTempCheckOutDate: sets('tempCheckOutDate'),
    setAutoPopupDateSelection: sets('autoPopupDateSelection'),
    setHotelAutoSuggestionSearchLoading: sets('searchHotelAutoSugestLoading'),
    setCorrelationId: sets('correlationId'),
    setSessionId: sets('sessionId'),
    setHotelListLoading: sets('hotelListLoading'),
    setSortValue: sets('selectedSort'),
    setSearchValue: sets('selectedSearch'),
    setAmenitiesValue: sets('selectedAmenities'),
    setCategoriesValue: sets('selectedCategories'),
    setOffersValue: sets('selectedOffers'),
    hotelDetails: sets('hotelDetails'),
    hotelImages: sets('hotelImages'),
    callRoomApi: sets('roomApiLoading'),
    setRoomLoading: sets('roomLoading'),
    setFirstRoomPrice: sets('firstRoomPrice'),
    setFirstRoomRetailPrice: sets('firstRoomRetailPrice'),
    setFirstRoomCurrency: sets('firstRoomCurrency'),
    roomApiToken: sets('roomApiToken'),
    setRoomId: sets('roomId'),
    selectProText: sets('proText'),
    selectedRoomOption: sets('selectedOptions'),
    saveAdultList: sets('adultList'),
    setBookingDetail: sets('bookingDetail'),
    setLoading: sets('loading'),

    selectRoom(state, {payload}: PayloadAction<RoomGroup | null>) {
      state.selectedRoom = payload;
      state.contact = {};
    },
    changeContact(state, {payload}: PayloadAction<Partial<HotelContact>>) {
      Object.assign(state.contact, payload);
    },
    setDistanceValue(state, {payload}: PayloadAction<number>) {
      state.selectedDistance = payload;
      // Decided once: a later answer may tell another end of the scale.
      state.isDistanceApplied = payload > 0 && payload < furthestDistance(state);
    },
    setGuestCount(state, {payload}: PayloadAction<{occupancies: Occupancy[]}>) {
      state.occupancies = payload.occupancies;
    },
    setTempGuestCount(state, {payload}: PayloadAction<{occupancies: Occupancy[]}>) {
      state.tempOccupancies = payload.occupancies;
    },
    /**
     * What the search form shows, for a hotel that is opened without a search. Only the form in another page
     * (`subView`) shows the pending rooms. One day alone is one night.
     */
    takeFormStay(state, {payload}: PayloadAction<{subView?: boolean}>) {
      state.occupancies = (payload.subView && state.tempOccupancies) || state.occupancies;
      state.checkOutDate ||= addDays(readDay(state.checkInDate) ?? today(), 1);
    },
    clearPendingStay: state => ({...state, ...pendingStay}),

    /** Another hotel must not show the pictures, texts and prices of the one before. */
    hotelSelected(state, {payload}: PayloadAction<Hotel | null>) {
      const isSame = payload && state.selected_item;
      if (!isSame || hotelIdOf(payload) !== hotelIdOf(isSame)) {
        Object.assign(state, hotelContent);
      }
      Object.assign(state, firstRoom);
      state.selected_item = payload;
    },

    /** Hotel, stay and room are paid as the customer saw them, whatever was opened since. */
    bookStay(state, {payload}: PayloadAction<{stay: BookedStay; guests: HotelGuestEntry[]}>) {
      for (const name of BOOKED_TOGETHER) {
        Object.assign(state, {[name]: payload.stay[name]});
      }
      state.adultList = payload.guests;
    },

    resetForNewSearch(state, {payload = {}}: PayloadAction<SearchGiven | undefined>) {
      if (isChosen(payload.suggestion)) {
        state.selectedSuggestion = payload.suggestion;
        remember(state, payload.suggestion);
      }
      state.checkInDate = payload.checkInDate || state.checkInDate;
      state.checkOutDate = payload.checkOutDate || state.checkOutDate;
      state.occupancies = payload.occupancies ?? state.occupancies;
      // A choice that was left pending would come back for the next hotel.
      Object.assign(state, filters, searchContext, pendingStay);
    },
    updateHotelSearch(
      state,
      {
        payload,
      }: PayloadAction<
        Pick<
          HotelBookingState,
          | 'selectedSuggestion'
          | 'checkInDate'
          | 'checkOutDate'
          | 'occupancies'
          | 'autoPopupDateSelection'
        >
      >,
    ) {
      if (isChosen(payload.selectedSuggestion)) {
        state.selectedSuggestion = payload.selectedSuggestion;
        remember(state, payload.selectedSuggestion);
      }
      state.checkInDate = payload.checkInDate || state.checkInDate;
      state.checkOutDate = payload.checkOutDate || state.checkOutDate;
      if (payload.occupancies.length > 0) {
        state.occupancies = payload.occupancies;
      }
      state.autoPopupDateSelection = payload.autoPopupDateSelection;
      state.correlationId = null;
      state.sessionId = null;
    },
    addToHotelSearchHistory(state, {payload}: PayloadAction<HotelSearchEntry>) {
      const others = state.hotelSearchHistory.filter(
        ({suggestion}) => suggestion.title !== payload.suggestion.title,
      );
      state.hotelSearchHistory = [payload, ...others].slice(0, HISTORY_LENGTH);
    },
    /** What was searched before the app was closed comes after what has been searched since. */
    restoreHotelSearches(state, {payload}: PayloadAction<Read<typeof hotelSearches>>) {
      const known = state.hotelSearchHistory.map(({suggestion}) => suggestion.title);
      const earlier = payload
        .filter(
          ({suggestion, checkInDate}) =>
            !known.includes(suggestion.title) && checkInDate >= today(),
        )
        .map((entry): HotelSearchEntry => ({...entry, destinationISOCode: 'QA', page: 1}));
      state.hotelSearchHistory = [...state.hotelSearchHistory, ...earlier].slice(0, HISTORY_LENGTH);
    },
    /** A stay that began before today can be neither listed nor searched. */
    clearPastSearches(state) {
      const first = today();
      state.hotelSearchHistory = state.hotelSearchHistory.filter(
        ({checkInDate}) => checkInDate >= first,
      );
      if (state.checkInDate < first) {
        const {checkOutDate} = state;
        Object.assign(state, defaultStay(), {correlationId: null});
        state.checkOutDate = checkOutDate > first ? checkOutDate : state.checkOutDate;
      }
    },

    setInitialHotelListData(
      state,
      {
        payload,
      }: PayloadAction<
        Pick<HotelBookingState, 'correlationId' | 'sessionId' | 'sortList' | 'facilitiesList'> & {
          have_offers: boolean;
          /** Absent keeps the one that is known. */
          maxDistance?: number | null;
        }
      >,
    ) {
      const {have_offers, maxDistance, ...context} = payload;
      Object.assign(state, context);
      state.haveOffers = have_offers;
      if (maxDistance !== undefined) {
        state.maximumDistance = maxDistance;
      }
    },

    addToFavouriteList(state, {payload}: PayloadAction<Hotel>) {
      state.favouriteList.push(payload);
    },
    removeFromFavouriteList(state, {payload}: PayloadAction<WithId>) {
      const id = String(payload.hotel_id ?? payload.id);
      state.favouriteList = state.favouriteList.filter(
        entry => String(entry.hotel_id ?? entry.id) !== id,
      );
    },
    setIsSoldOutModal(
      state,
      {payload}: PayloadAction<{hotelDetails: Hotel | null; modal: boolean}>,
    ) {
      state.isSoldOutModal = payload.modal;
      state.soldOutHotelData = payload.hotelDetails;
    },

    resetHotelSelection: state => ({...state, ...chosenHotel}),
    resetHotelBookings: state => ({...state, ...bookings}),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, getInitialState)
      .addCase(HotelBookingAutoSuggestion.pending, state => {
        state.searchHotelAutoSugestLoading = true;
      })
      .addCase(HotelBookingAutoSuggestion.fulfilled, (state, {payload}) => {
        state.suggestionList = payload;
        state.searchHotelAutoSugestLoading = false;
      })
      .addCase(HotelBookingAutoSuggestion.rejected, state => {
        state.searchHotelAutoSugestLoading = false;
      })
      .addCase(hotelSearchApi.fulfilled, (state, {payload}) => {
        state.correlationId = payload.correlationId ?? null;
        state.sessionId = payload.session_id ?? null;
        state.sortList = payload.sorting_options;
        state.facilitiesList = payload.facilities;
      })
      .addCase(hotelListApi.fulfilled, (state, {payload}) => {
        state.hotelList = payload.hotels;
        state.hotelListMap = payload.hotels.slice(0, ON_MAP);
        state.hotelListLoading = false;
      })
      .addCase(hotelListMapApi.fulfilled, (state, {payload}) => {
        state.hotelListMap = payload.hotels;
        state.hotelListLoading = false;
      })
      .addCase(UpcomingHotelBookingList.pending, state => {
        state.loadingUpComing = true;
      })
      .addCase(UpcomingHotelBookingList.fulfilled, (state, {payload}) => {
        state.upcomingBookingList = payload;
        state.loadingUpComing = false;
      })
      .addCase(UpcomingHotelBookingList.rejected, state => {
        state.loadingUpComing = false;
      })
      .addCase(PastHotelBookingList.fulfilled, (state, {payload}) => {
        state.pastBookingList = payload;
      })
      .addCase(HotelAutoSuggest.fulfilled, (state, {payload}) => {
        state.autoSuggestions = payload.search_suggestions;
        state.recommendations = payload.recommendations;
        state.recommendationsLoading = false;
      })
      .addCase(HotelAutoSuggest.rejected, state => {
        state.recommendationsLoading = false;
      })
      .addCase(HotelFavouriteList.fulfilled, (state, {payload}) => {
        state.favouriteList = payload;
      });
  },
});

export const {
  setSelectedSuggestion,
  setTempSelectedSuggestion,
  setCheckInDate,
  setCheckOutDate,
  setTempCheckInDate,
  setTempCheckOutDate,
  setAutoPopupDateSelection,
  setCorrelationId,
  setSessionId,
  setHotelListLoading,
  setSortValue,
  setSearchValue,
  setAmenitiesValue,
  setCategoriesValue,
  setDistanceValue,
  setOffersValue,
  hotelSelected,
  hotelDetails,
  hotelImages,
  callRoomApi,
  setRoomLoading,
  setFirstRoomPrice,
  setFirstRoomRetailPrice,
  setFirstRoomCurrency,
  roomApiToken,
  setRoomId,
  selectProText,
  selectRoom,
  selectedRoomOption,
  changeContact,
  bookStay,
  setBookingDetail,
  setLoading,
  setGuestCount,
  setTempGuestCount,
  takeFormStay,
  clearPendingStay,
  resetForNewSearch,
  addToHotelSearchHistory,
  restoreHotelSearches,
  clearPastSearches,
  setInitialHotelListData,
  addToFavouriteList,
  removeFromFavouriteList,
  setIsSoldOutModal,
} = hotelBookingSlice.actions;

// No screen uses these.
export const {
  setHotelAutoSuggestionSearchLoading,
  saveAdultList,
  updateHotelSearch,
  resetHotelSelection,
  resetHotelBookings,
} = hotelBookingSlice.actions;

export const selectHotelBooking = joinStore(hotelBookingSlice);

/** No screen uses it. */
export const selectTotalRooms = (state: object) => selectHotelBooking(state).occupancies.length;
