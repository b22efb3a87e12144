import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {isRTL} from '@/device/direction';
import type {Flight} from '@/shop/productTile/flightRegistry';

type Point = {x: number; y: number};
type Flying = Flight & {key: number; home: Point; cart: Point};

export type FlightStarter = (flight: Flight) => void;

const FLIGHT_MS = 1000;
const RETURN_MS = 800;

function FlyingCopy({home, cart, isReturn, picture}: Flying) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, {duration: isReturn ? RETURN_MS : FLIGHT_MS}));
  }, [progress, isReturn]);
  const flying = useAnimatedStyle(() => {
    const away = isReturn ? 1 - progress.get() : progress.get();
    return {
      opacity: isReturn ? 1 - 0.3 * away : 1,
      transform: [
        {translateX: home.x + (cart.x - home.x) * away},
        {translateY: home.y + (cart.y - home.y) * away},
        {scale: 1 - 0.9 * away},
      ],
    };
  });
  return <Animated.View style={[styles.copy, flying]}>{picture}</Animated.View>;
}

type Props = {
  ref: Ref<FlightStarter>;
  /** The cart in the window; nothing flies before its place is known. */
  target: Point;
  onChange: (isAnimating: boolean) => void;
};

/** Lies over the chat, so that pictures can leave their lists. */
export function FlightLayer({ref, target, onChange}: Props) {
  const layer = useRef<View>(null);
  const [flights, setFlights] = useState<Flying[]>([]);
  const isAnimating = flights.length > 0;
  useEffect(() => onChange(isAnimating), [onChange, isAnimating]);

  useImperativeHandle(
    ref,
    () => (flight: Flight) =>
      layer.current?.measureInWindow((left, top, layerWidth) => {
        if (target.x === 0 && target.y === 0) {
          return;
        }
        const {x, y, width, height} = flight.frame;
        // Pictures lie at the layer's beginning, which is its right side in Arabic.
        const begin = {x: left + (isRTL() ? layerWidth - width : 0), y: top};
        const key = Date.now() + Math.random();
        const home = {x: x - begin.x, y: y - begin.y};
        const cart = {x: target.x - width / 2 - begin.x, y: target.y - height / 2 - begin.y};
        setFlights(known => [...known, {...flight, key, home, cart}]);
        setTimeout(
          () => setFlights(known => known.filter(one => one.key !== key)),
          flight.isReturn ? RETURN_MS : FLIGHT_MS,
        );
      }),
  );

  return (
    <View ref={layer} collapsable={false} aria-hidden style={styles.layer}>
      {flights.map(flight => (
        <FlyingCopy {...flight} key={flight.key} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  copy: {position: 'absolute', top: 0, start: 0},
});
