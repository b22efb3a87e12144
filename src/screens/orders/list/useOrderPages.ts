import {useState} from 'react';

import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {useHomeInStep} from '@/screens/orders/shared/tracking/useHomeInStep';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {FIRST_ORDERS, getOrdersAction, loadMoreOrdersAction} from '@/store/orders/ordersRequests';
import {segmentKey} from '@/store/orders/ordersSlice';
import {selectSegmentOrders, selectSentCount} from '@/store/orders/selectors';

const PAGE = FIRST_ORDERS.end;

/** Loads a segment whenever the customer comes to it or a running order moves on, and its further pages. */
export function useOrderPages(segment: number) {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const isLoaded = useAppSelector(state => segmentKey(segment) in state.orders.entities);
  const count = useAppSelector(state => selectSentCount(state, segment));
  // Home listens to the running orders, also while it is covered.
  const progress = useAppSelector(({orders}) =>
    orders.ordeListHome.map(one => [one.id, one.order_status, one.has_suggestions]).join(),
  );
  const list = {...FIRST_ORDERS, list_type: segment, segment};

  const first = useLoad(
    async signal =>
      isSeen &&
      // As many as there are, or the list would shrink under a customer who has scrolled down.
      dispatch(getOrdersAction({...list, end: Math.max(PAGE, count)}, {signal})).unwrap(),
    [segment, isSeen, progress],
  );
  useHomeInStep(useAppSelector(state => selectSegmentOrders(state, segment)));

  // A next page waits for a refresh, and a refresh cancels it: it would land on another list.
  const [endReachedAt, setEndReachedAt] = useState<number>();
  const isDue = isSeen && first.status !== 'loading' && endReachedAt === count && count >= PAGE;
  const next = useLoad(
    async signal =>
      isDue &&
      dispatch(loadMoreOrdersAction({...list, start: count, end: count + PAGE}, {signal})).unwrap(),
    isDue && count,
  );

  return {
    first,
    isLoaded,
    next: isDue ? next : undefined,
    loadMore: () => setEndReachedAt(count),
  };
}
