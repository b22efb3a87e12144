import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {MapLine, MapMarker} from '@/device/map';
import type {MapLineProps, MapMarkerProps} from '@/device/map/types';
import type {Point} from '@/records/common';

import {placeOnWay, roadAhead, turnTowards, wayAlong} from './glide';

type Props = Omit<MapMarkerProps, 'rotation'> & {
  /** The time from one position to the next. */
  durationMs?: number;
  /** False for a view that has no front. One that turns is drawn heading north. */
  turns?: boolean;
  /** The road ahead. The marker keeps to it, and draws it from where it is just now. */
  route?: MapLineProps;
};

type Shown = {point: Point; heading?: number; rest: Point[]};

const FRAME_MS = 40;
/** The share of a corner that is turned in one frame. */
const STEERING = 0.25;

/** A vehicle that glides to each new `point`. The first one is taken without a flight. */
export function MovingMarker({point, durationMs = 5000, turns = true, route, ...marker}: Props) {
  const [shown, setShown] = useState<Shown>({point, rest: []});
  /** The route at the position before: today's has lost the part that is to be driven now. */
  const earlierRoute = useRef<readonly Point[]>([]);
  const road = route?.points ?? [];

  const planWay = useEffectEvent(() => {
    const target = shown.rest.at(-1) ?? shown.point;
    const known = earlierRoute.current.length > 0 ? earlierRoute.current : road;
    earlierRoute.current = road;
    return [shown.point, ...shown.rest, ...wayAlong(known, target, point).slice(1)];
  });
  useEffect(() => {
    const way = planWay();
    if (!placeOnWay(way, 0)) {
      return undefined;
    }
    const start = Date.now();
    const timer = setInterval(() => {
      const share = Math.min((Date.now() - start) / durationMs, 1);
      const place = placeOnWay(way, share);
      if (place) {
        setShown(({heading = place.heading}) => ({
          ...place,
          heading: turnTowards(heading, place.heading, STEERING),
        }));
      }
      if (share === 1) {
        clearInterval(timer);
      }
    }, FRAME_MS);
    return () => clearInterval(timer);
  }, [point.latitude, point.longitude, durationMs]);

  const target = shown.rest.at(-1) ?? shown.point;
  const ahead = roadAhead(road, target);
  // Until it has moved, it looks down the road.
  const heading = shown.heading ?? placeOnWay([shown.point, ...ahead], 0)?.heading ?? 0;
  return (
    <>
      {route && road.length > 0 && (
        <MapLine {...route} points={[shown.point, ...shown.rest, ...ahead]} />
      )}
      <MapMarker {...marker} point={shown.point} rotation={turns ? heading : 0} />
    </>
  );
}
