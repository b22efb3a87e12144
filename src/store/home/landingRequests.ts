import type {Params} from '@/records/common';
import {countdownConfig, customerLandingGet} from '@/records/routes/home';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';

import {getPublicLanding, withoutAnswer} from './earlyLanding';
import {setLandingData} from './homeSlice';
import {type LandingPayload, recombineLanding} from './landingMerge';

/** Paints the public rows as soon as they are there, and ends with the customer's own laid over them. */
export const getLandingDetailsAction = createRequestAction(
  'home/getLandingAction',
  async (_: void, {dispatch, signal}): Promise<LandingPayload> => {
    const open = await getPublicLanding(signal);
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
