import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {VehicleMarker} from '@/components/map/VehicleMarker';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {Point} from '@/records/common';
import type {RideConfig} from '@/records/ride';
import type {ReplyOf} from '@/records/route';
import type {nearbyCarsGet} from '@/records/routes/rides';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch} from '@/store/hooks';
import {findNearbyDriversAction} from '@/store/rideTracking/rideTrackingRequests';

const INTERVAL_MS = 5000;
const CALLS = 10;
const GLIDE_MS = 3000;

type Cars = ReplyOf<typeof nearbyCarsGet>['vehicles'];
type Props = {
  /** Around this point. */
  coordinate: Point;
  settings: NonNullable<RideConfig['find_nearby']>;
};

/** The cars around the pick-up. They stand still once there were enough answers with cars. */
export function NearbyDrivers({coordinate, settings}: Props) {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const [cars, setCars] = useState<Cars>([]);
  const answers = useRef(0);
  const {latitude, longitude} = coordinate;
  const interval = settings.interval || INTERVAL_MS;

  const findNearbyDrivers = useEffectEvent(async (signal: AbortSignal) => {
    if (answers.current >= (settings.calls_limit || CALLS)) {
      return;
    }
    try {
      const coordinates = {latitude, longitude};
      const {vehicles} = await dispatch(findNearbyDriversAction({coordinates}, {signal})).unwrap();
      if (vehicles.length > 0) {
        answers.current += 1;
        setCars(vehicles);
      }
    } catch (error) {
      if (!signal.aborted) {
        console.warn(replyText(error, 'Failed to find nearby drivers'));
      }
    }
  });
  useEffect(() => {
    if (!isSeen) {
      return undefined;
    }
    const closing = new AbortController();
    const poll = () => void findNearbyDrivers(closing.signal);
    // Another pick-up waits for its turn: the cars that are shown drive on.
    if (answers.current === 0) {
      poll();
    }
    const timer = setInterval(poll, interval);
    return () => {
      clearInterval(timer);
      closing.abort();
    };
  }, [isSeen, latitude, longitude, interval]);

  return cars.map(({driverId, location, ...point}) => (
    <VehicleMarker key={driverId} point={point} heading={location?.heading} durationMs={GLIDE_MS} />
  ));
}
