import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {FilterOptionItem, SortGroup} from '@/records/listingEntries';
import type {ReorderDetails} from '@/records/reorder';
import type {ListingTarget} from '@/store/listing/listingSteps';
import type {BasketAddPayload} from '@/store/multiCart/lineReducers';
import type {RootState} from '@/store/store';

type Listed = Record<string, unknown>;

/** Where the unlimited sheet was opened, and for which tile. */
export type UnlimitedOpening = {
  id?: number | string;
  item?: Listed;
  entry_source?:
    | 'home_services'
    | 'platform_banner'
    | 'platform_listing_filter'
    | 'search_vendor_filter';
  started_at_ms?: number;
  indexpassed?: number;
};

/** The chip whose options the selections sheet offers, and the listing that it stands above. */
export type FilterSelections = {
  filter_id: number;
  items_type?: string;
  title: string;
  option_items: (FilterOptionItem & {selected: boolean})[];
  listing: ListingTarget;
};

/** Which app-wide sheets are open, and what they show. Never stored: a start opens nothing. */
export type ModalState = {
  isMyAddressModalOpen: boolean;
  isMyAddressModalChallengeOpen: boolean;
  isMyAddressModalPearlRedeemOpen: boolean;
  reward_id: number | string | null;
  /** A new address gets its form too: whoever opened the sheet needs a door, not a point on the map. */
  showCompleteAddress: boolean;
  isConfirmAddressModalCartOpen: boolean;
  showAddressPopupOnCart: boolean;
  isThankYouPageShow: boolean;
  isUnlimitedModalShow: boolean;
  unlimitedId: number | string | null;
  unlimitedOpening: UnlimitedOpening | null;
  isCuisinesModalOpen: boolean;
  /** The listing that opened the cuisines sheet, and the three groups of its sort row. */
  cuisinesListing: ListingTarget | null;
  filtersItems: SortGroup | null;
  cusinesItems: SortGroup | null;
  sliderItems: SortGroup | null;
  isSliderChanged: boolean;
  filterSelectionsObject: FilterSelections | null;
  inviteFriendModal: boolean;
  maxBasketPopupVisible: boolean;
  /** What the basket limit refused; done after the customer has freed a basket. */
  pendingBasketAdd: BasketAddPayload | null;
  pendingReorder: ReorderDetails | null;
  /** The splash has gone; only then may the address check open a sheet. */
  splashUnmount: boolean;
  /** The update sheet is open or about to open; the welcome pages wait for it. */
  isUpdateSheetDue: boolean;
  /** The welcome pages are open or about to open; the last order's rating waits for them. */
  isWelcomeDue: boolean;
};

const initialState: ModalState = {
  isMyAddressModalOpen: false,
  isMyAddressModalChallengeOpen: false,
  isMyAddressModalPearlRedeemOpen: false,
  reward_id: null,
  showCompleteAddress: false,
  isConfirmAddressModalCartOpen: false,
  showAddressPopupOnCart: false,
  isThankYouPageShow: false,
  isUnlimitedModalShow: false,
  unlimitedId: null,
  unlimitedOpening: null,
  isCuisinesModalOpen: false,
  cuisinesListing: null,
  filtersItems: null,
  cusinesItems: null,
  sliderItems: null,
  isSliderChanged: false,
  filterSelectionsObject: null,
  inviteFriendModal: false,
  maxBasketPopupVisible: false,
  pendingBasketAdd: null,
  pendingReorder: null,
  splashUnmount: false,
  isUpdateSheetDue: false,
  isWelcomeDue: false,
};

type Some<Field extends keyof ModalState> = PayloadAction<Partial<Pick<ModalState, Field>>>;

