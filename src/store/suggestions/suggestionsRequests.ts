import type {BodyOf} from '@/records/route';
import {suggestionsGet, suggestionsPlace, suggestionsVerify} from '@/records/routes/alternatives';
import {ask} from '@/services/api/ask';
import {asCertain} from '@/services/api/errors';
import {createRequestAction, createRouteAction, VERIFY_LIMIT} from '@/store/createRequestAction';

export const getSuggestionsAPI = createRouteAction('get_suggestions', suggestionsGet, VERIFY_LIMIT);
export const verifySuggestionsAPI = createRouteAction(
  'verify_suggestions',
  suggestionsVerify,
  VERIFY_LIMIT,
);
export const placeSuggestionsAPI = createRequestAction(
  'place_suggestions',
  (body: BodyOf<typeof suggestionsPlace>) => ask(suggestionsPlace, body).catch(asCertain),
);
