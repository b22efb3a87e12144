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

let closePages = () => {};

/** The app's root hands over how to leave the pages of a customer. */
export function connectPages(close: () => void) {
  closePages = close;
}

/** The back end has ended the session: what the open pages show must not wait for the next customer. */
export async function signOutCustomer() {
  await connected().signOut();
  closePages();
}

export const clearInteractions = () => connected().clearInteractions();
