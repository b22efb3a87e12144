import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {MapLine, MapMarker} from '@/device/map';
import type {MapLineProps, MapMarkerProps, MarkerHandle} from '@/device/map/types';
import type {Point} from '@/records/common';

import {onFrame} from './frames';
import {type OnWay, placeOnWay, roadAhead, turnTowards, wayAlong} from './glide';

type Props = Omit<MapMarkerProps, 'rotation' | 'handle'> & {
  /** Degrees from north, where the vehicle tells them. Without it the marker looks where it drives. */
  heading?: number;
  /** The time from one position to the next. */
  durationMs?: number;
  /** False for a view that has no front. One that turns is drawn heading north. */
  turns?: boolean;
  /** The road ahead. The marker keeps to it, and draws it from where it is just now. */
  route?: MapLineProps;
};

type Place = Omit<OnWay, 'heading'> & {heading?: number};

/** The share of a corner that is turned in one frame. */
const STEERING = 0.25;
/** The marker hides what little of the line it leaves behind in that time. */
const LINE_MS = 2500;

/**
 * A vehicle that glides to each new `point`. The first one is taken without a flight. Only the map moves
 * the marker; React draws it once for each position, and the line every few seconds.
 */
export function MovingMarker(props: Props) {
  const {point, heading, durationMs = 5000, turns = true, route, ...marker} = props;
  const handle = useRef<MarkerHandle>(null);
  const [first] = useState(point);
  const place = useRef<Place>({point, rest: []});
  /** The place for which the line was last drawn. */
  const [drawn, setDrawn] = useState<Place>({point, rest: []});
  /** The route at the position before: today's has lost the part that is to be driven now. */
  const earlierRoute = useRef<readonly Point[]>([]);
  const road = route?.points ?? [];

  const planWay = useEffectEvent(() => {
    const {point: from, rest} = place.current;
    const known = earlierRoute.current.length > 0 ? earlierRoute.current : road;
    earlierRoute.current = road;
    return [from, ...rest, ...wayAlong(known, rest.at(-1) ?? from, point).slice(1)];
  });
  const move = useEffectEvent((to: OnWay) => {
    const wanted = heading ?? to.heading;
    const turned = turnTowards(place.current.heading ?? wanted, wanted, STEERING);
    place.current = {...to, heading: turned};
    handle.current?.move(to.point, turns ? turned : 0);
  });
  const drawLine = useEffectEvent(() => route && setDrawn(place.current));
  useEffect(() => {
    const way = planWay();
    if (!placeOnWay(way, 0)) {
      return undefined;
    }
    const start = Date.now();
    let lines = 0;
    const drive = () => {
      const passed = Date.now() - start;
      const to = placeOnWay(way, Math.min(passed / durationMs, 1));
      if (to) {
        move(to);
      }
      if (passed >= durationMs) {
        stop();
      }
      if (passed >= durationMs || passed >= lines * LINE_MS) {
        lines += 1;
        drawLine();
      }
    };
    const stop = onFrame(drive);
    drive();
    return stop;
  }, [point.latitude, point.longitude, durationMs]);

  const ahead = roadAhead(road, drawn.rest.at(-1) ?? drawn.point);
  const line = [drawn.point, ...drawn.rest, ...ahead];
  // Until it has moved, it looks down the road.
  const firstHeading = heading ?? placeOnWay(line, 0)?.heading ?? 0;
  useEffect(() => {
    if (place.current.heading === undefined) {
      handle.current?.move(place.current.point, turns ? firstHeading : 0);
    }
  }, [firstHeading, turns]);

  return (
    <>
      {route && road.length > 0 && <MapLine {...route} points={line} />}
      <MapMarker {...marker} handle={handle} point={first} />
    </>
  );
}
