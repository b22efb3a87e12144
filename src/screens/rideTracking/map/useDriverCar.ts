import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {hasStream, TripStatus} from '@/constants/trip';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {Point} from '@/records/common';
import type {Trip} from '@/records/ride';
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {GoMapService} from '@/services/GoMapService';
import {projectGoSubscriptions} from '@/services/live/projectGoSubscriptions';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {findDriverLastPing, rerouteAction} from '@/store/rideTracking/rideTrackingRequests';
import {clippingPolyline, selectTripRoute} from '@/store/rideTracking/rideTrackingSlice';

import {targetOf} from './target';

type Motion = {heading?: number; speed?: number};
export type Car = {driverId: string; point: Point; heading?: number; durationMs: number};

/** A shorter way than this is the phone's error, not the car's movement. */
const LEAST_GLIDE_MS = 200;

const pairOf = ({latitude, longitude}: Point) => `${latitude},${longitude}`;

/**
 * Where the driver's car is: live while the trip says so, else as last known. It shortens the route as it
 * goes, and a driver who leaves the route gets another one. Works while its page is in view.
 */
export function useDriverCar(trip: Trip): Car | undefined {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const route = useAppSelector(selectTripRoute);
  const [car, setCar] = useState<Car>();
  const latest = useRef<Car>(undefined);
  const rerouting = useRef<{abort: () => void}>(undefined);
  const [reconnects, setReconnects] = useState(0);

  const {status} = trip.trip;
  const driverId = trip.driver?.id;
  const isLive = isSeen && hasStream('driverUpdate', status);
  const isKnown = isLive || (isSeen && status === TripStatus.ARRIVED_AT_DROP_OFF);
  const hasRoute = Boolean(route?.length);

  const askRoute = (from: Point) => {
    const target = targetOf(trip);
    if (target) {
      rerouting.current?.abort();
      rerouting.current = dispatch(
        rerouteAction({origin: pairOf(from), destination: pairOf(target.point)}),
      );
    }
  };
  const move = useEffectEvent((of: string, point: Point, {heading, speed}: Motion) => {
    if (!point.latitude || !point.longitude) {
      return;
    }
    const last = latest.current?.driverId === of ? latest.current : undefined;
    const durationMs = last
      ? GoMapService.calculateMovingDuration(point, last.point, speed)
      : LEAST_GLIDE_MS;
    if (durationMs < LEAST_GLIDE_MS) {
      return;
    }
    latest.current = {driverId: of, point, heading, durationMs};
    setCar(latest.current);
    const {deviationMeters} = GoMapService.projectOnRoute(point, route ?? []);
    const {isOffRoute, shouldReroute} = GoMapService.handleDeviation(point, deviationMeters);
    if (!isOffRoute) {
      dispatch(clippingPolyline(point));
    } else if (shouldReroute) {
      askRoute(point);
    }
  });

  useEffect(() => {
    if (!isLive || !driverId) {
      return undefined;
    }
    const stream = projectGoSubscriptions.driverUpdate(
      driverId,
      ({latitude, longitude, ...motion}) => move(driverId, {latitude, longitude}, motion),
      {onReconnect: () => setReconnects(count => count + 1)},
    );
    return () => {
      stream.unsubscribe();
      GoMapService.resetDeviationState();
    };
  }, [isLive, driverId]);

  // A way to the pick-up is of no use once the ride has begun.
  const end = targetOf(trip)?.kind;
  useEffect(() => () => rerouting.current?.abort(), [isLive, driverId, end]);

  useEffect(() => {
    if (!isKnown || !driverId || !hasRoute) {
      return undefined;
    }
    const before = latest.current;
    const request = dispatch(findDriverLastPing({driverId}));
    request.unwrap().then(
      ({location: {lat, lon, location: motion}}) => {
        // A live position that came meanwhile is newer.
        if (latest.current === before) {
          move(driverId, {latitude: lat, longitude: lon}, motion ?? {});
        }
      },
      (error: unknown) => {
        if (!isCancelled(error)) {
          console.log('No last position of the driver:', replyText(error, ''));
        }
      },
    );
    return () => request.abort();
    // Once the live positions end, the last one is asked for again.
  }, [dispatch, isKnown, isLive, driverId, hasRoute, reconnects]);

  return car?.driverId === driverId ? car : undefined;
}
