import {act, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {ApiClient} from '@/services/api/ApiClient';

import FlightsSearchResults from './FlightsSearchResults';

const flights = [{id: 5, itinerary: {segments: [{dep: {code: 'VDV'}, arr: {code: 'LHR'}}]}}];

it.each([
  [1, 'Finding Your Flight'],
  [2, 'Loading more flights...'],
])(
  'searches on for page %i as long as airlines may take, before it offers to start again',
  async (late, words) => {
    jest.useFakeTimers();
    ApiClient.defaults.adapter = async config => {
      const {pagination} = JSON.parse(String(config.data)) as {pagination: {page: number}};
      const answer = {data: {flights, total_pages: 2}, status: 200, statusText: '', headers: {}};
      return pagination.page < late ? {...answer, config} : new Promise(() => {});
    };
    renderOnScreen(<FlightsSearchResults route={{}} />, {customer: 102});
    await act(() => jest.advanceTimersByTimeAsync(45_000));
    screen.getByText(words);
    await act(() => jest.advanceTimersByTimeAsync(20_000));
    screen.getByText('Try again');
  },
);
