import {waitFor} from '@testing-library/react-native';

import {storage} from '@/device/storage';

import {setSelectedCountryAction, setToast, updateFCMToken} from './app/appSlice';
import {updateAuthToken} from './auth/authSlice';
import {createAppStore} from './store';

const country = {code: 4, english_name: 'Kuwait', currency_en: 'KWD', GCC: true, flagImg: ''};

async function restart() {
  const {store, persistedStore} = createAppStore();
  await waitFor(() => expect(persistedStore.getState().bootstrapped).toBe(true));
  return {store, persistedStore};
}

it('brings back the customer after a restart, and shows the token to nobody else', async () => {
  const before = await restart();
  before.store.dispatch(updateAuthToken('t-102'));
  before.store.dispatch(setSelectedCountryAction(country));
  before.store.dispatch(updateFCMToken('phone-token'));
  before.store.dispatch(setToast({text1: 'Saved'}));
  await before.persistedStore.flush();

  const {store} = await restart();

  expect(store.getState().auth).toMatchObject({token: 't-102', isLogin: true});
  expect(store.getState().app).toMatchObject({country, fcmToken: 'phone-token', toast: null});
  expect(await storage.getItem('persist:auth')).not.toContain('t-102');
});

it('starts clean from a damaged record', async () => {
  await storage.setItem('persist:auth', 'damaged');
  await storage.setItem('persist:app', '{damaged');

  const {store} = await restart();

  expect(store.getState().auth.isLogin).toBe(false);
  expect(store.getState().app.country).toBeNull();
});
