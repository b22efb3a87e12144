import type {ReplyOf} from '@/records/route';
import {treasureGet} from '@/records/routes/treasure';
import {ask} from '@/services/api/ask';
import {createRequestAction, type RequestAction} from '@/store/createRequestAction';
import type {AppDispatch} from '@/store/store';

import {startCountdown} from './countdown';

type Reply = ReplyOf<typeof treasureGet>;

let refresher: ReturnType<typeof setTimeout> | undefined;

const startTreasureRefresher = (minutes?: number) => (dispatch: AppDispatch) => {
  if (minutes) {
    refresher ??= setTimeout(() => {
      refresher = undefined;
      void dispatch(getTreasureAction());
    }, minutes * 60_000);
  }
};

/** Loads the offer, keeps its clock running and asks again when the back end says so. */
export const getTreasureAction: RequestAction<Reply, void, 'get_treasure'> = createRequestAction(
  'get_treasure',
  async (_: void, {dispatch, signal}): Promise<Reply> => {
    const reply = await ask(treasureGet, {}, {signal});
    const config = reply.data?.config;
    void dispatch(startCountdown(config?.countDownTime));
    dispatch(startTreasureRefresher(config?.appCacheExpiry));
    return reply;
  },
);
