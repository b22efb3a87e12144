import type {Params} from '@/records/common';
import {countdownConfig, customerLandingGet} from '@/records/routes/home';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';
import {within} from '@/utils/within';

import {getLandings} from './earlyLanding';
import {setLandingData} from './homeSlice';
import {type LandingPayload, recombineLanding} from './landingMerge';

/** So long the rows that are there already stand in for new ones, while the customer's own answer is late. */
const PATIENCE_MS = 2000;

/**
 * Paints the public rows as soon as they are there, and ends with the customer's own laid over them. What is
 * there already comes with them, for the gifts above the rows would push them down. Gifts that home shows are
 * waited for, or they would go and come again.
 */
export const getLandingDetailsAction = createRequestAction(
  'home/getLandingAction',
  async (_: void, {dispatch, getState, signal}): Promise<LandingPayload> => {
    const {open, own} = await getLandings(signal);
    const {gift_info, draw_info, stamps_info} = getState().home;
    const known = await within(own, (gift_info ?? draw_info ?? stamps_info) ? PATIENCE_MS : 0);
    const painted = recombineLanding(open, known?.data ?? {});
    if (painted.data.landing_screen.length > 0) {
      dispatch(setLandingData(painted));
    }
    return known ? painted : recombineLanding(open, (await own).data);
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
