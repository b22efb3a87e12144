import {createContext, type ReactNode, useContext, useMemo, useRef, useState} from 'react';

import {type Flight, FlightRegistryContext} from '@/shop/productTile/flightRegistry';

import {type AnimationCallbacks, createAnimationCallbacks, NO_CALLBACKS} from './callbacks';
import {FlightLayer, type FlightStarter} from './FlightLayer';

type Registry = AnimationCallbacks & {
  /** Where flying products go; (0, 0) while that is unknown. */
  targetPosition: {x: number; y: number};
  updateTargetPosition: (x: number, y: number) => void;
  isAnimating: boolean;
};

const NOWHERE = {x: 0, y: 0};
const RegistryContext = createContext<Registry>({
  ...NO_CALLBACKS,
  targetPosition: NOWHERE,
  updateTargetPosition: () => {},
  isAnimating: false,
});

/** Lets the assistant start the animations of product views that it does not own. */
export function MovaroAIAnimationProvider({children}: {children: ReactNode}) {
  const [callbacks] = useState(createAnimationCallbacks);
  const [target, setTarget] = useState(NOWHERE);
  const [isAnimating, setIsAnimating] = useState(false);
  const layer = useRef<FlightStarter>(null);
  const registry = useMemo(
    () => ({
      ...callbacks,
      targetPosition: target,
      updateTargetPosition: (x: number, y: number) => setTarget({x, y}),
      isAnimating,
    }),
    [callbacks, target, isAnimating],
  );
  const flights = useMemo(
    () => ({
      ...callbacks,
      startFlight(flight: Flight) {
        if (target.x !== 0 || target.y !== 0) {
          layer.current?.(flight, target);
        }
      },
    }),
    [callbacks, target],
  );
  return (
    <RegistryContext value={registry}>
      <FlightRegistryContext value={flights}>{children}</FlightRegistryContext>
      <FlightLayer ref={layer} onChange={setIsAnimating} />
    </RegistryContext>
  );
}

/** Outside the assistant it starts nothing, so that any view can use it. */
export const useMovaroAIAnimation = () => useContext(RegistryContext);
