import {connect, type Connection, type Ping} from '.';

/** A host that is there, and answers only what it is told to. */
class QuietHost {
  static last: QuietHost;
  readyState = 1;
  onopen = () => {};
  onmessage: (event: {data: string}) => void = () => {};
  constructor() {
    QuietHost.last = this;
  }
  send() {}
  close() {}
}

const answer = () => QuietHost.last.onmessage({data: '{"type": "pong"}'});

const PING = {frame: {type: 'ping'}, everyMs: 25_000};

it.each<
  [
    string,
    (connection: Connection) => void,
    seconds: number,
    isOver: boolean,
    ping: Ping | undefined,
  ]
>([
  ['has answered a ping, and the next one not', answer, 31, true, PING],
  ['never answers pings', () => {}, 300, false, PING],
  ['leaves out what is due', connection => connection.check(), 6, true, PING],
  ['gets no pings, and may think first', connection => connection.check(), 6, false, undefined],
  ['gets no pings, and says nothing', connection => connection.check(), 11, true, undefined],
])('for a host that %s', (_, act, seconds, isOver, ping) => {
  jest.useFakeTimers();
  const {WebSocket} = globalThis;
  Object.assign(globalThis, {WebSocket: QuietHost});
  const onClose = jest.fn();
  const connection = connect('ws://quiet', {ping, onOpen: () => {}, onFrame: () => {}, onClose});
  QuietHost.last.onopen();
  act(connection);

  jest.advanceTimersByTime(seconds * 1000);
  expect(onClose).toHaveBeenCalledTimes(isOver ? 1 : 0);
  connection.close();
  Object.assign(globalThis, {WebSocket});
  jest.useRealTimers();
});
