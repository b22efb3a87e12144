import {createContext} from 'react';

type Register = (productId: number, start: () => void) => () => void;

/** Through it a screen starts the flights of the tiles inside it, by product id. */
export type FlightRegistry = {
  registerCallback: Register;
  registerClearCartCallback: Register;
  /** Where the cart is on the screen; (0, 0) while that is unknown. */
  targetPosition: {x: number; y: number};
  setIsAnimating: (isAnimating: boolean) => void;
};

/** Without a registry nothing can start a flight, and tiles do not prepare for one. */
export const FlightRegistryContext = createContext<FlightRegistry | null>(null);
