import {jsonText, opaque} from '@/records/shape';

import {createWebSocket} from './create';
import type {Handshake} from './types';

export type Frame = Record<string, unknown>;

export type Ping = {frame: object; everyMs: number};

type Options = Handshake & {
  /**
   * Sent at once, and again and again. Once the other side has answered with a "pong", it is held to it:
   * silence after a ping ends the connection. A device that changes its network gets no other sign.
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
  /** Something is due to come now: if nothing does, the connection has ended. */
  check: () => void;
  close: () => void;
};

const OPEN = 1;
/** Without a network, a device would wait for minutes. */
const OPENING_MS = 15_000;
const ANSWER_MS = 5000;
/** Where no ping asks for a quick answer, the other side may have to think first. */
const THINKING_MS = 10_000;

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
  let pings: ReturnType<typeof setInterval> | undefined;
  let limit: ReturnType<typeof setTimeout> | undefined;
  let answersPings = false;

  const close = () => {
    clearInterval(pings);
    clearTimeout(limit);
    socket.onclose = socket.onmessage = null;
    // Android does not hear a close before the socket is open, and would keep it until the app ends.
    socket.onopen = () => socket.close();
    socket.close();
  };
  const end = () => {
    close();
    onClose();
  };
  const hear = () => {
    clearTimeout(limit);
    limit = undefined;
  };
  const sendPing = (isAnswerDue = answersPings) => {
    // While an answer is awaited, another ping would tell nothing more.
    if (isOpen() && !limit) {
      if (ping) {
        socket.send(JSON.stringify(ping.frame));
      }
      limit = isAnswerDue ? setTimeout(end, ping ? ANSWER_MS : THINKING_MS) : undefined;
    }
  };

  limit = setTimeout(end, OPENING_MS);
  socket.onclose = end;
  socket.onopen = () => {
    hear();
    pings = ping && setInterval(() => sendPing(), ping.everyMs);
    onOpen();
    sendPing();
  };
  socket.onmessage = ({data}) => {
    hear();
    const frame = jsonText(opaque).read(typeof data === 'string' ? data : undefined);
    if (frame?.type === 'pong') {
      answersPings = true;
    } else if (frame) {
      onFrame(frame);
    }
  };
  return {
    send(frame) {
      if (!isOpen()) {
        return false;
      }
      socket.send(JSON.stringify(frame));
      if (answersPings) {
        sendPing();
      }
      return true;
    },
    check: () => sendPing(true),
    close,
  };
}
