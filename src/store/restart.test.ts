import {waitFor} from '@testing-library/react-native';

import {storage} from '@/device/storage';

import {saveCountryData} from './country/countrySlice';
import {restartSaved} from './restart';
import store, {persistedStore} from './store';

const mockRestart = jest.fn();
jest.mock('@/device/restart', () => ({restartApp: async () => void mockRestart()}));

it('has written the last choice when the app starts anew, also on a slow phone', async () => {
  await waitFor(() => expect(persistedStore.getState().bootstrapped).toBe(true));
  const disk = new Map<string, string>();
  jest.spyOn(storage, 'setItem').mockImplementation(async (key, value) => {
    await new Promise(resolve => setTimeout(resolve, 50));
    disk.set(key, value);
  });
  mockRestart.mockImplementation(() => disk.get('persist:country'));

  store.dispatch(saveCountryData({code: 4, english_name: 'Elsewhere', GCC: true}));
  await restartSaved();

  expect(mockRestart).toHaveReturnedWith(expect.stringContaining('Elsewhere'));
});
