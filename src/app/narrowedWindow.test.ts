import {Dimensions} from 'react-native';

import {restartSaved} from '@/store/restart';

import {followNarrowedWindow} from './narrowedWindow.web';

jest.mock('@/store/restart', () => ({restartSaved: jest.fn()}));
jest.mock('@/navigation/rootReference', () => ({
  rootNavigationRef: {
    isReady: () => true,
    getRootState: () => ({routes: [{name: 'Bottom'}]}),
    addListener: () => () => {},
  },
}));

it('starts anew in a narrower window, but not when fingers enlarge the page', () => {
  jest.useFakeTimers();
  let resize = () => {};
  Object.assign(globalThis, {
    document: {querySelector: () => null},
    addEventListener: (_: string, listener: () => void) => (resize = listener),
    // As Safari tells it then.
    innerWidth: 200,
  });
  followNarrowedWindow();
  resize();
  jest.runAllTimers();
  expect(restartSaved).not.toHaveBeenCalled();

  const window = Dimensions.get('window');
  Dimensions.set({window: {...window, width: 200}});
  resize();
  jest.runAllTimers();
  expect(restartSaved).toHaveBeenCalledTimes(1);
});
