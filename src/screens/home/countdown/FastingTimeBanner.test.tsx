import {act, screen} from '@testing-library/react-native';
import {AppState} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {getRamadanCountdownConfigAction} from '@/store/home/landingRequests';

import {FastingTimeBanner} from './FastingTimeBanner';

const record = (type: string, from: string, to: string) => ({
  type,
  image: 'dusk.png',
  server_time: `2001-03-01 ${from}`,
  expiry: `2001-03-01 ${to}`,
});
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

afterEach(() => jest.useRealTimers());

it('counts by the back end, holds at zero, folds, and unfolds for the next kind', async () => {
  await AnalyticService.initConfig();
  jest.useFakeTimers();
  const first = record('iftar', '17:59:50', '18:00:00');
  const answers = [
    first,
    first,
    record('iftar', '18:00:04', '18:00:00'),
    record('suhoor', '18:00:06', '20:00:06'),
  ];
  jest
    .spyOn(ApiClient, 'request')
    .mockImplementation(() => Promise.resolve({data: {data: answers.shift()}}));
  const {store} = renderOnScreen(<FastingTimeBanner />);
  await act(() => store.dispatch(getRamadanCountdownConfigAction()));
  expect(screen.getByText(/00 : 00 : 10/)).toBeVisible();

  jest.setSystemTime(Date.now() + 86_400_000);
  await pass(1000);
  expect(screen.getByText(/00 : 00 : 09/)).toBeVisible();

  await pass(9000);
  await pass(1900);
  expect(screen.getByText(/00 : 00 : 00/)).toBeVisible();
  await pass(100);
  expect(screen.queryByText(/00 : 00/)).toBeNull();

  await pass(2300);
  expect(answers).toHaveLength(1);
  expect(screen.queryByText(/00 : 00/)).toBeNull();
  await pass(2000);
  expect(screen.getByText(/02 : 00 : 00/)).toBeOnTheScreen();
});

it('rests while nobody sees it, and shows the right time at the return', async () => {
  await AnalyticService.initConfig();
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const moveApp = (state: 'active' | 'background') =>
    act(() => {
      AppState.currentState = state;
      listen.mock.calls.forEach(([event, listener]) => event === 'change' && listener(state));
    });
  const data = record('iftar', '17:50:00', '18:00:00');
  jest.spyOn(ApiClient, 'request').mockResolvedValue({data: {data}});
  const {store} = renderOnScreen(<FastingTimeBanner />);
  await act(() => store.dispatch(getRamadanCountdownConfigAction()));

  moveApp('background');
  await pass(60_500);
  expect(screen.getByText(/00 : 10 : 00/)).toBeVisible();
  moveApp('active');
  expect(screen.getByText(/00 : 09 : 00/)).toBeVisible();
  await pass(500);
  expect(screen.getByText(/00 : 08 : 59/)).toBeVisible();
});
