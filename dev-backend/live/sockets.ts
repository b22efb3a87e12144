import {EventEmitter} from 'node:events';
import {setTimeout as wait} from 'node:timers/promises';

import {NEVER, takeFault} from '@dev-backend/faults';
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

/**
 * Lets nothing pass through them any more, in either direction, but closes none: so a phone leaves its
 * connections when it changes the network.
 */
export function silenceSockets(world: World, path?: string) {
  world.signals.emit('silence', path);
}

/** How many sockets of the world are open: for tests of what has to end. */
export const countSockets = (world: World) => world.signals.listenerCount('cut');

type Handshake = {authorization?: string; protocols?: string[]};

/** What a browser can send in place of headers: "header-" and a record in base64. */
const HEADERS = 'header-';

/** Answers a handshake with the function that opens the socket, or with nothing to refuse it. */
export async function acceptSocket(address: string, {authorization, protocols = []}: Handshake) {
  const url = new URL(address.replace(/^ws/, 'http'));
  const [, name, path = ''] = /^\/w\/([^/]+)\/(.+)$/.exec(url.pathname) ?? [];
  if (!name || !Object.hasOwn(SOCKETS, path)) {
    return undefined;
  }
  const world = getWorld(name);
  const fault = takeFault(world, url.pathname);
  await wait(fault?.delay_ms ?? 0);
  if (fault?.answer === 'silence') {
    await NEVER;
  }
  if (fault?.status || fault?.answer === 'none') {
    return undefined;
  }
  const header = protocols.find(one => one.startsWith(HEADERS))?.slice(HEADERS.length);
  const query: Record<string, string> = Object.fromEntries(url.searchParams);
  if (header) {
    query.header = header;
  }
  // A browser cannot set headers, and sends the token in the query.
  const holder = /^Bearer t-(\d+)$/.exec(authorization ?? query.Authorization ?? '')?.[1];

  return (wire: Wire): Opened => {
    const events = new EventEmitter();
    let isSilent = false;
    const cut = (named = path) => named === path && wire.close();
    const silence = (named = path) => {
      isSilent ||= named === path;
    };
    const send = (frame: object) => {
      if (!isSilent) {
        wire.send(JSON.stringify(frame));
      }
    };
    world.signals.on('cut', cut).on('silence', silence);
    if (fault?.answer === 'garbage') {
      wire.send('<!doctype html>');
    }
    SOCKETS[path]?.({
      world,
      origin: url.origin,
      query,
      account: accountsIn(world)[Number(holder)],
      send,
      close: wire.close,
      onFrame: listener => events.on('frame', listener),
      onClose: listener => events.once('close', listener),
    });
    return {
      receive: text => {
        const frame = jsonText(opaque).read(text) ?? {};
        if (!isSilent) {
          events.emit('frame', frame);
        }
        if (frame.type === 'ping') {
          send({type: 'pong'});
        }
      },
      closed: () => {
        world.signals.off('cut', cut).off('silence', silence);
        events.emit('close');
      },
    };
  };
}
