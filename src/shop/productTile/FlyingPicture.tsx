import {type ReactNode, useEffect, useEffectEvent, useRef} from 'react';
import type {View} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import type {FlightRegistry} from './flightRegistry';

type Point = {x: number; y: number};
type Pose = Point & {scale: number; opacity: number};

const AT_REST: Pose = {x: 0, y: 0, scale: 1, opacity: 1};
const ABOVE_NEIGHBOURS = 1000;
const AT_ONCE = {duration: 0};

type Flight = {from: Pose; to: Pose; duration: number; restAfter: number};
type Props = {productId: number; registry: FlightRegistry; children: ReactNode};

/** Lets a tile's picture fly into the cart, and back when the cart is emptied. */
export function FlyingPicture({productId, registry, children}: Props) {
  const {registerCallback, registerClearCartCallback, targetPosition: target} = registry;
  const view = useRef<View>(null);
  const lastStart = useRef<Point>(undefined);
  const pose = useSharedValue(AT_REST);
  const zIndex = useSharedValue(0);
  const flying = useAnimatedStyle(() => {
    const {x, y, scale, opacity} = pose.get();
    return {opacity, zIndex: zIndex.get(), transform: [{translateX: x}, {translateY: y}, {scale}]};
  });

  const hasTarget = target.x !== 0 || target.y !== 0;
  const inCart = (start: Point) => ({x: target.x - start.x, y: target.y - start.y, scale: 0.1});
  const withCentre = (next: (centre: Point) => void) =>
    view.current?.measureInWindow((left, top, width, height) =>
      next({x: left + width / 2, y: top + height / 2}),
    );

  function fly({from, to, duration, restAfter}: Flight) {
    registry.setIsAnimating(true);
    // By a timer and not by the animation's end, so that the mark also falls when the tile closes.
    setTimeout(() => registry.setIsAnimating(false), duration);
    pose.set(from);
    pose.set(
      withSequence(withTiming(to, {duration}), withDelay(restAfter, withTiming(AT_REST, AT_ONCE))),
    );
    zIndex.set(ABOVE_NEIGHBOURS);
    zIndex.set(withDelay(duration + restAfter, withTiming(0, AT_ONCE)));
  }

  const startAnimation = useEffectEvent(() =>
    withCentre(centre => {
      lastStart.current = centre;
      if (hasTarget) {
        fly({from: AT_REST, to: {...inCart(centre), opacity: 1}, duration: 1000, restAfter: 500});
      } else {
        console.debug('Target position not set, skipping animation');
      }
    }),
  );

  const startClearCartAnimation = useEffectEvent(() =>
    withCentre(centre => {
      if (hasTarget) {
        const start = {x: lastStart.current?.x || centre.x, y: lastStart.current?.y || centre.y};
        fly({from: {...inCart(start), opacity: 0.7}, to: AT_REST, duration: 800, restAfter: 200});
      } else {
        console.debug('Target position not set, using fade out animation');
        fly({
          from: AT_REST,
          to: {...AT_REST, scale: 0.8, opacity: 0},
          duration: 600,
          restAfter: 300,
        });
      }
    }),
  );

  useEffect(
    () => registerCallback(productId, () => startAnimation()),
    [registerCallback, productId],
  );
  useEffect(
    () => registerClearCartCallback(productId, () => startClearCartAnimation()),
    [registerClearCartCallback, productId],
  );

  return (
    <Animated.View ref={view} style={flying}>
      {children}
    </Animated.View>
  );
}
