import {suggestionsGet, suggestionsPlace, suggestionsVerify} from '@/records/routes/alternatives';
import {createRouteAction} from '@/store/createRequestAction';

export const getSuggestionsAPI = createRouteAction('get_suggestions', suggestionsGet);
export const verifySuggestionsAPI = createRouteAction('verify_suggestions', suggestionsVerify);
export const placeSuggestionsAPI = createRouteAction('place_suggestions', suggestionsPlace);
