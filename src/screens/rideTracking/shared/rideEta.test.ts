import {renderRideETA, secToMin} from './rideEta';

it('rounds the times of a ride', () => {
  const phrases = [NaN, 269, 270, 3570, 16_200].map(s => renderRideETA(s, (_, english) => english));
  expect(phrases).toEqual(['a few minutes', 'a few minutes', '5 minutes', 'few hours', '5 hours']);
  expect([undefined, 125, 3600].map(secToMin)).toEqual(['0:00', '2:05', '60:00']);
});
