import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {requestsIn} from '@dev-backend/requestLog';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import ProfileDetails from './ProfileDetails';

const world = getWorld('default');
const updates = () =>
  requestsIn(world)
    .filter(({path}) => path.endsWith('profile/update'))
    .map(({fields}) => fields);

beforeEach(() => {
  requestsIn(world).length = 0;
});

const openProfile = () => renderOnScreen(<ProfileDetails />, {customer: 102});
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

it('offers nothing to save before the profile has come', async () => {
  faultsIn(world).push({path: 'customer/profile/get', status: 500, message: 'We are closed.'});
  openProfile();
  expect(await screen.findByText('We are closed.')).toBeTruthy();
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull();

  press('Try again');
  expect((await screen.findByLabelText('First name')).props.value).toBe('Omar');
});

it('saves what was changed, and keeps it when the save fails', async () => {
  openProfile();
  fireEvent.changeText(await screen.findByLabelText('First name'), ' Omran ');
  faultsIn(world).push({path: 'customer/profile/update', answer: 'none'});
  press('Save');
  await waitFor(() => expect(screen.getByRole('button', {name: 'Save'})).toBeEnabled());
  expect(screen.getByLabelText('First name').props.value).toBe(' Omran ');

  press('Save');
  await waitFor(() => expect(accountsIn(world)[102]?.first_name).toBe('Omran'));
  expect(updates()[0]).toMatchObject({first_name: 'Omran', date_of_birth: '1987-05-17', gender: 1});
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
  fireEvent.changeText(await screen.findByLabelText('E-mail'), 'omar@home');
  press('Save');
  fireEvent.changeText(screen.getByLabelText('E-mail'), 'omar@home.example');
  press('Save');
  await waitFor(() => expect(updates()).toHaveLength(1));
  expect(updates()[0]).toMatchObject({email_id: 'omar@home.example'});
});
