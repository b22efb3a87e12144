import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';

import {startWith} from '@test/carts';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {deviceInfo} from '@/device/deviceInfo';
import {storage} from '@/device/storage';
import {StartUpPopUps} from '@/screens/home/popUps/StartUpPopUps';

import {OnBoarding} from './OnBoarding';

const favoriteBrands = [7, 3, 9].map(id => ({id, vendorName: `Brand ${id}`}));

beforeEach(() => storage.removeItem('isFirstTime'));
afterEach(() => jest.useRealTimers());

async function reachTabs(onBoarding?: object, customer?: number) {
  const app = renderOnScreen(<></>, {customer});
  act(() => void startWith(app.store, {onBoarding}));
  await act(async () => app.redraw(<OnBoarding />));
  return app;
}

it.each([
  ['keeps', 'a guest', undefined, []],
  ['sends', 'a customer', 102, [{favoriteBrands: [9, 7]}]],
])('leads through its pages, and %s the brands of %s', async (_, __, customer, sent) => {
  const {store} = await reachTabs({favoriteBrands}, customer);
  for (const name of [/Explore/, /Next/, /Next/]) {
    await press(name);
  }
  for (const id of [9, 3, 7, 3]) {
    fireEvent.press(await screen.findByRole('checkbox', {name: `Brand ${id}`}));
  }
  await press(/Next/);
  expect(store.getState().splash.favoriteBrands).toEqual([9, 7]);
  await press(/Next/);
  expect(screen.queryByRole('button')).toBeNull();
  await act(() => new Promise(setImmediate));
  expect(sentTo('customer/onboarding')).toMatchObject(sent);
});

it('waits until a tab is in front again', async () => {
  const {store} = await startWithPages({Tabs: OnBoarding as ComponentType, SignIn: () => null});
  act(() => void startWith(store, {onBoarding: {delay: 0.01, favoriteBrands}}));
  await push('Tabs', {});
  await push('SignIn', {});
  await waitFor(() => expect(store.getState().modal.isWelcomeDue).toBe(true));
  await act(() => new Promise(setImmediate));
  expect(screen.queryByRole('button', {name: /Explore/})).toBeNull();
  expect(await storage.getItem('isFirstTime')).toBeNull();

  await goBack();
  expect(await screen.findByRole('button', {name: /Explore/})).toBeOnTheScreen();
});

it('waits until the update sheet has been closed', async () => {
  jest.replaceProperty(deviceInfo, 'appVersion', '1.0.0');
  const {store, redraw} = renderOnScreen(<></>);
  act(() => void startWith(store, {app_verion: '2.0.0', onBoarding: {favoriteBrands}}));
  await act(async () =>
    redraw(
      <>
        <StartUpPopUps />
        <OnBoarding />
      </>,
    ),
  );
  await screen.findByRole('button', {name: 'Update now'});
  expect(screen.queryByRole('button', {name: /Explore/})).toBeNull();
  expect(await storage.getItem('isFirstTime')).toBeNull();

  await press(/^Close$/);
  expect(await screen.findByRole('button', {name: /Explore/})).toBeOnTheScreen();
});

it('counts as shown only when its delay has passed, and then never returns', async () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const {redraw} = await reachTabs({delay: 3, favoriteBrands});
  await wait(2900);
  redraw(<></>);
  await wait(5000);
  expect(await storage.getItem('isFirstTime')).toBeNull();

  redraw(<OnBoarding />);
  await wait(3100);
  await screen.findByRole('button', {name: /Explore/});

  redraw(<></>);
  redraw(<OnBoarding />);
  await wait(5000);
  expect(screen.queryByRole('button')).toBeNull();
});
