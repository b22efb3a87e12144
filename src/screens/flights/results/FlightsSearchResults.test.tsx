import {act, screen} from '@testing-library/react-native';

import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';

import FlightsSearchResults from './FlightsSearchResults';

it('searches on for as long as airlines may take, before it offers to start again', () => {
  jest.useFakeTimers();
  holdAnswer('bookings/flights/search');
  renderOnScreen(<FlightsSearchResults route={{}} />, {customer: 102});
  act(() => jest.advanceTimersByTime(45_000));
  screen.getByText('Finding Your Flight');
  act(() => jest.advanceTimersByTime(20_000));
  screen.getByText('Try again');
});
