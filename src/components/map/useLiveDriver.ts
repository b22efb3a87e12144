import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {isRTL} from '@/device/direction';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {Point} from '@/records/common';
import {driverPosition} from '@/records/live';
import {subscribe} from '@/services/live/subscribe';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {ResetDriverRoute, selectDriverRoute, SetDriverRoute} from '@/store/orders/orderTrackSlice';
import {getRoutesAction} from '@/store/orders/trackRequests';

import {followRoute} from './followRoute';
import {latLngOf} from './glide';

/** What the last reply says of a driver, and whether their feed may be opened. */
export type DriverSource = {
  driverId?: string;
  polled?: Point;
  isLive: boolean;
  polyline?: Point[];
  /** Metres beside the route after which a new one is asked for. */
  PolylineRefresh?: number;
  /** The feed is back after a drop: time to ask for what was missed. */
  onReconnect?: () => void;
};

/** The feed's latest position, and what the reply of that moment said. */
type Fix = {driverId: string; point: Point; polled?: Point; hasDropped?: boolean};

const isSame = (one?: Point, other?: Point) =>
  one?.latitude === other?.latitude && one?.longitude === other?.longitude;

/**
 * Where the driver is, live while the feed runs and else as polled, and the route from there to the
 * destination. Works while its page is in view.
 */
export function useLiveDriver(destination: Point | undefined, source: DriverSource) {
  const {driverId, polled, polyline, PolylineRefresh, onReconnect} = source;
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const route = useAppSelector(selectDriverRoute);
  const [fix, setFix] = useState<Fix>();
  const routeRequest = useRef<{abort: () => void}>(undefined);

  // All maps draw the store's one route, so it belongs to whichever is in view.
  useEffect(() => {
    if (isSeen) {
      dispatch(SetDriverRoute(polyline ?? []));
    }
  }, [dispatch, isSeen, polyline]);
  useEffect(
    () => (isSeen ? () => void dispatch(ResetDriverRoute()) : undefined),
    [dispatch, isSeen],
  );

  function GetPolyLineData(from: Point, to: Point) {
    const request = dispatch(
      getRoutesAction({
        source: latLngOf(from),
        destination: latLngOf(to),
        language_id: isRTL() ? 1 : 0,
        country_code: 1,
        currency_code: 'QAR',
        location_id: null,
      }),
    );
    routeRequest.current = request;
    void request.then(() => {
      routeRequest.current = undefined;
    });
  }
  const move = useEffectEvent((point: Point, of: string) => {
    // A phone that has not found itself says 0 and 0.
    if (!point.latitude || !point.longitude) {
      return;
    }
    setFix({driverId: of, point, polled});
    const rest = followRoute(route, point, PolylineRefresh);
    if (rest) {
      dispatch(SetDriverRoute(rest));
    } else if (polyline && destination && !routeRequest.current) {
      GetPolyLineData(point, destination);
    }
  });
  const drop = () => setFix(last => last && {...last, hasDropped: true});
  const comeBack = useEffectEvent(() => onReconnect?.());

  const isLive = isSeen && source.isLive;
  useEffect(() => {
    if (!isLive || !driverId) {
      return undefined;
    }
    const stop = subscribe(
      driverPosition,
      {driverId},
      ({lat, long}) => move({latitude: lat, longitude: long}, driverId),
      {onDrop: drop, onReconnect: () => comeBack()},
    );
    return () => {
      stop();
      drop();
      routeRequest.current?.abort();
    };
  }, [isLive, driverId]);

  // A reply may have come while the feed was silent, but not yet given up.
  const holds = fix && fix.driverId === driverId && (!fix.hasDropped || isSame(fix.polled, polled));
  const found = holds ? fix.point : polled;
  // A reply without a position leaves the driver where they were.
  const [last, setLast] = useState(found);
  if (found && !isSame(found, last)) {
    setLast(found);
  }
  // Another page with a driver empties the store's route as it leaves the view, maybe after our first reply.
  return {driver: last, route: route.length > 0 ? route : (polyline ?? route)};
}
