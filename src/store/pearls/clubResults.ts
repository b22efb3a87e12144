import type {ActionReducerMapBuilder, UnknownAction} from '@reduxjs/toolkit';

import {cancelled, fulfilled, pending, rejected} from '@/store/outcomes';

import type * as club from './clubRequests';
import type {PearlsState} from './pearlsState';

type Results = Pick<ActionReducerMapBuilder<PearlsState>, 'addMatcher'>;
type Club = typeof club;
type StorePage = Club['pearlStoreAction'];

const CONTENT = 'pearls/interestsList';
const HISTORY = 'pearls/history';
const CONFIG = 'pearls/userTierConfiguration';
const REDEEM = 'pearls/redeem';
const STORE = 'pearls/store';

/** The flag that is set while a request of this name is under way. */
const BUSY_FLAGS = {
  [CONTENT]: 'loading',
  'pearls/userInterestsList': 'pearl_intrest_loading',
  [HISTORY]: 'historyLoading',
  [CONFIG]: 'landingLoading',
} as const;

export function addClubResults(builder: Results) {
  for (const [name, flag] of Object.entries(BUSY_FLAGS)) {
    builder.addMatcher(
      ({type}: UnknownAction) => type.startsWith(`${name}/`),
      (state, {type}: UnknownAction) => {
        // A refresh leaves the hub on screen.
        const isRefresh = name === CONFIG && state.userTierConfig !== undefined;
        state[flag] = type === `${name}/pending` && !isRefresh;
      },
    );
  }
  builder
    .addMatcher(fulfilled<Club['pearlsInterestsList']>(CONTENT), (state, {payload}) => {
      state.pearl_interests_data = payload;
    })
    .addMatcher(fulfilled<Club['movaroPearlsHistoryAction']>(HISTORY), (state, {payload}) => {
      state.historyData[payload.type] = payload;
    })
    .addMatcher(fulfilled<Club['pearlUserTierConfigurationAction']>(CONFIG), (state, {payload}) => {
      state.userTierConfig = payload;
    })
    .addMatcher(fulfilled<Club['pearlRedeemAction']>(REDEEM), (state, {payload}) => {
      state.endedRedemptions += 1;
      if (payload.redeemables?.cannot_be_redeemed) {
        state.userTierConfig = {...state.userTierConfig, redeemables: payload.redeemables};
      }
    })
    .addMatcher(rejected<Club['pearlRedeemAction']>(REDEEM), state => {
      state.endedRedemptions += 1;
    });
  addStoreResults(builder);
}

function addStoreResults(builder: Results) {
  builder
    .addMatcher(pending<StorePage>(STORE), ({store}, {meta}) => {
      store.latestRequest = meta.requestId;
      store.loading = meta.arg.start === 0;
      store.isFetching = true;
    })
    .addMatcher(fulfilled<StorePage>(STORE), ({store}, {meta, payload}) => {
      if (meta.requestId !== store.latestRequest) {
        return;
      }
      store.loading = store.isFetching = false;
      store.has_more = payload.has_more;
      store.redeemables = [
        ...(payload.isFirstPage ? [] : store.redeemables),
        ...payload.redeemables,
      ];
      // The chips of the first page stay for the whole visit.
      if (store.filters.length === 0) {
        store.filters = payload.filters;
      }
    })
    .addMatcher(rejected<StorePage>(STORE), ({store}, {meta}) => {
      if (meta.requestId === store.latestRequest) {
        store.loading = store.isFetching = false;
      }
    })
    .addMatcher(cancelled({typePrefix: STORE}).match, ({store}) => {
      store.isFetching = false;
    });
}
