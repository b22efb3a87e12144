import {type ReactNode, useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';

import type {FlightRegistry} from './flightRegistry';

type Props = {
  productId: number;
  registry: FlightRegistry;
  /** Only then something can come back out of it. */
  isInCart: boolean;
  /** What flies: the picture alone, without its fading in. */
  copy: ReactNode;
  children: ReactNode;
};

/** Lets a copy of a tile's picture fly into the cart, and back when the cart is emptied. */
export function FlyingPicture({productId, registry, isInCart, copy, children}: Props) {
  const {registerCallback, registerClearCartCallback, startFlight} = registry;
  const view = useRef<View>(null);
  const start = useEffectEvent((isReturn: boolean) =>
    view.current?.measureInWindow((x, y, width, height) =>
      startFlight({picture: copy, frame: {x, y, width, height}, isReturn}),
    ),
  );
  useEffect(() => registerCallback(productId, () => start(false)), [registerCallback, productId]);
  useEffect(
    () => (isInCart ? registerClearCartCallback(productId, () => start(true)) : undefined),
    [registerClearCartCallback, productId, isInCart],
  );
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}
