import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import {setSelectedCountryAction} from '@/store/app/appSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';

import ChooseCountry from './ChooseCountry';

let mockStarts = 0;
jest.mock('@/device/restart', () => ({restartApp: async () => void (mockStarts += 1)}));

const save = () => screen.getByRole('button', {name: 'Save'});

test('saves another country once, and never the current one', async () => {
  const {store} = renderOnScreen(<ChooseCountry />);
  await act(async () => {
    await store.dispatch(splashScreenAction({latitude: 25.3, longitude: 51.5}));
  });
  const home = await screen.findByRole('radio', {name: 'Vudiv'});
  expect(home).toBeChecked();
  expect(save()).toBeDisabled();
  const [current] = store.getState().splash.splashData.country!;
  act(() => void store.dispatch(setSelectedCountryAction({...current!, code: `${current!.code}`})));
  expect(home).toBeChecked();

  fireEvent.press(screen.getByRole('radio', {name: 'Kuwait'}));
  expect(home).not.toBeChecked();
  fireEvent.press(save());

  expect(save()).toBeBusy();
  expect(save()).toBeDisabled();
  expect(store.getState().country.country_data?.english_name).toBe('Kuwait');
  await waitFor(() => expect(mockStarts).toBe(1));
});

test('offers another try when the countries do not come', async () => {
  faultsIn(getWorld('default')).push({path: 'index2.json', status: 500});
  renderOnScreen(<ChooseCountry />);
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByRole('radio', {name: 'Kuwait'})).toBeOnTheScreen();
});
