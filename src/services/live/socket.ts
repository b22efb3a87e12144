import {type Connection, connect, type Frame} from '@/device/webSocket';

import {keepOpen} from './reconnect';

type Options = {
  url: string;
  headers?: Record<string, string>;
  /** Sent again and again while the socket is open. */
  ping?: {frame: object; everyMs: number};
  /** A socket that has not opened by then fails. */
  firstOpenMs?: number;
  /** Each frame that is a JSON record. Read it with a shape. */
  onMessage: (frame: Frame) => void;
  /** At every opening, also after a drop. */
  onOpen?: () => void;
  /** An open socket has dropped; it opens again by itself. */
  onDrop?: () => void;
  /** The socket never opened, and is closed for good. Without this the first opening is tried again too. */
  onFail?: () => void;
};

/** Keeps a socket with JSON frames open until its owner closes it or the customer signs out. */
export function openSocket(options: Options): Connection {
  const {url, headers, ping, firstOpenMs, onMessage, onOpen, onDrop, onFail} = options;
  let current: Connection | undefined;
  let hasOpened = false;

  const close = keepOpen(({opened, dropped}) => {
    let isOpen = false;
    let pings: ReturnType<typeof setInterval> | undefined;
    const lose = () => {
      if (!hasOpened && onFail) {
        close();
        onFail();
        return;
      }
      dropped();
      if (isOpen) {
        onDrop?.();
      }
    };
    const limit = hasOpened || !firstOpenMs ? undefined : setTimeout(lose, firstOpenMs);
    const connection = connect(url, {
      headers,
      onFrame: onMessage,
      onClose: lose,
      onOpen: () => {
        hasOpened = isOpen = true;
        clearTimeout(limit);
        opened();
        pings = ping && setInterval(() => connection.send(ping.frame), ping.everyMs);
        onOpen?.();
      },
    });
    current = connection;
    return () => {
      clearTimeout(limit);
      clearInterval(pings);
      connection.close();
    };
  });
  return {send: frame => current?.send(frame) ?? false, close};
}
