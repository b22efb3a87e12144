import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {
  Boat,
  BoatBooking,
  BoatCheck,
  BoatPackage,
  BoatPricing,
  BoatSlot,
  ChosenAddon,
} from '@/records/boat';
import {isSameId} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {settersOf} from '@/store/settersOf';

import {
  getBoatsAvailability,
  getBoatsBookings,
  getBoatsList,
  getBoatsPricing,
  getBoatsVerify,
} from './boatRequests';

/** The boat that is open, with what was asked for one of its days. */
export type SelectedBoat = Pick<Boat, 'slug' | 'title'> &
  Partial<Boat> & {availability?: BoatSlot[]; pricing?: BoatPricing | null};

export type SelectedPackage = {date: string; time: string; selectedCategory: BoatPackage};

export type BoatsState = {
  boatsList: Boat[];
  price_categories: BoatPackage[];
  selectedBoat: SelectedBoat | null;
  selectedPackage: SelectedPackage | null;
  selectedAddons: ChosenAddon[];
  /** The price that the checkout pays. */
  verifyData: BoatCheck | null;
  /** A booking is placed and handed over to the list. */
  loading: boolean;
  isBoatsListLoading: boolean;
  isBoatsAvailabilityLoading: boolean;
  isBoatsPricingLoading: boolean;
  isBoatsVerifyLoading: boolean;
  isBoatsBookingsLoading: boolean;
  /** Null until they have come. */
  upcomingBookings: BoatBooking[] | null;
  pastBookings: BoatBooking[];
  /** The last reading of these lists has failed: what they hold may be old. */
  outdated: Partial<Record<'incoming' | 'past', boolean>>;
  selectedBooking: BoatBooking | null;
  /** The newest request of each kind: only its answer counts. */
  newest: {availability?: string; pricing?: string; verify?: string};
};

const initialState: BoatsState = {
  boatsList: [],
  price_categories: [],
  selectedBoat: null,
  selectedPackage: null,
  selectedAddons: [],
  verifyData: null,
  loading: false,
  isBoatsListLoading: false,
  isBoatsAvailabilityLoading: false,
  isBoatsPricingLoading: false,
  isBoatsVerifyLoading: false,
  isBoatsBookingsLoading: false,
  upcomingBookings: null,
  pastBookings: [],
  outdated: {},
  selectedBooking: null,
  newest: {},
};

type Asked = {requestId: string; arg: {slug: string}};

/** Whether an answer is the newest of its kind, and for the boat that is still open. */
const isWanted = (state: BoatsState, kind: keyof BoatsState['newest'], {requestId, arg}: Asked) =>
  state.newest[kind] === requestId && state.selectedBoat?.slug === arg.slug;

const sets = settersOf<BoatsState>();

const boatsSlice = createSlice({
  name: 'boats',
  initialState,
  reducers: {
    setSelectedBoat(state, {payload}: PayloadAction<SelectedBoat>) {
      // Times and prices of the boat before end with it.
      state.newest = {};
      state.isBoatsAvailabilityLoading = false;
      state.isBoatsPricingLoading = false;
      state.selectedBoat = payload;
    },
    setSelectedPackage: sets('selectedPackage'),
    setAddons: sets('selectedAddons'),
    setLoading: sets('loading'),
    setSelectedBooking: sets('selectedBooking'),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getBoatsList.pending, state => {
        state.isBoatsListLoading = true;
      })
      .addCase(getBoatsList.fulfilled, (state, {payload}) => {
        state.boatsList = payload.boats;
        state.price_categories = payload.price_categories;
        state.isBoatsListLoading = false;
      })
      .addCase(getBoatsList.rejected, state => {
        state.isBoatsListLoading = false;
      })

      .addCase(getBoatsAvailability.pending, (state, {meta}) => {
        state.newest.availability = meta.requestId;
        state.isBoatsAvailabilityLoading = true;
        if (state.selectedBoat) {
          state.selectedBoat.availability = [];
        }
      })
      .addCase(getBoatsAvailability.fulfilled, (state, {payload, meta}) => {
        if (state.selectedBoat && isWanted(state, 'availability', meta)) {
          state.selectedBoat.availability = payload;
          state.isBoatsAvailabilityLoading = false;
        }
      })
      .addCase(getBoatsAvailability.rejected, (state, {meta}) => {
        if (isWanted(state, 'availability', meta)) {
          state.isBoatsAvailabilityLoading = false;
        }
      })

      .addCase(getBoatsPricing.pending, (state, {meta}) => {
        state.newest.pricing = meta.requestId;
        state.isBoatsPricingLoading = true;
        // A check of the trip before must not arrive after it.
        delete state.newest.verify;
        state.isBoatsVerifyLoading = false;
        state.verifyData = null;
        if (state.selectedBoat) {
          state.selectedBoat.pricing = null;
        }
      })
      .addCase(getBoatsPricing.fulfilled, (state, {payload, meta}) => {
        if (state.selectedBoat && isWanted(state, 'pricing', meta)) {
          state.selectedBoat.pricing = payload;
          state.isBoatsPricingLoading = false;
        }
      })
      .addCase(getBoatsPricing.rejected, (state, {meta}) => {
        if (isWanted(state, 'pricing', meta)) {
          state.isBoatsPricingLoading = false;
        }
      })

      .addCase(getBoatsVerify.pending, (state, {meta}) => {
        state.newest.verify = meta.requestId;
        state.isBoatsVerifyLoading = true;
      })
      .addCase(getBoatsVerify.fulfilled, (state, {payload, meta}) => {
        if (isWanted(state, 'verify', meta)) {
          state.verifyData = payload;
          state.isBoatsVerifyLoading = false;
        }
      })
      .addCase(getBoatsVerify.rejected, (state, {meta}) => {
        if (state.newest.verify === meta.requestId) {
          state.isBoatsVerifyLoading = false;
        }
      })

      .addCase(getBoatsBookings.pending, (state, {meta}) => {
        state.isBoatsBookingsLoading = true;
        state.outdated[meta.arg.type] = false;
      })
      .addCase(getBoatsBookings.fulfilled, (state, {payload}) => {
        state[payload.type === 'incoming' ? 'upcomingBookings' : 'pastBookings'] = payload.list;
        state.isBoatsBookingsLoading = false;
        // The trip that is open may have been cancelled meanwhile.
        const open = state.selectedBooking;
        state.selectedBooking = payload.list.find(({id}) => isSameId(id, open?.id)) ?? open;
      })
      .addCase(getBoatsBookings.rejected, (state, {meta}) => {
        state.isBoatsBookingsLoading = false;
        state.outdated[meta.arg.type] = !meta.aborted;
      });
  },
});

export const {setSelectedBoat, setSelectedPackage, setAddons, setLoading, setSelectedBooking} =
  boatsSlice.actions;

export const selectBoatsState = joinStore(boatsSlice);
