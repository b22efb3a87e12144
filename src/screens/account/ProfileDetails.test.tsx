import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {accountsIn} from '@dev-backend/town/accounts';
import {changeWorld, getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {selectUserData, updateUserData} from '@/store/auth/authSlice';

import ProfileDetails from './ProfileDetails';

const UNREADABLE = 'Something went wrong! Try again later.';
const alert = jest.spyOn(Alert, 'alert');
const world = getWorld('default');
const updates = () => sentTo('profile/update');

beforeEach(() => {
  alert.mockClear();
});

const openProfile = () => renderOnScreen(<ProfileDetails />, {customer: 102});
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

it.each([
  [{status: 500, message: 'We are closed.'}, 'We are closed.'],
  [{answer: 'garbage'}, 'We could not load this'],
] as const)('offers nothing to save before the profile has come: %p', async (fault, message) => {
  faultsIn(world).push({path: 'customer/profile/get', ...fault});
  openProfile();
  expect(await screen.findByText(message)).toBeTruthy();
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull();

  press('Try again');
  expect((await screen.findByLabelText('First name')).props.value).toBe('Omar');
});

it('saves what was changed, and keeps it when the save fails', async () => {
  openProfile();
  fireEvent.changeText(await screen.findByLabelText('First name'), ' Omran ');
  fireEvent.changeText(screen.getByLabelText('Member number'), 'M٠٠٠٠١٠٢');
  faultsIn(world).push({path: 'customer/profile/update', answer: 'garbage'});
  press('Save');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe(UNREADABLE));
  await waitFor(() => expect(screen.getByRole('button', {name: 'Save'})).toBeEnabled());
  expect(screen.getByLabelText('First name').props.value).toBe(' Omran ');

  press('Save');
  await waitFor(() => expect(accountsIn(world)[102]?.first_name).toBe('Omran'));
  expect(updates()[0]).toEqual({
    email_id: 'omar.saleh@example.com',
    first_name: 'Omran',
    last_name: 'Saleh',
    QMID: 'M0000102',
    date_of_birth: '1987-05-17',
    nationality: 1,
    gender: 1,
  });
});

it.each([
  ['the new address', 'omar.saleh@example.com', 'omran@example.com', 'omran@example.com'],
  ['no masked one', 'o***h@example.com', 'o***h@example.com', 'omar.saleh@example.com'],
])('gives bookings the new name at once, and %s', async (_, stored, typed, email) => {
  changeWorld(world, {accounts: {102: {email: stored, nationality_id: 2}}});
  const {store} = openProfile();
  store.dispatch(updateUserData({first_name: 'Omar', email: 'omar.saleh@example.com'}));
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Omran');
  fireEvent.changeText(screen.getByLabelText('Email'), typed);
  press('Save');
  await waitFor(() => expect(selectUserData(store.getState()).first_name).toBe('Omran'));
  expect(selectUserData(store.getState())).toMatchObject({
    customer_name: 'Omran Saleh',
    email,
    nationality_id: 2,
  });
});

it('sends no birth date that nobody has chosen', async () => {
  Object.assign(accountsIn(world)[102]!, {date_of_birth: null, gender: null});
  openProfile();
  fireEvent.changeText(await screen.findByLabelText('Last name'), 'Saleh-Aziz');
  press('Save');
  await waitFor(() => expect(updates()).toHaveLength(1));
  expect(updates()[0]).toMatchObject({date_of_birth: null, gender: null});
});

it('refuses an e-mail that is none', async () => {
  openProfile();
  fireEvent.changeText(await screen.findByLabelText('Email'), 'omar@home');
  press('Save');
  fireEvent.changeText(screen.getByLabelText('Email'), 'omar@home.example');
  press('Save');
  await waitFor(() => expect(updates()).toHaveLength(1));
  expect(updates()[0]).toMatchObject({email_id: 'omar@home.example'});
});

it('neither alerts nor goes back when a save ends after the customer has left the page', async () => {
  const slow = holdAnswer('customer/profile/update');
  const {asked, redraw, store} = openProfile();
  fireEvent.changeText(await screen.findByLabelText('Last name'), 'Late');
  press('Save');
  await slow.isAnswered();
  redraw(<></>);
  await slow.release();

  expect(store.getState().auth.userData.customer_name).toContain('Late');
  expect(alert).not.toHaveBeenCalled();
  expect(asked).toEqual([]);
});

it.each([
  ['opens its page', false, ['NAVIGATE']],
  ['opens nothing over the page that the customer has gone to', true, []],
])('sends one code for three taps on Verify, and %s', async (_, leaves, moves) => {
  const slow = holdAnswer('customer/profile/email/otp/send');
  const {asked, redraw} = renderOnScreen(<ProfileDetails />, {customer: 101});
  const verify = await screen.findByRole('button', {name: 'Verify'});
  [1, 2, 3].forEach(() => fireEvent.press(verify));
  await slow.isAnswered();
  if (leaves) {
    redraw(<></>);
  }
  await slow.release();

  expect(sentTo('otp/send')).toHaveLength(1);
  expect(asked.map(({type}) => type)).toEqual(moves);
});
