import type {Account} from '@dev-backend/town/accounts';
import type {World} from '@dev-backend/world';

import type {Params} from '@/records/common';

/** One open socket, as its handler sees it. Frames are JSON records. */
export type Peer = {
  world: World;
  /** Where pictures and pages of this back end are, as seen by the app. */
  origin: string;
  query: Record<string, string>;
  /** The customer whose token came with the handshake. */
  account?: Account;
  send: (frame: object) => void;
  close: () => void;
  onFrame: (listener: (frame: Params) => void) => void;
  onClose: (listener: () => void) => void;
};

/** The watches of one socket by the id that the app gave them. All end with the socket. */
export function watchesOf(peer: Peer) {
  const stops = new Map<unknown, () => void>();
  peer.onClose(() => stops.forEach(stop => stop()));
  const end = (id: unknown) => {
    stops.get(id)?.();
    stops.delete(id);
  };
  const add = (id: unknown, stop: () => void) => {
    end(id);
    stops.set(id, stop);
  };
  return {add, end};
}
