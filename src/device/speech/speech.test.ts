import {joinSentences} from './joinSentences';
import type {Speech} from './types';

type Listener = (event: object) => void;
const mockListeners = new Map<string, Set<Listener>>();
const mockCalls: string[] = [];
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: {
    start: ({lang}: {lang: string}) => mockCalls.push(lang),
    abort: () => mockCalls.push('abort'),
    addListener(name: string, listener: Listener) {
      const all = mockListeners.get(name) ?? new Set();
      mockListeners.set(name, all.add(listener));
      return {remove: () => all.delete(listener)};
    },
  },
}));
const {recognise} = jest.requireActual<Speech>('@/device/speech');
const tell = (name: string, event: object = {}) =>
  mockListeners.get(name)?.forEach(listener => listener(event));
const settle = () => new Promise(setImmediate);

it('lets one listening end before the next begins, and keeps their events apart', async () => {
  const first = {onText: jest.fn(), onEnd: jest.fn()};
  const second = {onText: jest.fn(), onEnd: jest.fn()};
  const stop = recognise('en-US', first);
  await settle();
  tell('result', {isFinal: true, results: [{transcript: 'two pizzas'}]});
  tell('result', {isFinal: false, results: [{transcript: 'please'}]});
  expect(first.onText).toHaveBeenLastCalledWith('two pizzas please');

  stop();
  recognise('ar', second);
  await settle();
  tell('result', {isFinal: false, results: [{transcript: 'please hurry'}]});
  expect(mockCalls).toEqual(['en-US', 'abort']);
  tell('error', {error: 'aborted'});
  tell('end');
  await settle();
  expect(mockCalls).toEqual(['en-US', 'abort', 'ar']);

  tell('error', {error: 'not-allowed'});
  tell('end');
  await settle();
  expect(second.onEnd).toHaveBeenCalledWith('refused');
  expect(first.onText).toHaveBeenCalledTimes(2);
  expect(first.onEnd).not.toHaveBeenCalled();
});

it.each([
  [['two pizzas', 'and a salad'], 'two pizzas and a salad'],
  [['two', 'two pizzas', 'two pizzas and a salad'], 'two pizzas and a salad'],
  [['', ' please '], 'please'],
])('joins %j', (sentences, expected) => expect(joinSentences(sentences)).toBe(expected));
