import {jsonText, opaque} from '@/records/shape';

import {createWebSocket} from './create';
import type {Handshake} from './types';

export type Frame = Record<string, unknown>;

type Options = Handshake & {
  onOpen: () => void;
  /** What is not a JSON record is left out. */
  onFrame: (frame: Frame) => void;
  /** The connection ended or never came about. Not called after `close`. */
  onClose: () => void;
};

export type Connection = {
  /** False when the socket is not open. */
  send: (frame: object) => boolean;
  close: () => void;
};

const OPEN = 1;

/** One WebSocket connection whose frames are JSON records. An "http" address is read as "ws". */
export function connect(
  url: string,
  {onOpen, onFrame, onClose, ...handshake}: Options,
): Connection {
  let socket: WebSocket;
  try {
    socket = createWebSocket(url.replace(/^http/, 'ws'), handshake);
  } catch {
    // A malformed address, which may come from the back end, fails like an unreachable one.
    const failure = setTimeout(onClose);
    return {send: () => false, close: () => clearTimeout(failure)};
  }
  socket.onopen = onOpen;
  socket.onclose = onClose;
  socket.onmessage = ({data}) => {
    const frame = jsonText(opaque).read(typeof data === 'string' ? data : undefined);
    if (frame) {
      onFrame(frame);
    }
  };
  return {
    send(frame) {
      const isOpen = socket.readyState === OPEN;
      if (isOpen) {
        socket.send(JSON.stringify(frame));
      }
      return isOpen;
    },
    close() {
      socket.onopen = socket.onclose = socket.onmessage = null;
      socket.close();
    },
  };
}
