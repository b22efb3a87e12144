import {useEffect, useEffectEvent, useRef, useState} from 'react';

import type {Insets, MapCamera} from '@/device/map';
import {type Box, boxAround} from '@/device/map/region';
import type {Point} from '@/records/common';

const WAIT_MS = 500;
/** So long a marker may still be on its way from an earlier position. */
const GLIDE_MS = 5000;
const MOVE_MS = 1000;
/** The picture comes nearer once so much of its width and height is enough. */
const NEARER = 0.7;

/** Whether a picture of that part of the map still suits what it has to show now. */
function suits([west, south, east, north]: Box, now: Box) {
  const holds = west <= now[0] && south <= now[1] && east >= now[2] && north >= now[3];
  const width = (now[2] - now[0]) / (east - west);
  const height = (now[3] - now[1]) / (north - south);
  return holds && Math.max(width, height) > NEARER;
}

/**
 * Keeps a moving point and all others in the picture, until the customer moves the map. The camera rests
 * while they fit: a map that moves all the time tires the eye and the battery. Give `camera` and `onMove`
 * to the map.
 */
export function useFollowingCamera(
  moving: Point | undefined,
  others: readonly Point[],
  insets: Insets,
) {
  const camera = useRef<MapCamera>(null);
  /** The part of the map that it was last told to show, if the customer has not left that since. */
  const shown = useRef<Box | 'left'>(undefined);
  const passed = useRef<{point: Point; at: number}[]>([]);
  const [isFollowing, setFollowing] = useState(true);

  const fit = useEffectEvent(() => {
    const points = moving ? [moving, ...others] : others;
    const box = boxAround(points);
    const last = shown.current;
    if (box && !(Array.isArray(last) && suits(last, box))) {
      const behind = passed.current.filter(({at}) => Date.now() - at < GLIDE_MS);
      const all = [...points, ...behind.map(({point}) => point)];
      camera.current?.fit(all, insets, last ? MOVE_MS : 0);
      shown.current = boxAround(all);
    }
  });
  useEffect(
    () => () => {
      if (moving) {
        passed.current = [...passed.current.slice(-2), {point: moving, at: Date.now()}];
      }
    },
    [moving],
  );
  useEffect(() => {
    if (!isFollowing) {
      return undefined;
    }
    const timer = setTimeout(() => fit(), Array.isArray(shown.current) ? WAIT_MS : 0);
    return () => clearTimeout(timer);
  }, [isFollowing, moving, others]);

  return {
    camera,
    isFollowing,
    onMove: () => setFollowing(false),
    showAll: () => {
      shown.current = 'left';
      setFollowing(true);
    },
  };
}
