import * as Location from 'expo-location';
import {Alert, Linking} from 'react-native';

import {inTurn} from '../permissions/inTurn';
import {askPermission as askInBrowser} from './index.web';
import {askPermission} from './permission';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

const STATES = {
  unasked: {granted: false, status: 'undetermined', canAskAgain: true},
  approximate: {granted: true, status: 'granted', canAskAgain: true, android: {accuracy: 'coarse'}},
  refused: {granted: false, status: 'denied', canAskAgain: true},
  final: {granted: false, status: 'denied', canAskAgain: false},
};
type State = keyof typeof STATES;

/** Gives the list of what the customer gets to see. */
function phone(before: State, after: State, button = 'OK') {
  const seen: string[] = [];
  const answer = (state: State) => STATES[state] as Location.LocationPermissionResponse;
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(answer(before));
  jest.mocked(Location.requestForegroundPermissionsAsync).mockImplementation(async () => {
    seen.push('question');
    return answer(after);
  });
  jest.spyOn(Linking, 'openSettings').mockImplementation(async () => void seen.push('settings'));
  jest.spyOn(Alert, 'alert').mockImplementation((title, _, buttons) => {
    seen.push(title);
    buttons?.find(({text}) => text === button)?.onPress?.();
  });
  return seen;
}

it.each<[State, State, string, boolean, string[]]>([
  ['unasked', 'approximate', 'OK', true, ['question']],
  ['approximate', 'approximate', 'OK', true, []],
  ['refused', 'final', 'OK', false, ['Location Permission', 'question']],
  ['refused', 'approximate', 'Cancel', false, ['Location Permission']],
  ['final', 'final', 'OK', false, ['question', 'settings']],
])('from %s to %s, with %s', async (before, after, button, isGranted, expected) => {
  const seen = phone(before, after, button);

  expect(await askPermission({leadsToSettings: true})).toBe(isGranted);
  expect(seen).toEqual(expected);
});

it('opens no settings by itself, and waits for an earlier question, also one that fails', async () => {
  const seen = phone('final', 'final');
  const earlier = inTurn(async () => {
    await new Promise(resolve => setImmediate(resolve));
    seen.push('earlier');
    throw new Error('No screen to ask on');
  });

  await Promise.allSettled([earlier, askPermission()]);

  expect(seen).toEqual(['earlier', 'question']);
});

it('takes an explanation that another alert has replaced for a no', async () => {
  const seen = phone('refused', 'approximate');
  jest.spyOn(Alert, 'alert').mockImplementation((...[, , , options]) => options?.onDismiss?.());

  expect(await askPermission()).toBe(false);
  expect(seen).toEqual([]);
});

it('waits for a browser question that nobody answers only as long as it is told', async () => {
  jest.useFakeTimers();
  const browser = {
    permissions: {query: async () => ({state: 'prompt'})},
    geolocation: {getCurrentPosition: jest.fn()},
  };
  Object.assign(globalThis, {navigator: browser});

  const unanswered = askInBrowser({patienceMs: 5000});
  await jest.advanceTimersByTimeAsync(5000);
  expect(await unanswered).toBe(false);

  browser.geolocation.getCurrentPosition.mockImplementation(found => found({coords: {}}));
  expect(await askInBrowser({patienceMs: 5000})).toBe(true);
  jest.useRealTimers();
});

it('tells the way to the settings where a browser refuses by itself, and the customer has asked', async () => {
  const told = jest.spyOn(Alert, 'alert').mockReset();
  const browser = (state: string, answerMs: number) => {
    const geolocation = {
      getCurrentPosition: (_: unknown, fail: (error: unknown) => void) =>
        setTimeout(() => fail({code: 1}), answerMs),
    };
    Object.assign(globalThis, {
      navigator: {permissions: {query: async () => ({state})}, geolocation},
    });
  };
  browser('denied', 0);
  expect(await askInBrowser()).toBe(false);
  expect(told).toHaveBeenCalledTimes(0);
  expect(await askInBrowser({leadsToSettings: true})).toBe(false);
  expect(told).toHaveBeenCalledTimes(1);

  // Some say that they would ask, and don't.
  browser('prompt', 0);
  await askInBrowser({leadsToSettings: true});
  expect(told).toHaveBeenCalledTimes(2);
  // Whoever has just pressed "Block" knows.
  browser('prompt', 1100);
  await askInBrowser({leadsToSettings: true});
  expect(told).toHaveBeenCalledTimes(2);
});
