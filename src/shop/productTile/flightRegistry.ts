import {createContext, type ReactNode} from 'react';

type Register = (productId: number, start: () => void) => () => void;

/** A picture on its way between its tile and the cart. */
export type Flight = {
  picture: ReactNode;
  /** Where the tile shows it, in the window. */
  frame: {x: number; y: number; width: number; height: number};
  /** The cart was emptied: it comes back. */
  isReturn: boolean;
};

/** Through it a screen starts the flights of the tiles inside it, by product id. */
export type FlightRegistry = {
  registerCallback: Register;
  registerClearCartCallback: Register;
  /** Draws the flight over the whole screen: a list would cut it off at its own edge. */
  startFlight: (flight: Flight) => void;
};

/** Without a registry nothing can start a flight, and tiles do not prepare for one. */
export const FlightRegistryContext = createContext<FlightRegistry | null>(null);
