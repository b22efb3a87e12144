import {type Attempt, endLiveChannels, joinChannel, keepOpen} from './reconnect';

beforeEach(() => jest.useFakeTimers({now: 0}));
afterEach(() => {
  endLiveChannels();
  jest.useRealTimers();
});

function channel() {
  const attempts: (Attempt & {at: number; isClosed: boolean; tell?: (event: string) => void})[] =
    [];
  const connect = (attempt: Attempt, tell?: (event: string) => void) => {
    const made = {...attempt, tell, at: Date.now(), isClosed: false};
    attempts.push(made);
    return () => void (made.isClosed = true);
  };
  return {attempts, connect};
}

it('pauses longer after each drop, and begins anew after a connection that worked', () => {
  const {attempts, connect} = channel();
  const {stop} = keepOpen(connect);
  const pauseAfterDrop = () => {
    const last = attempts.at(-1)!;
    // As an error and the close that follows it.
    last.dropped();
    last.dropped();
    jest.runAllTimers();
    return (attempts.at(-1)!.at - last.at) / 1000;
  };
  expect(Array.from({length: 7}, pauseAfterDrop)).toEqual([1, 2, 4, 8, 16, 30, 30]);
  attempts.at(-1)!.opened();
  expect(pauseAfterDrop()).toBe(1);

  attempts.at(-1)!.dropped();
  stop();
  jest.runAllTimers();
  expect(attempts.map(({isClosed}) => isClosed)).toEqual(Array(9).fill(true));
});

it('hurries also when the phone’s clock has been set back', () => {
  const {attempts, connect} = channel();
  const {hurry} = keepOpen(connect);
  attempts[0]!.dropped();
  jest.setSystemTime(-3_600_000);
  hurry();
  jest.advanceTimersByTime(1000);
  expect(attempts).toHaveLength(2);
});

it('shares one channel among the listeners of a key, until the last has left', () => {
  const {attempts, connect} = channel();
  const heard: string[] = [];
  const join = (name: string) =>
    joinChannel<string>('trip 7', connect, {onEvent: event => heard.push(`${name} ${event}`)});
  const leaveCard = join('card');
  attempts[0]!.tell!('near');
  const leaveMap = join('map');
  leaveCard();
  attempts[0]!.tell!('here');

  expect(heard).toEqual(['card near', 'map near', 'map here']);
  expect(attempts).toMatchObject([{isClosed: false}]);
  leaveMap();
  expect(attempts).toMatchObject([{isClosed: true}]);
});
