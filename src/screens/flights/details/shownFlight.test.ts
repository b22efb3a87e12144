import {type FlightOffer, type Leg, leg as legRecord} from '@/records/flight';
import type {Id} from '@/records/shape';

import {blocksOf, chooseFlight} from './shownFlight';

const end = (airport: string) => ({time: '10:00', airport, airport_name: '', city: airport});
const flown = (from: string, to: string) => ({
  airline: {name: '', code: ''},
  departure: end(from),
  arrival: end(to),
  flight_duration: '2h',
});
const offer = (id: Id, leg: Partial<Leg> = {}): FlightOffer => ({
  id,
  itinerary: {segments: [{...flown('VDV', 'CAI'), flight_duration: '5h', ...leg}]},
  cabins: [],
});
const sub_segments = [flown('VDV', 'AMM'), flown('AMM', 'RUH'), flown('RUH', 'CAI')];
const connections = [{city: 'Amman', duration: {text: '1h'}}];

it('shows what the checks say of this very flight', () => {
  const flight = offer('1');
  const detailed = offer(1, {sub_segments});
  const another = offer('2', {sub_segments});
  const payment = (of: FlightOffer) =>
    ({flight: of}) as Parameters<typeof chooseFlight>[0]['verifyPaymentData'];

  expect(chooseFlight({flight, verifyPaymentData: payment(detailed)})).toBe(detailed);
  expect(chooseFlight({flight, verifyFlightData: another, verifyPaymentData: null})).toBe(flight);
  expect(chooseFlight({verifyFlightData: another})).toBe(another);
});

it('tells a change by its flights, or by the stop alone', () => {
  const routeOf = (leg: Partial<Leg>) => {
    const shown = offer('1', leg);
    const {blocks, total} = blocksOf(shown.itinerary.segments[0]!, shown);
    const route = blocks.map(
      ({dep, arr, connection}) => `${dep.airport}-${arr.airport} ${connection?.city ?? ''}`,
    );
    return [...route, total].join('|');
  };
  expect(routeOf({sub_segments, connections})).toBe('VDV-AMM Amman|AMM-RUH |RUH-CAI |5h');
  expect(routeOf({sub_segments: sub_segments.slice(0, 1)})).toBe('VDV-CAI |');
  expect(routeOf({layover: {is_stop: true, airport: 'BEY', city: 'Beirut'}})).toBe(
    'VDV-BEY Beirut|BEY-CAI |5h',
  );
  const sparse = legRecord.read({
    ...{departure: end('VDV'), arrival: end('CAI')},
    sub_segments: [{arrival: end('AMM')}, {departure: end('AMM'), arrival: end('RUH')}, {}],
    connections: [null, {city: 'Riyadh'}],
  });
  expect(routeOf(sparse!)).toBe('VDV-AMM |AMM-RUH Riyadh|undefined-CAI |');
});

it('finds the number of a flight with its airline, or beside it', () => {
  const numbersOf = (sent: object) => {
    const leg = legRecord.read({departure: end('VDV'), arrival: end('CAI'), ...sent});
    return blocksOf(leg!).blocks.map(({airlineData}) => airlineData.flight_number);
  };
  expect(numbersOf({airline: {name: 'A', flightNumber: 'A1'}, flight_number: '1'})).toEqual(['A1']);
  expect(numbersOf({flight_number: 'A1'})).toEqual(['A1']);
  const parts = [{flight_number: 'A1'}, {flightNumber: 'A2'}];
  expect(numbersOf({airline: {name: 'A'}, sub_segments: parts})).toEqual(['A1', 'A2']);
});
