// The requests of the club itself. They stand apart from those of its landing.
import type {
  PearlOnboardingContent,
  PearlRedeemResult,
  PearlsHistory,
  PearlStorePage,
  PearlTransactionType,
  PearlUserTierConfig,
} from '@/records/pearlsClub';
import type {BodyOf} from '@/records/route';
import {
  loyaltyGet,
  loyaltyJoinPost,
  loyaltyOnboardingGet,
  loyaltyRedeemPost,
  loyaltyStoreGet,
  loyaltyTransactionsGet,
} from '@/records/routes/pearlsClub';
import {ask} from '@/services/api/ask';
import {asCertain, hasSessionEnded, isRefusal} from '@/services/api/errors';
import {createRequestAction, REPEATABLE} from '@/store/createRequestAction';

export const pearlsInterestsList = createRequestAction(
  'pearls/interestsList',
  async (_: void, {signal}): Promise<PearlOnboardingContent> =>
    (await ask(loyaltyOnboardingGet, undefined, {signal})).data,
);

/** Joins the club. A refusal rejects with its body: `status` 302 says that no interest was chosen. */
export const pearlUserInterestsList = createRequestAction(
  'pearls/userInterestsList',
  async (chosen: BodyOf<typeof loyaltyJoinPost> | void, {rejectWithValue}): Promise<void> => {
    try {
      // Every Join button waits for it.
      await ask(loyaltyJoinPost, chosen ?? {}, REPEATABLE);
    } catch (error) {
      throw isRefusal(error) && !hasSessionEnded(error)
        ? rejectWithValue({message: error.message, ...error.response.data})
        : error;
    }
  },
);

export const movaroPearlsHistoryAction = createRequestAction(
  'pearls/history',
  async (
    given: Partial<BodyOf<typeof loyaltyTransactionsGet>> | void,
    {signal},
  ): Promise<PearlsHistory & {type: PearlTransactionType}> => {
    const {start = 0, end = 20, type = 'earn'} = given ?? {};
    const {data} = await ask(loyaltyTransactionsGet, {start, end, type}, {signal});
    return {...data, type};
  },
);

export const pearlUserTierConfigurationAction = createRequestAction(
  'pearls/userTierConfiguration',
  async (_: void, {signal}): Promise<PearlUserTierConfig> =>
    (await ask(loyaltyGet, undefined, {signal})).data,
);

/** Ends with an empty record when the pearls were spent and the answer says no more. */
export const pearlRedeemAction = createRequestAction(
  'pearls/redeem',
  async (body: BodyOf<typeof loyaltyRedeemPost>): Promise<PearlRedeemResult> =>
    (await ask(loyaltyRedeemPost, body).catch(asCertain)).data ?? {},
);

type StoreQuestion = Omit<BodyOf<typeof loyaltyStoreGet>, 'filter_id'> & {filter_id?: number[]};
type StoreAnswer = Omit<PearlStorePage, 'pagination' | 'sentCount'> & {
  has_more: boolean;
  isFirstPage: boolean;
};

const USUAL_PAGE = 12;

export const pearlStoreAction = createRequestAction(
  'pearls/store',
  async ({filter_id = [], ...page}: StoreQuestion, {signal}): Promise<StoreAnswer> => {
    const query = filter_id.length > 0 ? {...page, filter_id: filter_id.join(',')} : page;
    const {data} = await ask(loyaltyStoreGet, query, {signal});
    const {redeemables, filters, pagination, sentCount} = data;
    const has_more = sentCount >= (page.limit ?? USUAL_PAGE) && pagination?.has_more === true;
    return {redeemables, filters, has_more, isFirstPage: page.start === 0};
  },
);
