import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld} from '@dev-backend/world';
import {startWith} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo, sentTo} from '@test/requests';
import {answerOnly} from '@test/sparseAnswers';

import {REGISTRATION_PASSWORD} from '@/constants/buildSettings';
import {deviceInfo} from '@/device/deviceInfo';
import {storage} from '@/device/storage';
import {rootNavigationRef} from '@/navigation/rootReference';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import {setFavoriteBrands} from '@/store/splash/splashSlice';

import AuthNavigator from './AuthNavigator';

jest.mock('@/device/position', () => ({askPermission: async () => false}));

const UNREADABLE = 'Something went wrong! Try again later.';
const world = getWorld('default');
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

beforeEach(async () => {
  await storage.removeItem('DeliveryDetails');
});

async function askForCode(number: string) {
  const {store} = renderOnScreen(<AuthNavigator />);
  fireEvent.changeText(await screen.findByLabelText('Mobile number'), number);
  press('Continue');
  return store;
}
const enterCode = async (code: string) =>
  fireEvent.changeText(await screen.findByLabelText('Enter the code'), code);

it('signs a customer in with a pasted Arabic code, in one request', async () => {
  const store = await askForCode('+974 ٥٥٠٠ ٠١٠٢');
  await enterCode('١٢٣ ٤٥٦');

  await waitFor(() => expect(store.getState().auth.userData.id).toBe(102));
  expect(sentTo('login/v4/otp/verification')).toEqual([
    {
      country_mobile_code: '+974',
      phone_number: '55000102',
      country_id: 1,
      country_code: 1,
      currency_code: 'QAR',
      language_id: 0,
      hash_key: expect.any(String),
      device_os: deviceInfo.systemName,
      ishuawei: false,
      AppVersion: deviceInfo.appVersion,
      otp: '123456',
      AddressVersion: 0,
    },
  ]);
});

it('asks nobody about half a number, and says so until it changes', async () => {
  await askForCode('5500');
  expect(screen.getByText('Please enter a valid phone number')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Mobile number'), '55001');
  expect(screen.queryByText('Please enter a valid phone number')).toBeNull();
  expect(requestsTo('otp/send')).toHaveLength(0);
});

it('cuts no digit off a number that was typed with the 0 of its country', async () => {
  const {store} = renderOnScreen(<AuthNavigator />);
  const field = await screen.findByLabelText('Mobile number');
  await waitFor(() => expect(store.getState().app.countryMobileCodeList).not.toHaveLength(0));
  fireEvent.changeText(field, '+966 5');
  fireEvent.changeText(field, '0551234567');
  expect(screen.getByLabelText('Mobile number').props.value).toBe('551234567');
});

it('signs in with a number from abroad although the list of countries hangs', async () => {
  holdAnswer('customer/country/code');
  renderOnScreen(<AuthNavigator />);
  const field = await screen.findByLabelText('Mobile number');
  fireEvent.changeText(field, '+966 5');
  fireEvent.changeText(field, '512345678');
  press('Continue');
  await waitFor(() =>
    expect(sentTo('login/v4/otp/send')).toMatchObject([{phone_number: '512345678', country_id: 2}]),
  );
});

it('says why a code is refused and takes the next one', async () => {
  const store = await askForCode('55000102');
  await enterCode('111111');
  expect(await screen.findByText('This code is not right.')).toBeTruthy();
  await enterCode('123456');
  await waitFor(() => expect(store.getState().auth.isLogin).toBe(true));
});

it('keeps a customer signed in when the refusal of an attempt that they left comes late', async () => {
  const slow = holdAnswer('customer/login/v4/otp/verification');
  const store = await askForCode('55000102');
  await enterCode('111111');
  await slow.isAnswered();
  act(() => rootNavigationRef.goBack());
  await waitFor(() => expect(screen.queryByLabelText('Enter the code')).toBeNull());
  press('Continue');
  await enterCode('123456');
  await waitFor(() => expect(store.getState().auth.isLogin).toBe(true));

  await slow.release();
  expect(store.getState().auth).toMatchObject({isLogin: true, token: 't-102'});
});

it.each([
  ['55000102', 'customer/login/v4/otp/verification'],
  ['66007799', 'customer/otp/registration/v2/verification'],
])('stays on the code page of %s when the answer is unreadable', async (number, path) => {
  faultsIn(world).push({path, answer: 'garbage'});
  await askForCode(number);
  await enterCode('123456');
  expect(await screen.findByText(UNREADABLE)).toBeTruthy();
});

it('keeps the form when the answer to a registration is unreadable, also without a payload', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  renderOnScreen(<AuthNavigator />);
  await screen.findByLabelText('Mobile number');
  act(() => rootNavigationRef.navigate('AuthProfile', {MobileNumber: '66001122'}));
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Lina');
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Darwish');
  fireEvent.changeText(screen.getByLabelText('Email'), 'lina@example.com');
  faultsIn(world).push({path: 'customer/v4/registration', answer: 'garbage'});
  press('Create account');

  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe(UNREADABLE));
  expect(screen.getByLabelText('First name').props.value).toBe('Lina');
  expect(sentTo('v4/registration')[0]).toEqual({
    country_mobile_code: '+974',
    country_id: 1,
    firstname: 'Lina',
    lastname: 'Darwish',
    mobile_number: '66001122',
    email: 'lina@example.com',
    password: REGISTRATION_PASSWORD,
    passwordc: REGISTRATION_PASSWORD,
    AppVersion: deviceInfo.appVersion,
    date_of_birth: null,
    nationality: null,
    gender: null,
    referral_code: '',
  });
});

