import {endsIn, firstScreen, handOffIn} from './openings';

const pickup = {lat: 25.28, lng: 51.53, address: 'Harbour Road'};
const dropOff = {lat: '25.38', long: 51.52, title: 'Palms'};

it('reads two places under each of their names', () => {
  expect(endsIn({pickup, dropOff})).toMatchObject({
    pickUp: {title: 'Harbour Road', lat: 25.28, long: 51.53},
    dropOff: {title: 'Palms', description: 'Palms', lat: 25.38, long: 51.52},
  });
  expect(endsIn({pickUp: {lat: 25, lng: 51}, dropoff: {lat: 25, lng: 51}})).toMatchObject({
    pickUp: {title: 'Pickup', description: ''},
    dropOff: {title: 'Dropoff'},
  });
});

it.each([
  ['no place', undefined],
  ['one place', {pickup}],
  ['a place without a latitude', {pickup, dropOff: {lat: 0, lng: 51}}],
  ['a place without a longitude', {pickup, dropOff: {lat: 25}}],
])('takes nothing from an opening with %s', (_, params) => {
  expect(endsIn(params)).toBeNull();
  expect(firstScreen(null, params).name).toBe('Ride');
});

it('books places only for those who say that they are meant', () => {
  expect(handOffIn({isMovaroAI: true, ...{pickup, dropOff}})).not.toBeNull();
  expect(handOffIn({isMovaroAI: 'true', ...{pickup, dropOff}})).toBeNull();
});

it('opens a trip under way before anything else', () => {
  const params = {pickup, dropOff};
  expect(firstScreen({activeTrips: [], completedTrips: []}, params).name).toBe('RIDE_Home');
  expect(firstScreen({activeTrips: [{id: '7'} as never], completedTrips: []}, params)).toEqual({
    name: 'RideTrackingMap',
    params: {trip_id: '7'},
  });
});
