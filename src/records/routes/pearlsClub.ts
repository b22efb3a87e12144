import {
  type InterestId,
  pearlOnboardingContent,
  pearlRedeemResult,
  pearlsHistory,
  pearlStorePage,
  type PearlTransactionType,
  pearlUserTierConfig,
} from '@/records/pearlsClub';
import {route, sends} from '@/records/route';
import {needed, opaque, record} from '@/records/shape';

export const loyaltyOnboardingGet = route({
  method: 'GET',
  path: 'public/loyalty/onboarding',
  reply: record({data: needed(pearlOnboardingContent)}),
});

/** Joins the club. `preferences` holds the chosen items by section; an empty record is refused. */
export const loyaltyJoinPost = route({
  method: 'POST',
  path: 'customer/loyalty/onboarding',
  body: sends<{preferences?: Record<string, InterestId[]>}>(),
  reply: record({data: opaque}),
  mayBeEmpty: true,
});

export const loyaltyGet = route({
  method: 'GET',
  path: 'customer/loyalty',
  reply: record({data: needed(pearlUserTierConfig)}),
});

export const loyaltyTransactionsGet = route({
  method: 'GET',
  path: 'customer/loyalty/transactions',
  body: sends<{start: number; end: number; type: PearlTransactionType}>(),
  reply: record({data: needed(pearlsHistory)}),
});

/** The pearls are spent even when the answer says nothing. */
export const loyaltyRedeemPost = route({
  method: 'POST',
  path: 'customer/loyalty/redeem',
  body: sends<{redeemable_id: number; address_id?: number}>(),
  reply: record({data: pearlRedeemResult}),
  mayBeEmpty: true,
});

/** `filter_id` holds the chosen filters with commas between them: "1,2". */
export const loyaltyStoreGet = route({
  method: 'GET',
  path: 'public/loyalty/store',
  body: sends<{tier_id?: number; start: number; limit?: number; filter_id?: string}>(),
  reply: record({data: needed(pearlStorePage)}),
});
