/** What the attribution service calls the few events that it counts. */
export const ATTRIBUTION_TOKENS = {userInfo: 'usrinf', registration: 'regist'};
