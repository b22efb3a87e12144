import {type Connection, connect, type Frame, type Ping} from '@/device/webSocket';

import {keepOpen} from './reconnect';

type Options = {
  url: string;
  headers?: Record<string, string>;
  /** Without it, a socket that dies quietly is found out only when the network returns. */
  ping?: Ping;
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

/**
 * Keeps a socket with JSON frames open until its owner closes it or the customer signs out. A send on a
 * dropped socket gives false and opens it at once: the owner keeps the frame until `onOpen`.
 */
export function openSocket(options: Options): Connection {
  const {url, headers, ping, firstOpenMs, onMessage, onOpen, onDrop, onFail} = options;
  let current: Connection | undefined;
  let hasOpened = false;

  const {hurry, stop} = keepOpen(
    ({opened, dropped}) => {
      const lose = () => {
        if (hasOpened || !onFail) {
          dropped();
        } else {
          stop();
          onFail();
        }
      };
      const limit = hasOpened || !firstOpenMs ? undefined : setTimeout(lose, firstOpenMs);
      const connection = connect(url, {
        headers,
        ping,
        onFrame: onMessage,
        onClose: lose,
        onOpen: () => {
          hasOpened = true;
          clearTimeout(limit);
          opened();
          onOpen?.();
        },
      });
      current = connection;
      return () => {
        clearTimeout(limit);
        connection.close();
      };
    },
    {onDrop},
  );
  return {
    send(frame) {
      const isSent = current?.send(frame) ?? false;
      if (!isSent) {
        hurry();
      }
      return isSent;
    },
    check() {
      hurry();
      current?.check();
    },
    close: stop,
  };
}
