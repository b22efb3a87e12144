import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Linking} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {DriverInfo} from './DriverInfo';
import {RideFlow} from './RideFlow';

const number = '+97455009101';

it.each([
  [4.9, true, `4.9 - ${number}`],
  [undefined, true, number],
  [4.9, false, '4.9'],
  [undefined, false, ''],
])('shows a rating of %s and, where calls are on (%s), the number', (rating, isEnabled, line) => {
  renderOnScreen(<DriverInfo name="Bilal" rating={rating} phone={{number, isEnabled}} />);
  expect(screen.queryByText(/\d/)?.props.children ?? '').toContain(line);
  expect(screen.queryByLabelText('Call the driver') !== null).toBe(isEnabled);
});

it('dials the number with its plus', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  renderOnScreen(<DriverInfo phone={{number, isEnabled: true}} />);
  fireEvent.press(screen.getByLabelText('Call the driver'));
  await waitFor(() => expect(open).toHaveBeenCalledWith(`tel:${number}`));
});

it('names a stop that the back end has left without a label', () => {
  const ui = {title: '', pickupLocation: '', dropoffLocation: 'To'};
  renderOnScreen(<RideFlow ui={ui} pickUp={{lat: 1, lng: 2, address: 'Street 1'}} />);
  expect(screen.getByText('Pickup Location')).toBeTruthy();
  expect(screen.getByText('To')).toBeTruthy();
  expect(screen.queryByText('Ride Details')).toBeNull();
});
