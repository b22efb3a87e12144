import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {ParcelConfig, PurchaseConfig} from '@/records/errand';
import type {ProCashback, ProConfig, ProDetails} from '@/records/pro';
import {isCertainRefusal} from '@/services/api/errors';
import {signedOut} from '@/store/auth/signedOut';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {
  getSubscriptionDetailsAction as details,
  movaroBndDConfigAction,
  movaroCashBackAction,
  movaroPndDConfigAction,
  movaroProConfigAction as config,
} from './proSubscriptionRequests';

/** What the configuration offers. */
const offerOf = (answer: Partial<ProConfig>) => ({
  header: answer.header ?? null,
  banners: answer.banners ?? [],
  plans: answer.plans ?? [],
  custom_plans: answer.custom_plans ?? null,
  free_trial: answer.free_trial ?? null,
  pro_vendors: answer.pro_vendors ?? null,
  faqs: answer.faqs ?? null,
  terms_and_conditions: answer.terms_and_conditions ?? null,
  promo_code: answer.promo_code ?? null,
  promo_code_enabled: answer.promo_code_enabled ?? false,
  is_voucher_subscription: answer.is_voucher_subscription ?? false,
});

type PendingCode = {voucher_code: string} | null;

export type ProSubscriptionState = ReturnType<typeof offerOf> & {
  forceRefetch: boolean;
  /** 0 or null is no plan. */
  selectedPlanId: number | null;
  selectedTypeId: number | null;
  subscription_details: ProDetails | null;
  cashback_details: ProCashback | null;
  pick_and_drop: ParcelConfig | null;
  buy_and_deliver: PurchaseConfig | null;
  isLoading: boolean;
  pro_voucher_code: string | null;
  /** A guest's voucher, while they sign in. */
  pendingProSubscriptionCouponVerify: PendingCode;
};

const initialState: ProSubscriptionState = {
  forceRefetch: false,
  selectedPlanId: 1,
  selectedTypeId: 1,
  subscription_details: null,
  cashback_details: null,
  pick_and_drop: null,
  buy_and_deliver: null,
  isLoading: true,
  pro_voucher_code: null,
  pendingProSubscriptionCouponVerify: null,
  ...offerOf({}),
};

const proSubscriptionSlice = createSlice({
  name: 'proSubscription',
  initialState,
  reducers: {
    selectPlan(state, {payload}: PayloadAction<number>) {
      state.selectedPlanId = payload;
    },
    /** A chosen custom plan belongs to no type, so it stays chosen. */
    setPlanType(state, {payload}: PayloadAction<number>) {
      state.selectedTypeId = payload;
      const {selectedPlanId, custom_plans, plans} = state;
      if (!selectedPlanId || !custom_plans?.items.some(({id}) => id === selectedPlanId)) {
        state.selectedPlanId = plans.find(({id}) => id === payload)?.items[0]?.id ?? 0;
      }
    },
    setForceRefetch(state) {
      state.forceRefetch = true;
    },
    setPendingProSubscriptionCouponVerify(state, {payload}: PayloadAction<PendingCode>) {
      state.pendingProSubscriptionCouponVerify = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(config.fulfilled, (state, {payload, meta}) => {
        const [first] = payload.plans;
        const formerCode = payload.is_voucher_subscription ? state.pro_voucher_code : null;
        Object.assign(state, offerOf(payload));
        state.selectedTypeId = first?.id || null;
        state.selectedPlanId = first?.items[0]?.id || null;
        state.pro_voucher_code =
          meta.arg.voucher_code || payload.voucher_code?.trim() || formerCode;
      })
      .addCase(details.fulfilled, (state, {payload}) => {
        state.forceRefetch = false;
        state.subscription_details = payload;
      })
      .addCase(details.rejected, (state, {error}) => {
        if (isCertainRefusal(error)) {
          state.subscription_details = null;
        }
      })
      .addCase(movaroCashBackAction.fulfilled, (state, {payload}) => {
        state.cashback_details = payload;
      })
      .addCase(movaroPndDConfigAction.fulfilled, (state, {payload}) => {
        state.pick_and_drop = payload;
      })
      .addCase(movaroBndDConfigAction.fulfilled, (state, {payload}) => {
        state.buy_and_deliver = payload;
      })
      .addMatcher(isAnyOf(config.pending, details.pending), state => {
        state.isLoading = true;
      })
      .addMatcher(
        isAnyOf(config.settled, details.settled, cancelled(config), cancelled(details)),
        state => {
          state.isLoading = false;
        },
      );
  },
});

export const {selectPlan, setPlanType, setPendingProSubscriptionCouponVerify} =
  proSubscriptionSlice.actions;

// No screen uses this one.
export const {setForceRefetch} = proSubscriptionSlice.actions;

export const selectProSubscription = joinStore(proSubscriptionSlice);
