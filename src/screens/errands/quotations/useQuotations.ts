import {useEffect, useEffectEvent, useState} from 'react';

import {ORDER_STATUS} from '@/constants/enumerations';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import type {Id} from '@/navigation/paramTypes';
import {useHomeInStep} from '@/screens/orders/shared/tracking/useHomeInStep';
import {selectErrandDetail} from '@/store/errands/buyAndDeliverSlice';
import {errandFields} from '@/store/errands/errandFields';
import {getOrderDetails} from '@/store/errands/errandRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

/** Offers come within a minute; later ones are rare. */
const WAITING_SECONDS = 5;
const USUAL_SECONDS = 30;

function pauseOf(status?: number) {
  if (status === ORDER_STATUS.ACCEPTED) {
    return WAITING_SECONDS;
  }
  return status !== undefined && status < ORDER_STATUS.PICKED_UP ? USUAL_SECONDS : undefined;
}

/** A request for shopping with the offers for it, which come by themselves while the page is in view. */
export function useQuotations(order_id: Id) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isSeen = useIsSeen();
  const id = Number(order_id);
  // The store holds the request that was asked for last, which may be that of a page above this one.
  const stored = useAppSelector(state => selectErrandDetail(state, id));
  const [held, setHeld] = useState(stored);
  if (stored && stored !== held) {
    setHeld(stored);
  }
  const detail = stored ?? held;
  const {status, failure, retry} = useLoad(
    async signal => {
      if (isSeen) {
        const body = {
          ...errandFields(readState()),
          order_id: id,
          location_id: undefined,
        };
        await dispatch(getOrderDetails(body, {signal})).unwrap();
      }
    },
    [id, isSeen],
  );

  const pause = pauseOf(detail?.order.order_status);
  const askAgain = useEffectEvent(retry);
  useEffect(() => {
    if (!isSeen || status === 'loading' || !pause) {
      return undefined;
    }
    const timer = setTimeout(() => askAgain(), pause * 1000);
    return () => clearTimeout(timer);
  }, [isSeen, status, pause]);

  useHomeInStep(detail ? [detail.order] : []);
  const isWaiting = !detail && status !== 'failed';
  return {
    detail,
    status: isWaiting ? 'loading' : detail ? 'ready' : 'failed',
    failure,
    retry,
  } as const;
}