const modalSlice = createSlice({
  name: 'modal',
  initialState,
  reducers: {
    /** Closing also forgets what the address was picked for, or the next opening would repeat it. */
    setMyAddressModalAction(
      state,
      {
        payload,
      }: Some<
        | 'isMyAddressModalOpen'
        | 'isMyAddressModalChallengeOpen'
        | 'isMyAddressModalPearlRedeemOpen'
        | 'reward_id'
        | 'showCompleteAddress'
      >,
    ) {
      if (payload.isMyAddressModalOpen === false) {
        state.isMyAddressModalChallengeOpen = false;
        state.isMyAddressModalPearlRedeemOpen = false;
        state.reward_id = null;
        state.showCompleteAddress = false;
      }
      Object.assign(state, payload);
    },
    setShowCompleteAddress(state, {payload}: PayloadAction<boolean>) {
      state.showCompleteAddress = payload;
    },
    setAddressPopupOnCart(state, {payload}: PayloadAction<boolean>) {
      state.showAddressPopupOnCart = payload;
    },
    setSliderChange(state, {payload}: PayloadAction<boolean>) {
      state.isSliderChanged = payload;
    },
    setIsThankYouPageShow(state, {payload}: Some<'isThankYouPageShow'>) {
      Object.assign(state, payload);
    },
    setConfirmAddressModalAction(state, {payload}: Some<'isConfirmAddressModalCartOpen'>) {
      Object.assign(state, payload);
    },
    setInviteFriendModalAction(state, {payload}: Some<'inviteFriendModal'>) {
      Object.assign(state, payload);
    },
    setIsUnlimitedModalShow(
      state,
      {payload}: PayloadAction<{isUnlimitedModalShow: boolean} & UnlimitedOpening>,
    ) {
      const {isUnlimitedModalShow, ...opening} = payload;
      state.isUnlimitedModalShow = isUnlimitedModalShow;
      state.unlimitedId = opening.id ?? null;
      state.unlimitedOpening = isUnlimitedModalShow ? opening : null;
    },
    setCuisinesModalAction(
      state,
      {
        payload,
      }: Some<
        'isCuisinesModalOpen' | 'cuisinesListing' | 'filtersItems' | 'cusinesItems' | 'sliderItems'
      >,
    ) {
      Object.assign(state, payload);
    },
    setFilterSelectionsObject(state, {payload}: PayloadAction<FilterSelections | undefined>) {
      state.filterSelectionsObject = payload ?? null;
    },
    showMaxBasketPopup(state, {payload}: PayloadAction<BasketAddPayload>) {
      state.maxBasketPopupVisible = true;
      state.pendingBasketAdd = payload;
      state.pendingReorder = null;
    },
    showMaxBasketPopupForReorder(state, {payload}: PayloadAction<ReorderDetails>) {
      state.maxBasketPopupVisible = true;
      state.pendingReorder = payload;
      state.pendingBasketAdd = null;
    },
    /** What was refused is forgotten, or a later deletion would add it unasked. */
    hideMaxBasketPopup(state) {
      state.maxBasketPopupVisible = false;
      state.pendingBasketAdd = null;
      state.pendingReorder = null;
    },
    clearPendingBasketAdd(state) {
      state.pendingBasketAdd = null;
    },
    clearPendingReorder(state) {
      state.pendingReorder = null;
    },
    setSplashUnmount(state, {payload}: PayloadAction<boolean>) {
      state.splashUnmount = payload;
    },
    setUpdateSheetDue(state, {payload}: PayloadAction<boolean>) {
      state.isUpdateSheetDue = payload;
    },
    setWelcomeDue(state, {payload}: PayloadAction<boolean>) {
      state.isWelcomeDue = payload;
    },
  },
});

export const {
  setMyAddressModalAction,
  setShowCompleteAddress,
  setAddressPopupOnCart,
  setSliderChange,
  setIsThankYouPageShow,
  setConfirmAddressModalAction,
  setInviteFriendModalAction,
  setIsUnlimitedModalShow,
  setCuisinesModalAction,
  setFilterSelectionsObject,
  showMaxBasketPopup,
  showMaxBasketPopupForReorder,
  hideMaxBasketPopup,
  clearPendingBasketAdd,
  clearPendingReorder,
  setSplashUnmount,
  setUpdateSheetDue,
  setWelcomeDue,
} = modalSlice.actions;
export const modalReducer = modalSlice.reducer;

export const selectModalState = (state: RootState) => state.modal;
