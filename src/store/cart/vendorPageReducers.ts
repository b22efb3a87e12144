import type {ActionReducerMapBuilder, PayloadAction} from '@reduxjs/toolkit';

import type {Params} from '@/records/common';
import type {Product} from '@/records/product';
import type {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {fulfilled, pending} from '@/store/outcomes';
import type {
  getVendorDetailsAction,
  getVendorLandingPublicSectionsAction,
} from '@/store/vendor/vendorPageRequests';

import type {CartState} from './cartState';

type Panel<Item> = PayloadAction<Item & {DetailsPanelVariables?: Params; activate: boolean}>;

export const vendorPageReducers = {
  resetVendorDetails(state: CartState) {
    state.vendorDetails = {};
    // A page that has closed must not come back with the end of the proxy.
    state._vendorDetailsBeforeProxy &&= {};
  },
  resetPromoLabels(state: CartState) {
    state.promoLabels = [];
  },
  resetbottomDetails(state: CartState) {
    state.bottomDetails = {};
  },
  resetSection(state: CartState) {
    state.sections = [];
    state.sectionsVendorId = undefined;
  },
  setLandingPrefetchVendorId(state: CartState, {payload}: PayloadAction<number | undefined>) {
    state.landingPrefetchVendorId = payload;
  },
  updateIsVendorDetailsPageActive(state: CartState, {payload}: PayloadAction<boolean>) {
    state.isVendorDetailsPageActive = payload;
  },
  updateDetailsPannelStatus(state: CartState, {payload}: Panel<{DetailsPanelItem?: Product}>) {
    const {DetailsPanelItem: item, DetailsPanelVariables: variables, activate} = payload;
    state.detailsPanel = {item, variables, isActive: activate};
  },
  updateBottomPanelStatus(state: CartState, {payload}: Panel<{BottomPanelItem?: Product}>) {
    const {BottomPanelItem: item, DetailsPanelVariables: variables, activate} = payload;
    state.bottomPanel = {item, variables, isActive: activate};
  },
};

type Details = typeof getVendorDetailsAction;
type Landing = typeof getVendorLandingPublicSectionsAction;

export function takeVendorPageReplies(builder: ActionReducerMapBuilder<CartState>) {
  builder
    .addMatcher(pending<Details>('vendor/details'), (state, {meta}) => {
      state._askedDetailsOf = Number(meta.arg.vendor_id);
    })
    .addMatcher(fulfilled<Details>('vendor/details'), (state, {payload: {data}, meta}) => {
      const vendorId = Number(meta.arg.vendor_id);
      if (vendorId !== state._askedDetailsOf) {
        return;
      }
      state.vendorDetails = data.vendorDetails;
      state._vendorDetailsBeforeProxy &&= data.vendorDetails;
      state.pageVendorId = vendorId;
      state.promoLabels = data.promoLabels;
      state.pay_later_widget = data.pay_later_widget;
      state.stamps = data.stamps;
      state.bottomDetails = data.bottomDetails;
      if (data.menu_params) {
        state.menuParams = {vendorId, params: data.menu_params};
      }
    })
    .addMatcher(
      fulfilled<typeof addFavoriteVendorAction>('home/favouriteVendor'),
      ({vendorDetails}, {payload}) => {
        if (vendorDetails.id === payload.id) {
          vendorDetails.favourite = payload.favStatus;
        }
      },
    )
    .addMatcher(pending<Landing>('vendor/landingPublicSections'), (state, {meta}) => {
      state._askedSectionsOf = Number(meta.arg.vendor_id);
    })
    .addMatcher(fulfilled<Landing>('vendor/landingPublicSections'), (state, {payload, meta}) => {
      const vendorId = Number(meta.arg.vendor_id);
      if (vendorId === state._askedSectionsOf) {
        state.sectionsVendorId = vendorId;
        state.sections = payload.data.sections;
      }
    });
}
