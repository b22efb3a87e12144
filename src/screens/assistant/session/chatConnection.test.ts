import {openSocket} from '@/services/live/socket';

import {type ChatState, NO_CHAT, openChat} from './chatConnection';

jest.mock('@/services/live/socket');

type Entry = Record<string, unknown>;

const says = (role: string) => (content: string, fields?: Entry) => ({
  id: content,
  type: 'message',
  role,
  content,
  ...fields,
});
const user = says('user');
const assistant = says('assistant');

/** A chat over a line that the test holds, with a server that says only what it must. */
function openLine() {
  const asked: unknown[] = [];
  const onServerError = jest.fn();
  let state: ChatState = NO_CHAT;
  let isOpen = false;
  jest.mocked(openSocket).mockReturnValue({
    send(frame: {text?: string; type?: string}) {
      if (isOpen && frame.type !== 'cart.sync') {
        asked.push(frame.text ?? frame.type);
      }
      return isOpen;
    },
    check() {},
    close() {},
  });
  const chat = openChat({
    url: 'ws://assistant',
    readCart: () => [],
    onChange: next => (state = next),
    callbacks: {onServerError},
  });
  const {onOpen, onDrop, onMessage} = jest.mocked(openSocket).mock.lastCall![0];
  return {
    asked,
    onServerError,
    ...chat,
    shown: () => {
      jest.advanceTimersByTime(1);
      return state;
    },
    open() {
      isOpen = true;
      onOpen?.();
    },
    drop() {
      isOpen = false;
      onDrop?.();
    },
    tell: (inputs: Entry[], reason?: string) =>
      onMessage({type: 'history.updated', inputs, ...(reason && {reason})}),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('goes on after a question of which nobody knows whether it has arrived', () => {
  const line = openLine();
  line.open();
  line.tell([user('one'), assistant('1')]);
  line.sendTextMessage('two');
  line.drop();
  line.open();
  jest.advanceTimersByTime(20_000);
  expect(line.asked).toEqual(['two']);

  line.sendTextMessage('three');
  line.tell([user('one'), assistant('1'), user('three'), assistant('3')], 'response.done');
  expect(line.shown()).toMatchObject({history: {length: 4}, isLoading: false, isAnswered: true});
});

it('sends what has never left, also when a long past comes first', () => {
  const line = openLine();
  line.open();
  line.sendTextMessage('new');
  line.drop();
  line.sendTextMessage('newer');
  line.open();
  line.tell([user('one'), assistant('1'), user('two'), assistant('2'), user('new')]);
  expect(line.asked).toEqual(['new', 'newer']);
});

it.each([
  ['nothing', []],
  ['a working note', [{id: 'note', type: 'loading', content: 'I am looking'}]],
])('waits once more for an answer of which %s has come, before it asks again', (_, come) => {
  const line = openLine();
  line.open();
  line.sendTextMessage('add one');
  line.tell([user('add one')]);
  expect(line.sendUnheard()).toBe(true);
  expect(line.onServerError).not.toHaveBeenCalled();
  line.tell([user('add one'), ...come], 'response.done');
  expect(line.onServerError).toHaveBeenCalledTimes(1);
  expect(line.sendUnheard()).toBe(false);
  expect(line.asked).toEqual(['add one']);
});

it('tells what changes, in former answers at the latest when the newest is whole', () => {
  const line = openLine();
  line.open();
  const history = (step: number, answer: string, status: string) => [
    user('one'),
    {id: 'card', type: 'component', data: {step}},
    user('two'),
    {...assistant(answer, {status}), id: 'answer'},
  ];
  line.tell(history(1, 'It', 'in_progress'));
  const first = line.shown().history;
  line.tell(history(1, 'It', 'in_progress'));
  expect(line.shown().history).toBe(first);
  line.tell(history(2, 'It is', 'in_progress'));
  line.tell(history(2, 'It is', 'completed'));
  expect(line.shown().history[1]).toMatchObject({data: {step: 2}});
  line.tell(history(3, 'It is', 'completed'));
  expect(line.shown().history[1]).toMatchObject({data: {step: 3}});
  expect(line.shown().history[0]).toBe(first[0]);
});
