import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {flagsIn} from '@dev-backend/town/flags';
import {getWorld} from '@dev-backend/world';
import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {onAppEvent} from '@/device/appEvents';
import type {Country} from '@/records/startup';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {saveHandleOnPress} from '@/store/common/commonSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import type {AppStore} from '@/store/store';

let store: AppStore;
beforeEach(async () => {
  store = await openEmptyApp();
});

const tabs = () => screen.getAllByRole('tab').map(tab => String(tab.props.accessibilityLabel));
const press = (name: string) => go(() => fireEvent.press(screen.getByRole('tab', {name})));
const moveTo = (country: Partial<Country>) =>
  act(() => store.dispatch(saveCountryData(country as Country)));

it('changes the tabs with the country and starts on the first one', async () => {
  expect(tabs()).toEqual(['Food', 'Grocery', 'Market', 'Account']);
  await press('Account');
  expect(openRoutes()).toBe('Bottom(Account)');

  await moveTo({code: 5, GCC: true});
  expect(tabs()).toEqual(['Home', 'Orders', 'Basket', 'Account']);
  expect(openRoutes()).toBe('Bottom(Home)');
  expect(screen.getByRole('button', {name: 'Movaro AI'})).toBeTruthy();
});

it('counts the running orders in a shipping market too, where no home does', async () => {
  jest.useRealTimers();
  act(() => void store.dispatch(updateAuthToken('t-151')));
  await moveTo({code: 5, GCC: true});
  await waitFor(() => expect(tabs()[1]).toMatch(/^Orders, \d$/));
});

it('marks members, but in no shipping market', async () => {
  await go(() => store.dispatch(updateUserData({pro_data: {pro_type: 'pro', pro_savings: '0'}})));
  expect(screen.getByText('pro')).toBeTruthy();
  await moveTo({code: 5, GCC: true});
  expect(screen.queryByText('pro')).toBeNull();
});

it('tells the home screen of a second tap, also when another page asks for it', async () => {
  let taps = 0;
  const stop = onAppEvent('onHomeTapped', () => taps++);
  await press('Market');
  expect(store.getState().platform.platform_id).toBe(2);
  await press('Food');
  expect(taps).toBe(0);
  await press('Food');
  expect(taps).toBe(1);

  const askForHome = () => store.dispatch(saveHandleOnPress(true));
  await go(askForHome, askForHome);
  expect(taps).toBe(3);
  stop();
});

it('keeps the account open when a flag that comes late changes the tabs', async () => {
  await press('Account');
  flagsIn(getWorld('default'))['vertical-based-navbar'] = {value: 'off'};
  jest.useRealTimers();
  act(() => AnalyticService.setUserId('7'));
  await waitFor(() => expect(tabs()).toEqual(['Home', 'Orders', 'Basket', 'Account']));
  expect(openRoutes()).toBe('Bottom(Account)');
});
