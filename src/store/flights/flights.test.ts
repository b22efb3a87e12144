import {AxiosError} from 'axios';

import type {FlightOffer} from '@/records/flight';
import type {FlightSearchBody} from '@/records/routes/flights';
import {ApiClient} from '@/services/api/ApiClient';
import {createAppStore} from '@/store/store';

import {extractBeErrorMessage, refusalIn} from './flightAnswer';
import {
  getFlightsLoadMoreAction,
  getFlightsSearchAction,
  verifyFlightAction,
} from './flightRequests';
import {
  addRecentSearch,
  initializePassengersInformation,
  resetBookingFlow,
  selectFlightsState,
  setFilter,
  setFrom,
  swapFromTo,
  updatePassengerInformation,
} from './flightsSlice';

const bodyOf = (page: number) => ({pagination: {page}}) as FlightSearchBody;
const body = bodyOf(1);
const offer = (id: string): FlightOffer => ({
  id,
  itinerary: {segments: []},
  cabins: [
    {title: 'Light', id: `${id} light`, info: []},
    {title: 'Flex', id: `${id} flex`, token: `${id} flex token`, info: []},
  ],
});
const answer = (id: string) => ({
  success: true,
  flights: [offer(id)],
  total: 2,
  page: 1,
  total_pages: 2,
  filters: [],
});

const open = () => {
  const {store} = createAppStore();
  return {dispatch: store.dispatch, state: () => selectFlightsState(store.getState())};
};

it.each<[string, Record<string, unknown>, string | undefined]>([
  ['a refusal with its words', {success: false, message_en: 'No seats'}, 'No seats'],
  ['a status inside a success', {code: 422, errors: [{message: 'Bad date'}]}, 'Bad date'],
  ['words without a result', {message: 'Nothing found', flights: []}, 'Nothing found'],
  ['words with a result', {message: 'Enjoy', data: {flight: 1}}, undefined],
  ['a paid booking with words', {message: 'Booked', payment_successful: true}, undefined],
  ['a booking that waits for its page', {message: 'Pay', html: {href: 'https://x'}}, undefined],
  ['a booking without a page', {message: 'Booked', html: {href: ''}, booking_id: '7'}, undefined],
  ['a list of errors without any', {success: true, errors: [], error: {}}, undefined],
])('tells refusals from answers: %s', (_case, given, message) => {
  expect(refusalIn(given)?.message).toBe(message);
});

it('finds the words of a failure, however deep', () => {
  expect(extractBeErrorMessage({response: {data: {error: {message: 'Gone'}}}})).toBe('Gone');
  expect(extractBeErrorMessage({data: {payload: {errors: ['Full']}}})).toBe('Full');
  expect(extractBeErrorMessage({message: 'Plain', message_en: 'English'})).toBe('English');
});

it.each([
  ['a refusal', 422, {}],
  // By that code pages lead to the sign-in.
  ['a session that has ended', 401, {code: '401'}],
])(
  'ends %s with the words of the back end, not with those of the client',
  async (_, status, code) => {
    const {adapter} = ApiClient.defaults;
    ApiClient.defaults.adapter = config => {
      const data = {errors: [{message: 'No seats'}]};
      const response = {status, statusText: '', headers: {}, config, data};
      return Promise.reject(new AxiosError('', undefined, config, null, response));
    };
    const search = open().dispatch(getFlightsSearchAction(body)).unwrap();
    await expect(search).rejects.toEqual({message: 'No seats', status, ...code});
    ApiClient.defaults.adapter = adapter;
  },
);

it('keeps offers of the latest search alone', () => {
  const {dispatch, state} = open();
  dispatch(getFlightsSearchAction.pending('1', body));
  dispatch(getFlightsSearchAction.fulfilled(answer('old'), '1', body));
  dispatch(getFlightsLoadMoreAction.pending('2', body));
  dispatch(getFlightsSearchAction.pending('3', body));
  expect(state()).toMatchObject({flightResults: [], isLoadingMore: false});
  dispatch(getFlightsLoadMoreAction.fulfilled(answer('late'), '2', body));
  dispatch(getFlightsSearchAction.fulfilled(answer('new'), '3', body));
  dispatch(getFlightsLoadMoreAction.pending('4', bodyOf(2)));
  // Without a page of its own, it is still the one that was asked for: else it would be asked for again.
  dispatch(getFlightsLoadMoreAction.fulfilled(answer('next'), '4', bodyOf(2)));
  expect(state().flightResults.map(({id}) => id)).toEqual(['new', 'next']);
  expect(state().currentPage).toBe(2);
});

it('remembers the fare that was tapped, not the first one', () => {
  const {dispatch, state} = open();
  const asked = {token: 'a flex token', correlation_id: 'a'};
  const reply = {success: true, token: 'checked', data: {flight: offer('a')}, passenger_form: []};
  dispatch(verifyFlightAction.pending('1', asked));
  dispatch(verifyFlightAction.fulfilled(reply, '1', asked));
  expect(state()).toMatchObject({selectedCabin: {title: 'Flex'}, selectedCabinToken: 'checked'});
});

it('books the fare that was chosen last, however late an earlier one is confirmed', () => {
  const {dispatch, state} = open();
  const confirm = (id: string) => {
    const data = {flight: offer(id)};
    const reply = {success: true, token: id, data, passenger_form: []};
    dispatch(verifyFlightAction.fulfilled(reply, id, {token: id, correlation_id: id}));
  };
  dispatch(verifyFlightAction.pending('slow', {token: 'slow', correlation_id: 'slow'}));
  dispatch(verifyFlightAction.pending('last', {token: 'last', correlation_id: 'last'}));
  confirm('last');
  confirm('slow');
  expect(state()).toMatchObject({selectedFlight: {id: 'last'}, selectedCabinToken: 'last'});
});

it('lists travellers by age, keeps their names, and forgets them with the booking', () => {
  const {dispatch, state} = open();
  dispatch(initializePassengersInformation({adults: 2, infants: 1}));
  const data = {data: {}};
  const saved = {data, isCompleted: true, subtitle: 'Ms Lina Saleh'};
  dispatch(updatePassengerInformation({id: 'adult_2', ...saved}));
  expect(state().passengersInformation).toMatchObject([
    {id: 'adult_1', subtitle: '12 years and older'},
    {id: 'adult_2', subtitle: 'Ms Lina Saleh', isCompleted: true},
    {id: 'infant_1', label: 'Infant 1'},
  ]);
  dispatch(addRecentSearch({title: 'Vudiv', sub_title: '', options: []}));
  dispatch(resetBookingFlow());
  expect(state().passengersInformation).toEqual([]);
  expect(state().recentSearches).toHaveLength(1);
});

it('swaps places, and replaces or drops a filter', () => {
  const {dispatch, state} = open();
  dispatch(setFrom({code: 'VDV', city: 'Vudiv', icon: '🇶🇦', airportName: 'Vudiv Airport'}));
  dispatch(swapFromTo());
  expect(state().from).toBeNull();
  expect(state().to).toEqual({
    ...{code: 'VDV', name: '', country: ''},
    ...{city: 'Vudiv', cityName: 'Vudiv', flag: '🇶🇦', icon: '🇶🇦'},
  });
  dispatch(setFilter({type: 'stops', values: ['0']}));
  dispatch(setFilter({type: 'airlines', values: ['QX']}));
  dispatch(setFilter({type: 'stops', values: ['1', '2']}));
  dispatch(setFilter({type: 'airlines', values: []}));
  expect(state().activeFilters).toEqual([{stops: ['1', '2']}]);
});