it('tells of no failure when a right code is answered without words', async () => {
  const store = await askForCode('66007744');
  await screen.findByLabelText('Enter the code');
  const sayMore = answerOnly({});
  await enterCode('123456');
  expect(await screen.findByLabelText('First name')).toBeTruthy();
  sayMore();
  expect(store.getState().app.toast).toBeNull();
});

it('signs nobody in whose registration is answered without a token', async () => {
  const {store} = renderOnScreen(<AuthNavigator />);
  await screen.findByLabelText('Mobile number');
  act(() => rootNavigationRef.navigate('AuthProfile', {MobileNumber: '66001133'}));
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Lina');
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Darwish');
  const sayMore = answerOnly({'customer/v4/registration': {userData: {id: 900}}});
  press('Create account');

  await waitFor(() => expect(store.getState().auth.userData.id).toBe(900));
  sayMore();
  expect(store.getState().auth).toMatchObject({isLogin: false, token: null});
});

it('keeps the number when there is no connection', async () => {
  faultsIn(world).push({path: 'customer/login/v4/otp/send', answer: 'none'});
  await askForCode('55000102');
  await waitFor(() => expect(screen.getByRole('button', {name: 'Continue'})).not.toBeBusy());
  press('Continue');
  expect(await screen.findByLabelText('Enter the code')).toBeTruthy();
});

it('registers an unknown number, and without its referral code when nobody has it', async () => {
  const store = await askForCode('66007788');
  act(() => void startWith(store, {onBoarding: {}}));
  store.dispatch(setFavoriteBrands([9, 7]));
  await enterCode('123456');
  const fill = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);

  await screen.findByLabelText('First name');
  press('Create account');
  expect(requestsTo('v4/registration')).toHaveLength(0);

  fill('First name', ' Lina ');
  fill('Last name', 'Darwish');
  // "Done" on the keyboard, which hides the field for the code.
  fireEvent(screen.getByLabelText('Email'), 'submitEditing');
  const tapLinkOf = (referral_code: string) =>
    act(() => void store.dispatch(updateNotificationFlow({Details: {referral_code}})));
  tapLinkOf('R102');
  expect(screen.getByLabelText('Code of a friend')).toHaveDisplayValue('R102');
  fill('Code of a friend', '\u202ANOBODY\u202C');
  tapLinkOf('R101');
  press('Create account');
  fireEvent.press(await screen.findByRole('button', {name: 'Go on without a code'}));

  await waitFor(() => expect(store.getState().auth.isLogin).toBe(true));
  expect(store.getState().auth.userData.customer_name).toBe('Lina Darwish');
  const [first, last] = sentTo('v4/registration');
  expect(first).toMatchObject({referral_code: 'NOBODY', firstname: 'Lina', date_of_birth: null});
  expect(first).not.toHaveProperty('location_id');
  expect(last).toMatchObject({referral_code: null});
  await waitFor(() =>
    expect(sentTo('customer/onboarding')).toMatchObject([{favoriteBrands: [9, 7]}]),
  );
});

it('registers when the account has gone before the second code was sent', async () => {
  const account = {...accountsIn(world)[102]!, id: 900, mobile_number: '55000900'};
  accountsIn(world)[900] = account;
  const store = await askForCode(account.mobile_number);
  const startUp = {resend_otp_timer: 1, language_keys: {en: {}, ar: {}}};
  act(() => void store.dispatch({type: 'splashscreen/fulfilled', payload: startUp}));
  await screen.findByLabelText('Enter the code');
  delete accountsIn(world)[900];

  fireEvent.press(await screen.findByRole('button', {name: 'Resend OTP'}));
  await waitFor(() => expect(requestsTo('registration/v2/send')).toHaveLength(1));
  await enterCode('123456');
  expect(await screen.findByLabelText('First name')).toBeTruthy();
});
