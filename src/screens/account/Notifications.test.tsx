import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {preferencesIn} from '@dev-backend/town/preferences';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import Notifications from './Notifications';

const world = getWorld('default');
const spoil = () =>
  faultsIn(world).push({path: 'customer/notifications/preferences', answer: 'garbage'});

it('takes an unreadable answer neither for a list nor for a saved choice', async () => {
  spoil();
  renderOnScreen(<Notifications />, {customer: 102});
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}));
  const sms = await screen.findByRole('switch', {name: 'SMS'});

  spoil();
  fireEvent.press(sms);
  expect(sms).toBeChecked();
  await waitFor(() => expect(sms).not.toBeChecked());
  expect(screen.getByText("Couldn't save. Please try again")).toBeTruthy();

  fireEvent.press(sms);
  await waitFor(() => expect(preferencesIn(world)[102]).toEqual({3: 1}));
  expect(sms).toBeChecked();
});
