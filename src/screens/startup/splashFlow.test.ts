import {storage} from '@/device/storage';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import {createAppStore} from '@/store/store';

import {runSplash} from './splashFlow';

jest.mock('@/device/position', () => ({askPermission: async () => false}));

const shipping = {code: 4, english_name: 'Elsewhere', flagImg: '', currency_en: 'AED', GCC: true};
const onMap = {latitude: 25.2856, longitude: 51.531};
const posted = {latitude: null, longitude: null, address_id: 7};

afterEach(() => jest.restoreAllMocks());

it.each([
  ['nothing', null, undefined, 'Common'],
  ['a point', onMap, undefined, 'InitialLoading'],
  ['a postal address, where parcels are sent', posted, shipping, 'InitialLoading'],
  ['a postal address, back in the local market', posted, undefined, 'Common'],
])(
  'without a position, a phone that holds %s opens the right page',
  async (_, held, market, page) => {
    const {store} = createAppStore();
    store.dispatch(setDeliveryDeatilsAction(held));
    store.dispatch(saveCountryData(market));

    expect((await store.dispatch(runSplash())).name).toBe(page);
  },
);

it('starts a customer whose phone has no room left', async () => {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  store.dispatch(updateUserData({id: 102}));
  store.dispatch(setDeliveryDeatilsAction(onMap));
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('The storage is full'));

  expect((await store.dispatch(runSplash())).name).toBe('InitialLoading');
});
