import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {leaveForAMinute} from '@test/leaveFor';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {addressBook} from '@/device/contacts';
import {GoApiClient} from '@/services/api/GoApiClient';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

import {isComplete, readPhone, ridersAmong} from './newRider';
import {RiderSwitch} from './RiderSwitch';

const CONTACTS = 'ride/api/v1/contacts';
const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const marked = () =>
  screen
    .queryAllByRole('radio', {checked: true})
    .map(({props}) => (props as {accessibilityLabel: string}).accessibilityLabel);

async function openRiders() {
  const {store} = renderOnScreen(<RiderSwitch />, {customer: 102});
  await press('Me');
  await screen.findByRole('radio', {name: 'Dana Haddad'});
  return () => selectRideBooking(store.getState()).createdUser;
}

it('marks the one who rides', async () => {
  const rider = await openRiders();
  expect(marked()).toEqual(['Me']);
  fireEvent.press(screen.getByRole('radio', {name: 'Omar Saleh'}));
  expect(rider()).toMatchObject({display_name: 'Omar Saleh', phone_e164: '+97455000121'});

  await press('Omar Saleh');
  await waitFor(() => expect(marked()).toEqual(['Omar Saleh']));
  fireEvent.press(screen.getByRole('radio', {name: 'Me'}));
  expect(rider()).toBeNull();
});

it('keeps what was typed until the new passenger is known', async () => {
  const rider = await openRiders();
  await press('Add');
  const type = async (label: string, value: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), value);
  await type('Last Name', 'Saleh');
  await type('Phone Number', '+974 5500013');
  expect(screen.getByRole('button', {name: 'Add Rider'})).toBeDisabled();
  await type('Phone Number', '+974 55000131');

  faultsIn(world).push({path: CONTACTS, status: 500});
  await press('Add Rider');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(screen.getByLabelText('Phone Number')).toHaveProp('value', '+974 55000131');
  expect(rider()).toBeNull();

  // Only the answer is lost: whoever pressed again would have them twice.
  faultsIn(world).push({path: CONTACTS, answer: 'lost'});
  await press('Add Rider');
  await waitFor(() => expect(rider()).toMatchObject({display_name: 'Saleh'}));
  expect(sentTo(CONTACTS)).toContainEqual(
    expect.objectContaining({
      display_name: 'Saleh',
      phone_e164: '+97455000131',
      whatsapp_opt_in: true,
    }),
  );
  await press('Saleh');
  await waitFor(() => expect(marked()).toEqual(['Saleh']));
  await act(async () => {});
  expect(screen.getAllByRole('radio', {name: 'Saleh'})).toHaveLength(1);
});

it.each(['Me', 'Omar Saleh'])(
  'lets no late answer replace "%s", as the button says',
  async name => {
    const rider = await openRiders();
    await press('Add');
    fireEvent.changeText(await screen.findByLabelText('Last Name'), 'Saleh');
    fireEvent.changeText(screen.getByLabelText('Phone Number'), '+974 55000132');
    const answer = holdAnswer(CONTACTS, GoApiClient);
    fireEvent.press(screen.getByRole('button', {name: 'Add Rider'}));
    await answer.isAnswered();
    await press('Close');
    if (name !== 'Me') {
      await press('Me');
      fireEvent.press(await screen.findByRole('radio', {name}));
    }
    await answer.release();
    expect(screen.getByRole('button', {name})).toBeTruthy();
    expect(rider()?.display_name ?? 'Me').toBe(name);
  },
);

it('takes who is being added after a closing by mistake', async () => {
  const rider = await openRiders();
  await press('Add');
  fireEvent.changeText(await screen.findByLabelText('Last Name'), 'Saleh');
  fireEvent.changeText(screen.getByLabelText('Phone Number'), '+974 55000133');
  const answer = holdAnswer(CONTACTS, GoApiClient);
  fireEvent.press(screen.getByRole('button', {name: 'Add Rider'}));
  await answer.isAnswered();
  await press('Close');
  await press('Me');
  await press('Add');
  await answer.release();
  await waitFor(() => expect(screen.queryByLabelText('Last Name')).toBeNull());
  expect(rider()).toMatchObject({display_name: 'Saleh'});
});

it('finds the contacts once they have been allowed in the settings', async () => {
  const request = jest.spyOn(addressBook, 'requestAccess').mockResolvedValue(false);
  jest
    .spyOn(addressBook, 'readAll')
    .mockResolvedValue([{givenName: 'Amal', numbers: ['55000132']}]);
  const hasAccess = jest.spyOn(addressBook, 'hasAccess').mockResolvedValue(false);
  await openRiders();
  await press('Add');
  await press(/contacts/i);
  await screen.findByText(/out of reach/);
  await leaveForAMinute();
  expect(request).toHaveBeenCalledTimes(1);

  [request, hasAccess].forEach(answer => answer.mockResolvedValue(true));
  await leaveForAMinute();
  expect(await screen.findByRole('button', {name: /^Amal/})).toBeTruthy();
});

test.each([
  ['+974 5500-01x', '5500', '550001'],
  ['+974 ٥٥٠٠٠١٣١', '', '55000131'],
  ['\u2066+974 55000131\u2069', '', '55000131'],
  ['+974 550001319', '55000131', '55000131'],
  ['+974 595000131', '55000131', '55000131'],
  ['+974+974 5500 0131', '', '55000131'],
  ['+97400974 5500 0131', '', '55000131'],
  // Their first digits would be somebody else's number.
  ['+974+966 55 000 7123', '', ''],
  ['+974 550007123', '55', '55'],
  ['+97', '5500', '5500'],
  ['55000131', '5500', '5500'],
])('reads the number "%s" after "%s"', (shown, before, expected) => {
  expect(readPhone(shown, before)).toBe(expected);
});

test.each([
  ['+974 5500 0131', 'QA', '55000131'],
  ['00974 5500-0121', 'QA', '55000121'],
  ['٥٥٠٠٠١١١', 'QA', '55000111'],
  ['+966 5500 0102', 'QA', undefined],
  ['*100#', 'QA', undefined],
  ['5500 0131', 'KW', undefined],
  ['+974 5500 0131', 'KW', '55000131'],
])('finds in the address book, of "%s" in %s, the digits %s', (number, country, expected) => {
  const [rider] = ridersAmong([{givenName: 'Amal', numbers: ['', number]}], country);
  expect(rider?.phone).toBe(expected);
  expect(rider ? isComplete(rider) : undefined).toBe(expected && true);
});
