import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useIsAppOpen} from '@/hooks/useIsAppOpen';
import {useIsSeen} from '@/hooks/useIsSeen';
import {liveOrder, ongoingOrdersPath} from '@/records/live';
import {list} from '@/records/shape';
import {listen} from '@/services/live/documents';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {GetReordersList} from '@/store/home/orderAgainRequests';
import {refreshRewards} from '@/store/home/refreshRewards';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {CURRENT_ORDERS, getOrdersActionHome, HOME_PAUSE_MS} from '@/store/orders/homeOrdersRequest';
import {updateLiveOrder} from '@/store/orders/ordersSlice';
import {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';
import {askHomeRides, recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';

/** Asks for the current orders when the customer comes to home or back to the app, but not at every glance. */
export function useOrdersOnFocus() {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const session = useAppSelector(({auth}) => auth.isLogin && auth.token);
  // The start has asked for them as well.
  const readState = useReadState();
  const [startedAt] = useState(() => readState().orders.homeListAt);
  const asked = useRef({session, at: startedAt});
  useEffect(() => {
    const last = asked.current;
    const isDue = last.session !== session || Date.now() - last.at >= HOME_PAUSE_MS;
    if (!session || (isSeen && isDue)) {
      asked.current = {session, at: Date.now()};
    }
    if (session && isSeen && isDue) {
      void dispatch(getOrdersActionHome(CURRENT_ORDERS));
    }
  }, [dispatch, isSeen, session]);
}

/** While orders run, each change of their documents brings new times and a new list. */
export function useLiveOrders() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(state => state.auth.userData.id);
  const isWanted = useAppSelector(
    ({orders, splash}) => orders.ordeListHome.length > 0 && splash.splashData.check_firebase_orders,
  );
  useEffect(() => {
    if (!isWanted || !customerId) {
      dispatch(updateLiveOrder([]));
      return undefined;
    }
    return listen(
      ongoingOrdersPath(customerId),
      documents => {
        dispatch(updateLiveOrder(list(liveOrder).read(documents) ?? []));
        void dispatch(getOrdersActionHome(CURRENT_ORDERS));
      },
      {onDrop: () => dispatch(updateLiveOrder([]))},
    );
  }, [dispatch, isWanted, customerId]);
}

/** An order that is no longer under way can be ordered again, and may have brought pearls. */
export function useEndedOrders() {
  const dispatch = useAppDispatch();
  const isMember = useAppSelector(state => Boolean(selectPearlLoyaltyData(state)?.tier_level));
  const orders = useAppSelector(state => state.orders.ordeListHome);
  const known = useRef(orders);
  const refresh = useEffectEvent(() => {
    void dispatch(GetReordersList({useOld: false}));
    dispatch(refreshRewards());
    if (isMember) {
      void dispatch(pearlUserTierConfigurationAction());
    }
  });
  const isLogin = useAppSelector(state => state.auth.isLogin);
  useEffect(() => {
    const running = new Set(orders.map(order => order.id));
    const hasEnded = known.current.some(order => !running.has(order.id));
    known.current = orders;
    if (isLogin && hasEnded) {
      refresh();
    }
  }, [orders, isLogin]);
}

/** A trip's card follows its minutes by itself, but learns only from the list how far the trip is. */
const TRIPS_REFRESH_MS = 15_000;

export function useRideHistory() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAppOpen = useIsAppOpen();
  const isSeen = useIsSeen();
  const isRiding = useAppSelector(state => Boolean(selectRidesHistory(state)?.activeTrips?.length));
  const hasRides = useAppSelector(
    ({auth, splash}) => auth.isLogin && splash.splashData.isGoEnabled,
  );
  // A ride may end while the phone is away, and its card and tile would lead to it.
  const isDue = isFocused && hasRides && (isAppOpen || !isRiding);
  useEffect(() => {
    if (isDue) {
      void dispatch(askHomeRides());
    }
  }, [dispatch, isDue]);
  useEffect(() => {
    if (!isSeen || !hasRides || !isRiding) {
      return undefined;
    }
    const timer = setInterval(
      () => void dispatch(ridesHistoryAPI(recentRides())),
      TRIPS_REFRESH_MS,
    );
    return () => clearInterval(timer);
  }, [dispatch, isSeen, hasRides, isRiding]);
}
