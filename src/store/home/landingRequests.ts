import type {Params} from '@/records/common';
import {
  countdownConfig,
  customerLandingGet,
  landingConfigGet,
  publicLandingGet,
} from '@/records/routes/home';
import {ask} from '@/services/api/ask';
import {isCancelled} from '@/services/api/errors';
import {createRequestAction} from '@/store/createRequestAction';

import {setLandingData} from './homeSlice';
import {type LandingPayload, recombineLanding} from './landingMerge';

/** Home can do without this answer. A sign-out still ends the whole fetch. */
function withoutAnswer(error: unknown) {
  if (isCancelled(error)) {
    throw error;
  }
  return {data: {}};
}

/** Paints the public rows as soon as they are there, and ends with the customer's own laid over them. */
export const getLandingDetailsAction = createRequestAction(
  'home/getLandingAction',
  async (_: void, {dispatch, signal}): Promise<LandingPayload> => {
    const config = await ask(landingConfigGet, undefined, {signal}).catch(withoutAnswer);
    const open = await ask(publicLandingGet, config.data, {signal});
    const painted = recombineLanding(open, {});
    if (painted.data.landing_screen.length > 0) {
      dispatch(setLandingData(painted));
    }
    const own = await ask(customerLandingGet, undefined, {signal}).catch(withoutAnswer);
    return recombineLanding(open, own.data);
  },
);

/** The draws alone: after an order, or for a page that opens before home has loaded. */
export const getDrawInfoAction = createRequestAction(
  'home/drawInfo',
  async (_: void, {signal}) =>
    (await ask(customerLandingGet, undefined, {signal})).data.draw_info ?? null,
);

export const getRamadanCountdownConfigAction = createRequestAction(
  'home/ramadanCountdownConfig',
  async (query: Params | void, {signal}) =>
    (await ask(countdownConfig, {...(query ?? {}), c: 'ramadan-countdown'}, {signal})).data,
);
