import {createContext, type ReactNode, useContext, useMemo, useState} from 'react';

import {FlightRegistryContext} from '@/shop/productTile/flightRegistry';

import {type AnimationCallbacks, createAnimationCallbacks, NO_CALLBACKS} from './callbacks';

type Registry = AnimationCallbacks & {
  /** Where flying products go; (0, 0) while that is unknown. */
  targetPosition: {x: number; y: number};
  updateTargetPosition: (x: number, y: number) => void;
  isAnimating: boolean;
  setIsAnimating: (isAnimating: boolean) => void;
};

const NOWHERE = {x: 0, y: 0};
const RegistryContext = createContext<Registry>({
  ...NO_CALLBACKS,
  targetPosition: NOWHERE,
  updateTargetPosition: () => {},
  isAnimating: false,
  setIsAnimating: () => {},
});

/** Lets the assistant start the animations of product views that it does not own. */
export function MovaroAIAnimationProvider({children}: {children: ReactNode}) {
  const [callbacks] = useState(createAnimationCallbacks);
  const [targetPosition, setTarget] = useState(NOWHERE);
  const [isAnimating, setIsAnimating] = useState(false);
  const registry = useMemo(
    () => ({
      ...callbacks,
      targetPosition,
      updateTargetPosition: (x: number, y: number) => setTarget({x, y}),
      isAnimating,
      setIsAnimating,
    }),
    [callbacks, targetPosition, isAnimating],
  );
  return (
    <RegistryContext value={registry}>
      <FlightRegistryContext value={registry}>{children}</FlightRegistryContext>
    </RegistryContext>
  );
}

/** Outside the assistant it starts nothing, so that any view can use it. */
export const useMovaroAIAnimation = () => useContext(RegistryContext);
