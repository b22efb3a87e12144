import {createSelector} from '@reduxjs/toolkit';

import {PlanTypeId} from '@/records/pro';

import {selectProSubscription as partition} from './proSubscriptionSlice';

export const selectCustomPlans = (state: object) => partition(state).custom_plans;
export const selectPlanType = (state: object) => partition(state).selectedTypeId;
export const selectPlans = (state: object) => partition(state).plans;
export const selectPlanId = (state: object) => partition(state).selectedPlanId;
export const showPromoCode = (state: object) => partition(state).promo_code_enabled;
export const selectSubscriptionDetails = (state: object) => partition(state).subscription_details;
export const selectCashBackDetails = (state: object) => partition(state).cashback_details;
export const selectPndDDetails = (state: object) => partition(state).pick_and_drop;
export const selectBndDDetails = (state: object) => partition(state).buy_and_deliver;
export const selectFaqs = (state: object) => partition(state).faqs;

export const selectFamilyPlan = (state: object) =>
  selectPlans(state).find(({id}) => id === PlanTypeId.FAMILY);

const selectType = (state: object) =>
  selectPlans(state).find(({id}) => id === selectPlanType(state));

export const selectPlanTypeItems = createSelector([selectType], type => type?.items ?? []);
export const selectBenefits = createSelector([selectType], type => type?.benefits ?? []);

export const selectSelectedPlanItem = createSelector(
  [selectType, selectCustomPlans, selectPlanId],
  (type, custom, planId) =>
    type && planId
      ? [...type.items, ...(custom?.items ?? [])].find(({id}) => id === planId)
      : undefined,
);
