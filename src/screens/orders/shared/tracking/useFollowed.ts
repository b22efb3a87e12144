import {useEffect, useEffectEvent, useState} from 'react';

import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {type LiveOrder, liveOrder, ongoingOrdersPath} from '@/records/live';
import type {OrderTrackReply} from '@/records/orderTrack';
import {list} from '@/records/shape';
import {findLiveOrder} from '@/screens/orders/shared/orderStatus';
import {hasEnded, isWithDriver} from '@/screens/orders/shared/status/trackState';
import {listen} from '@/services/live/documents';
import {useAppSelector} from '@/store/hooks';

import {useHomeInStep} from './useHomeInStep';

const USUAL_SECONDS = 30;

/** The order's live record, and a count of its changes. Home may not know of a new order yet. */
function useLiveOrder(order_id: number | string, isWanted: boolean) {
  const customerId = useAppSelector(state => state.auth.userData.id);
  const isOn = useAppSelector(state => state.splash.splashData.check_firebase_orders);
  const [live, setLive] = useState<{record?: LiveOrder; changes: number}>();
  const [isTold, setTold] = useState(false);

  useEffect(() => {
    if (!isWanted || !isOn || !customerId) {
      return undefined;
    }
    const take = (record?: LiveOrder) => {
      setTold(true);
      setLive(last =>
        last && JSON.stringify(last.record) === JSON.stringify(record)
          ? last
          : {record, changes: last ? last.changes + 1 : 0},
      );
    };
    const stop = listen(
      ongoingOrdersPath(customerId),
      documents => take(findLiveOrder(list(liveOrder).read(documents), order_id)),
      {onDrop: () => take(undefined)},
    );
    return () => {
      stop();
      // The channel may be down when the customer returns, and this time long over.
      setTold(false);
    };
  }, [isWanted, isOn, customerId, order_id]);
  return {record: isTold ? live?.record : undefined, changes: live?.changes ?? 0};
}

type Followed = Pick<OrderTrackReply, 'data' | 'refresh_interval'>;

/** Seconds until the order is asked for again. A live record tells times, and not every status. */
function pauseOf(reply: Followed | undefined) {
  if (!reply || hasEnded(reply.data)) {
    return undefined;
  }
  const {refresh_interval = 0} = reply;
  return isWithDriver(reply.data) && refresh_interval > 0 ? refresh_interval : USUAL_SECONDS;
}

/**
 * Follows one order or errand while its page is in view. `stored` is what the store holds of it now,
 * `ask` brings it up to date.
 */
export function useFollowed<Reply extends Followed>(
  order_id: number | string,
  stored: Reply | undefined,
  ask: (signal: AbortSignal) => Promise<unknown>,
) {
  const isSeen = useIsSeen();

  // The store holds the order that was asked for last, which may be that of a page above this one.
  const [held, setHeld] = useState(stored);
  if (stored && stored !== held) {
    setHeld(stored);
  }
  const reply = stored ?? held;

  const live = useLiveOrder(order_id, isSeen && !(reply && hasEnded(reply.data)));
  const {status, failure, retry} = useLoad(
    async signal => isSeen && ask(signal),
    [order_id, isSeen, live.changes],
  );

  const pause = pauseOf(reply);
  const askAgain = useEffectEvent(retry);
  useEffect(() => {
    if (!isSeen || status === 'loading' || !pause) {
      return undefined;
    }
    const timer = setTimeout(() => askAgain(), pause * 1000);
    return () => clearTimeout(timer);
  }, [isSeen, status, pause]);

  useHomeInStep(reply ? [reply.data] : []);
  return {reply, liveOrder: live.record, status, failure, ForceRefresh: retry};
}
