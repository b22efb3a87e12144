/**
 * Calls the listener each time the device has a network again, or another one. Connections from before
 * may be dead without having been closed. Gives the function that ends it.
 */
export type OnNetworkReturn = (listener: () => void) => () => void;

/** True only if no request can leave the device. */
export type IsOffline = () => Promise<boolean>;
