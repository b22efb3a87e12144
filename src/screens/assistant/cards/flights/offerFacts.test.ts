import {assistantFlight} from '@/records/assistantTravel';

import {offerFacts} from './offerFacts';

const end = (airport: string, time: string) => ({airport, time});
const leg = {
  departure: end('VDV', '08:00'),
  arrival: end('CAI', '10:00'),
  flight_duration: '3h',
  stops_count: [{}, {}],
  stops: 0,
};
const back = {departure: end('CAI', '12:00'), arrival: end('VDV', '16:00')};
const read = (offer: object) => offerFacts(assistantFlight.read(offer)!);

it('takes what a card shows from wherever the assistant has put it', () => {
  expect(
    read({itinerary: {segments: [leg, back]}, summary: {price: {amount: 300, currency: 'SAR'}}}),
  ).toMatchObject({
    amount: 300,
    currency: 'SAR',
    out: {depCode: 'VDV', arrTime: '10:00', duration: '3h', stops: 2},
    back: {depCode: 'CAI', arrTime: '16:00', stops: 0},
  });
  expect(
    read({
      itinerary: {segments: [leg]},
      summary: {price: {amount: 300}},
      price: {amount: 0},
      origin: 'DXB',
      stops: 0,
      return_leg: {duration: '4h'},
    }),
  ).toMatchObject({
    amount: 0,
    out: {depCode: 'DXB', arrCode: 'CAI', stops: 0},
    back: {depCode: 'CAI', arrCode: 'DXB', duration: '4h'},
  });
  expect(read({summary: {origin: 'VDV', destination: 'CAI'}})).toMatchObject({
    out: {depCode: 'VDV', arrCode: 'CAI'},
  });
});

it('never shows the way back as the way there', () => {
  expect(read({itinerary: {segments: [null, back]}})).toMatchObject({
    out: {depCode: ''},
    back: undefined,
  });
  expect(read({itinerary: {segments: [{arrival: leg.arrival}, back]}})).toMatchObject({
    out: {depCode: '', arrCode: 'CAI'},
    back: {depCode: 'CAI', arrCode: 'VDV'},
  });
});
