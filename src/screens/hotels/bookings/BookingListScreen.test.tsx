import {fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import BookingListScreen from './BookingListScreen';

it('leads back to the page that has opened it, not on to the search', async () => {
  const {asked} = renderOnScreen(<BookingListScreen />, {customer: 102});
  fireEvent.press(await screen.findByLabelText('Go back'));
  expect(asked).toMatchObject([{type: 'GO_BACK'}]);
});
