import {EventEmitter} from 'node:events';
import {setTimeout as wait} from 'node:timers/promises';

import {takeFault} from '@dev-backend/faults';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld, type World} from '@dev-backend/world';

import {jsonText, opaque} from '@/records/shape';

import {SOCKETS} from './channels';

/** What carries a socket: a real one in `server.ts`, a pair of functions in a test's process. */
export type Wire = {send: (text: string) => void; close: () => void};

/** What the carrier calls when the app has sent something, and when either side has closed. */
type Opened = {receive: (text: string) => void; closed: () => void};

/** Breaks the world's open sockets at this path, or all. The app may connect again at once. */
export function cutSockets(world: World, path?: string) {
  world.signals.emit('cut', path);
}

/** How many sockets of the world are open: for tests of what has to end. */
export const countSockets = (world: World) => world.signals.listenerCount('cut');

/** Answers a handshake with the function that opens the socket, or with nothing to refuse it. */
export async function acceptSocket(address: string, authorization?: string) {
  const url = new URL(address.replace(/^ws/, 'http'));
  const [, name, path = ''] = /^\/w\/([^/]+)\/(.+)$/.exec(url.pathname) ?? [];
  if (!name || !Object.hasOwn(SOCKETS, path)) {
    return undefined;
  }
  const world = getWorld(name);
  const fault = takeFault(world, url.pathname);
  await wait(fault?.delay_ms ?? 0);
  if (fault?.status || fault?.answer === 'none') {
    return undefined;
  }
  const query = Object.fromEntries(url.searchParams);
  // A browser cannot set headers, and sends the token in the query.
  const holder = /^Bearer t-(\d+)$/.exec(authorization ?? query.Authorization ?? '')?.[1];

  return (wire: Wire): Opened => {
    const events = new EventEmitter();
    const cut = (named = path) => named === path && wire.close();
    world.signals.on('cut', cut);
    if (fault?.answer === 'garbage') {
      wire.send('<!doctype html>');
    }
    SOCKETS[path]?.({
      world,
      origin: url.origin,
      query,
      account: accountsIn(world)[Number(holder)],
      send: frame => wire.send(JSON.stringify(frame)),
      close: wire.close,
      onFrame: listener => events.on('frame', listener),
      onClose: listener => events.once('close', listener),
    });
    return {
      receive: text => events.emit('frame', jsonText(opaque).read(text) ?? {}),
      closed: () => {
        world.signals.off('cut', cut);
        events.emit('close');
      },
    };
  };
}
