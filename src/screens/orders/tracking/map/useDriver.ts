import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {latLngOf} from '@/components/map/glide';
import {isRTL} from '@/device/direction';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {Point} from '@/records/common';
import {driverPosition} from '@/records/live';
import type {OrderTrackReply} from '@/records/orderTrack';
import {isWithDriver} from '@/screens/orders/shared/status/trackState';
import {pointsOf} from '@/screens/orders/tracking/orderKind';
import {subscribe} from '@/services/live/subscribe';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {ResetDriverRoute, selectDriverRoute, SetDriverRoute} from '@/store/orders/orderTrackSlice';
import {getRoutesAction} from '@/store/orders/trackRequests';

import {followRoute} from './followRoute';

/** The feed's latest position. After a drop it holds until a newer reply than `droppedAt` comes. */
type Fix = {point: Point; driverId: string; droppedAt?: OrderTrackReply};

/** Where the driver is, live while the feed runs and else as polled, and the route from there. */
export function useDriver(reply: OrderTrackReply) {
  const {data: order, order_details} = reply;
  const {polyline, driver_id} = order;
  const {customer, driver: polled} = pointsOf(order);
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
  const move = useEffectEvent((point: Point, driverId: string) => {
    setFix({point, driverId});
    const rest = followRoute(route, point, order.PolylineRefresh);
    if (rest) {
      dispatch(SetDriverRoute(rest));
    } else if (polyline && customer && !routeRequest.current) {
      GetPolyLineData(point, customer);
    }
  });
  const drop = useEffectEvent(() => setFix(last => last && {droppedAt: reply, ...last}));

  const isLive =
    isSeen && isWithDriver(order) && Boolean(polled && order_details.isLiveLocationEnabled);
  useEffect(() => {
    if (!isLive || !driver_id) {
      return undefined;
    }
    const stop = subscribe(
      driverPosition,
      {driverId: driver_id},
      ({lat, long}) => move({latitude: lat, longitude: long}, driver_id),
      () => drop(),
    );
    return () => {
      stop();
      drop();
      routeRequest.current?.abort();
    };
  }, [isLive, driver_id]);

  const holds = fix && fix.driverId === driver_id && (fix.droppedAt ?? reply) === reply;
  const found = holds ? fix.point : polled;
  // A reply without a position leaves the driver where they were.
  const [last, setLast] = useState(found);
  if (found && (found.latitude !== last?.latitude || found.longitude !== last.longitude)) {
    setLast(found);
  }
  // The checkout's map empties the store's route as it closes, which may be after our first reply.
  return {driver: last, route: route.length > 0 ? route : (polyline ?? route)};
}
