import type {ActionReducerMapBuilder} from '@reduxjs/toolkit';

import type {Flag} from '@/records/common';
import type {RowKind} from '@/records/homeRows';
import {favouriteRemoved, heartChanged} from '@/store/listing/hearts';
import {cancelled, fulfilled, pending, rejected} from '@/store/outcomes';
import type {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';

import type {HomeState} from './homeState';
import type {LandingPayload} from './landingMerge';
import type {getLandingDetailsAction, getRamadanCountdownConfigAction} from './landingRequests';

export type Results = Pick<ActionReducerMapBuilder<HomeState>, 'addMatcher'>;
type Fetch = typeof getLandingDetailsAction;

const FETCH = 'home/getLandingAction';
// As a number: importing the enumeration would bring every row's shape into the start.
const VENDORS: RowKind.VENDORS = 11;

function applyLandingMeta(state: HomeState, {data}: LandingPayload) {
  state.landingHeader = data.landing_header ?? null;
  state.ramadan_countdown = data.ramadan_countdown ?? null;
  state.gift_info = data.gift_info ?? null;
  state.draw_info = data.draw_info ?? null;
  state.stamps_info = data.stamps_info ?? null;
  state.loyalty_info = data.loyalty_info ?? null;
  state.favorite = data.favorite ?? null;
  state.influencer_image = data.influencer_image ?? null;
  state.widgets_order = data.widgets_order ?? null;
}

export function applyLandingStructure(state: HomeState, payload: LandingPayload) {
  applyLandingMeta(state, payload);
  state.landingData = payload.data.landing_screen;
}

/** In every row of vendors: the heart may have been tapped on the page that its "See All" opens. */
function setHeart(state: HomeState, vendorId: number, favourite: Flag) {
  for (const vendor of state.landingData.flatMap(row => (row.type === VENDORS ? row.items : []))) {
    if (vendor.id === vendorId && vendor.favourite !== undefined) {
      vendor.favourite = favourite;
    }
  }
}

/** Replaces only the rows that got hearts. */
function applyLandingHydrate(state: HomeState, payload: LandingPayload) {
  if (state.landingData.length === 0) {
    return applyLandingStructure(state, payload);
  }
  applyLandingMeta(state, payload);
  for (const row of payload.data.landing_screen.filter(one => one._fromHydrate)) {
    const index = state.landingData.findIndex(({id}) => id === row.id);
    state.landingData[index < 0 ? state.landingData.length : index] = row;
  }
}

const tierConfigured = fulfilled<typeof pearlUserTierConfigurationAction>(
  'pearls/userTierConfiguration',
);

function endLoading(state: HomeState) {
  state.Loading = false;
}

export function addLandingResults(builder: Results) {
  builder
    .addMatcher(pending<Fetch>(FETCH), state => {
      state.Loading = true;
    })
    .addMatcher(rejected<Fetch>(FETCH), endLoading)
    .addMatcher(cancelled({typePrefix: FETCH}).match, endLoading)
    .addMatcher(fulfilled<Fetch>(FETCH), (state, {payload}) => {
      endLoading(state);
      applyLandingHydrate(state, payload);
    })
    .addMatcher(
      fulfilled<typeof getRamadanCountdownConfigAction>('home/ramadanCountdownConfig'),
      (state, {payload}) => {
        state.ramadan_countdown = payload.ramadan_countdown ?? payload;
      },
    )
    .addMatcher(tierConfigured, (state, {payload: {widget}}) => {
      const known = state.loyalty_info?.widget;
      state.loyalty_info = {...state.loyalty_info, widget: widget ? {...known, ...widget} : known};
    })
    .addMatcher(heartChanged, (state, {payload}) => setHeart(state, payload.id, payload.favStatus))
    .addMatcher(favouriteRemoved, (state, {meta}) => setHeart(state, meta.arg.vendor_id, 0));
}
