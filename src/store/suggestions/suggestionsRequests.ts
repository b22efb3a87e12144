import {suggestionsGet, suggestionsPlace, suggestionsVerify} from '@/records/routes/alternatives';
import {createRouteAction, VERIFY_LIMIT} from '@/store/createRequestAction';

export const getSuggestionsAPI = createRouteAction('get_suggestions', suggestionsGet, VERIFY_LIMIT);
export const verifySuggestionsAPI = createRouteAction(
  'verify_suggestions',
  suggestionsVerify,
  VERIFY_LIMIT,
);
export const placeSuggestionsAPI = createRouteAction('place_suggestions', suggestionsPlace);
