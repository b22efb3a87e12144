import type {PearlsLanding} from '@/records/pearls';
import {loyaltyLandingGet} from '@/records/routes/pearls';
import {ask} from '@/services/api/ask';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {createRequestAction} from '@/store/createRequestAction';

/** Its locks depend on the member's tier, so it ends with the level that it was asked on. */
export const movaroPearlsLandingAction = createRequestAction(
  'pearls/landing',
  async (
    given: {has_joined?: boolean} | undefined,
    {signal, getState},
  ): Promise<PearlsLanding & {askedOnLevel?: number}> => {
    const askedOnLevel = selectPearlLoyaltyData(getState())?.tier_level;
    const {data} = await ask(loyaltyLandingGet, {has_joined: given?.has_joined ?? false}, {signal});
    return {...data, askedOnLevel};
  },
);
