import {jsonText, opaque} from '@/records/shape';

import {createWebSocket} from './create';
import type {Handshake} from './types';

export type Frame = Record<string, unknown>;

/** The other side has to answer each with a frame of any kind. */
export type Ping = {frame: object; everyMs: number};

type Options = Handshake & {
  /**
   * Sent again and again. A device that changes its network closes nothing and hears no end: only the
   * silence after a ping tells, and ends the connection.
   */
  ping?: Ping;
  onOpen: () => void;
  /** What is not a JSON record is left out. */
  onFrame: (frame: Frame) => void;
  /** The connection ended or never came about. Not called after `close`. */
  onClose: () => void;
};

export type Connection = {
  /** False when the socket is not open. True says that the frame has left, not that it has arrived. */
  send: (frame: object) => boolean;
  /** Pings now, unless something has just been heard: for an owner who expects an answer. */
  check: () => void;
  close: () => void;
};

const OPEN = 1;
/** Without a network, a device would wait for minutes. */
const OPENING_MS = 15_000;
const ANSWER_MS = 5000;

/** One WebSocket connection whose frames are JSON records. An "http" address is read as "ws". */
export function connect(
  url: string,
  {ping, onOpen, onFrame, onClose, ...handshake}: Options,
): Connection {
  let socket: WebSocket;
  try {
    socket = createWebSocket(url.replace(/^http/, 'ws'), handshake);
  } catch {
    // A malformed address, which may come from the back end, fails like an unreachable one.
    const failure = setTimeout(onClose);
    return {send: () => false, check: () => {}, close: () => clearTimeout(failure)};
  }
  const isOpen = () => socket.readyState === OPEN;
  let heardAt = 0;
  let pings: ReturnType<typeof setInterval> | undefined;
  let limit: ReturnType<typeof setTimeout> | undefined;

  const close = () => {
    clearInterval(pings);
    clearTimeout(limit);
    socket.onopen = socket.onclose = socket.onmessage = null;
    socket.close();
  };
  const end = () => {
    close();
    onClose();
  };
  const hear = () => {
    heardAt = Date.now();
    clearTimeout(limit);
    limit = undefined;
  };
  const askForSign = () => {
    if (ping && isOpen()) {
      socket.send(JSON.stringify(ping.frame));
      limit ??= setTimeout(end, ANSWER_MS);
    }
  };
  const check = () => {
    if (!limit && Date.now() - heardAt > ANSWER_MS) {
      askForSign();
    }
  };

  limit = setTimeout(end, OPENING_MS);
  socket.onclose = end;
  socket.onopen = () => {
    hear();
    pings = ping && setInterval(askForSign, ping.everyMs);
    onOpen();
  };
  socket.onmessage = ({data}) => {
    hear();
    const frame = jsonText(opaque).read(typeof data === 'string' ? data : undefined);
    if (frame) {
      onFrame(frame);
    }
  };
  return {
    send(frame) {
      if (!isOpen()) {
        return false;
      }
      socket.send(JSON.stringify(frame));
      check();
      return true;
    },
    check,
    close,
  };
}
