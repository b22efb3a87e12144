import {keepDoubt, newDoubt} from '@/payment/doubts';
import {ridesHistory} from '@/records/rideHistory';

import {findRide, noteSeenRide, RIDES} from './findRide';

const clue = {trip: 501, fare: 25, earlier: ['7']};
const inState = (progress: string) => ({status: {progress}});
const find = (history: unknown, about = {}) =>
  findRide(ridesHistory.read(history)!, {
    ...newDoubt({payer: '1', subjects: [], clue}),
    ...about,
  });

it.each([
  ['the priced ride, under way', {activeTrips: [{id: 501, ...inState('accepted')}]}, 'paid'],
  [
    'it, by now at another fare',
    {activeTrips: [{id: 501, totalFare: 30, ...inState('accepted')}]},
    'paid',
  ],
  [
    'a new one at its price',
    {activeTrips: [{id: 8, totalFare: '25.00', ...inState('created')}]},
    'paid',
  ],
  [
    'an older one at its price',
    {activeTrips: [{id: 7, totalFare: 25, ...inState('created')}]},
    'unseen',
  ],
  ['the priced ride, over', {completedTrips: [{id: 501}]}, 'unpaid'],
  ['the priced ride in an unknown state', {activeTrips: [{id: 501, ...inState('held')}]}, 'unsure'],
  ['the priced ride in no readable state', {activeTrips: [{id: 501, status: 'expired'}]}, 'unsure'],
  ['a new one without a price', {activeTrips: [{id: 8, ...inState('created')}]}, 'unsure'],
  ['no list of those under way', {completedTrips: [{id: 8}]}, 'unsure'],
])('finds %s', (_, history, status) => {
  if (status === 'unsure') {
    expect(() => find(history)).toThrow();
  } else {
    expect(find(history).status).toBe(status);
  }
});

it('does not take the next day’s ride for it, booked on another phone at the same price', () => {
  const yesterday = {sentAt: Date.now() - 24 * 60 * 60_000};
  const history = {activeTrips: [{id: 8, totalFare: 25, ...inState('accepted')}]};
  expect(find(history, yesterday).status).toBe('unseen');
});

it('knows once by which price a ride was booked that the customer looks at, also under another id', async () => {
  await keepDoubt({...newDoubt({payer: '1', subjects: RIDES, clue}), id: '8'});
  expect([await noteSeenRide('1', '8'), await noteSeenRide('1', '8')]).toEqual(['501', undefined]);
});
