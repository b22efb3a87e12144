import type {ActionReducerMapBuilder, UnknownAction} from '@reduxjs/toolkit';

import type {PearlWidget} from '@/records/home';
import {cancelled, fulfilled, pending, rejected} from '@/store/outcomes';
import {isOn} from '@/utils/isOn';

import type {addFavoriteVendorAction} from './favouriteVendorRequest';
import type {HomeState} from './homeState';
import type {LandingPayload} from './landingMerge';
import type {getLandingDetailsAction, getRamadanCountdownConfigAction} from './landingRequests';

export type Results = Pick<ActionReducerMapBuilder<HomeState>, 'addMatcher'>;
type Fetch = typeof getLandingDetailsAction;

const FETCH = 'home/getLandingAction';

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

// TODO(pearls): match it with `fulfilled<…>` once the request exists.
const tierConfigured = (
  action: UnknownAction,
): action is UnknownAction & {payload: {widget?: PearlWidget}} =>
  action.type === 'pearls/userTierConfiguration/fulfilled';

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
    .addMatcher(
      fulfilled<typeof addFavoriteVendorAction>('home/favouriteVendor'),
      (state, {payload}) => {
        const row = state.landingData.find(({id}) => String(id) === String(payload.entityId));
        for (const item of (row?.items ?? []) as {id?: unknown; favourite?: unknown}[]) {
          if (Number(item.id) === payload.id && item.favourite !== undefined) {
            item.favourite = !isOn(item.favourite);
          }
        }
      },
    );
}
