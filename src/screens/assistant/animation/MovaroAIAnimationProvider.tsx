import {createContext, type ReactNode, useContext, useMemo, useRef, useState} from 'react';

import {type Flight, FlightRegistryContext} from '@/shop/productTile/flightRegistry';

import {type AnimationCallbacks, createAnimationCallbacks, NO_CALLBACKS} from './callbacks';
import {FlightLayer, type FlightStarter} from './FlightLayer';

type Registry = AnimationCallbacks & {
  updateTargetPosition: (x: number, y: number) => void;
  setIsAnimating: (isAnimating: boolean) => void;
};

type Motion = {
  /** Where flying products go; (0, 0) while that is unknown. */
  targetPosition: {x: number; y: number};
  isAnimating: boolean;
};

const RegistryContext = createContext<Registry>({
  ...NO_CALLBACKS,
  updateTargetPosition: () => {},
  setIsAnimating: () => {},
});
const MotionContext = createContext<Motion>({targetPosition: {x: 0, y: 0}, isAnimating: false});

/** Lets the assistant start the animations of product views that it does not own. */
export function MovaroAIAnimationProvider({children}: {children: ReactNode}) {
  const [callbacks] = useState(createAnimationCallbacks);
  const [targetPosition, setTarget] = useState({x: 0, y: 0});
  const [isAnimating, setIsAnimating] = useState(false);
  const layer = useRef<FlightStarter>(null);
  const registry = useMemo(
    () => ({
      ...callbacks,
      updateTargetPosition: (x: number, y: number) => setTarget({x, y}),
      setIsAnimating,
      startFlight: (flight: Flight) => layer.current?.(flight),
    }),
    [callbacks],
  );
  const motion = useMemo(() => ({targetPosition, isAnimating}), [targetPosition, isAnimating]);
  return (
    <RegistryContext value={registry}>
      <MotionContext value={motion}>
        <FlightRegistryContext value={registry}>{children}</FlightRegistryContext>
      </MotionContext>
      <FlightLayer ref={layer} target={targetPosition} onChange={setIsAnimating} />
    </RegistryContext>
  );
}

/** For views that only register or start something: no flight draws them again. */
export const useAnimationRegistry = () => useContext(RegistryContext);

/** Outside the assistant it starts nothing, so that any view can use it. */
export const useMovaroAIAnimation = () => ({
  ...useContext(RegistryContext),
  ...useContext(MotionContext),
});
