import {
  tamweenCodeCheck,
  tamweenConfigGet,
  tamweenLogin,
  tamweenLogoutAsk,
  tamweenProductsGet,
} from '@/records/routes/tamween';
import {ask} from '@/services/api/ask';
import {CODE, createRequestAction, createRouteAction} from '@/store/createRequestAction';

import {cardHeader} from './cardToken';

export const tamweenConfigAction = createRequestAction(
  'tamween/config',
  async (_: void, {signal}) => (await ask(tamweenConfigGet, {c: 'tamween'}, {signal})).data,
);

export const tamweenLoginAction = createRouteAction('tamween/login', tamweenLogin, CODE);
export const tamweenVerifyOtp = createRouteAction('tamween/verification', tamweenCodeCheck, CODE);

export const tamweenGetProducts = createRequestAction(
  'tamween/products',
  async (_: void, {signal, getState}) => {
    const headers = cardHeader(getState());
    const {data} = await ask(tamweenProductsGet, undefined, {signal, headers});
    return {...data, token: headers['tamween-authorization']};
  },
);

export const tamweenLogout = createRequestAction('tamween/logout', (_: void, {getState}) =>
  ask(tamweenLogoutAsk, undefined, {headers: cardHeader(getState())}),
);
