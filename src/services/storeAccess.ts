import type {AppStore} from '@/store/store';

type Connection = {
  store: AppStore;
  /** Forgets all that was the customer's. */
  signOut: () => Promise<void>;
  /** Forgets the banners that led to an order. */
  clearInteractions: () => void;
};

let connection: Connection | undefined;

/** The store hands itself over when it is created, because services never import it. */
export function connectStore(created: Connection) {
  connection = created;
}

function connected(): Connection {
  if (!connection) {
    throw new Error('A service was used before the store was created');
  }
  return connection;
}

/** The store as it is now. Call `dispatch` on it each time: the assistant replaces that function. */
export const getStore = (): AppStore => connected().store;
export const signOutCustomer = () => connected().signOut();
export const clearInteractions = () => connected().clearInteractions();
