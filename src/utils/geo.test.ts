import {encodePolyline} from '@dev-backend/town/ways';

import {bearing, decodeLine} from './geo';

const point = (latitude: number, longitude: number) => ({latitude, longitude});

it.each([
  [25.4, 51.5, 0],
  [25.4, 51.6, 42],
  [25.3, 51.6, 90],
  [25.2, 51.5, 180],
  [25.3, 51.4, 270],
])('to %d, %d it is %d degrees from north', (latitude, longitude, degrees) =>
  expect(Math.round(bearing(point(25.3, 51.5), point(latitude, longitude)))).toBe(degrees),
);

it('reads an encoded line, up to where its text was cut off', () => {
  const line = [point(38.5, -120.2), point(40.7, -120.95), point(43.252, -126.453)];
  const text = '_p~iF~ps|U_ulLnnqC_mqNvxq`@';

  expect(decodeLine(text)).toEqual(line);
  expect(decodeLine(text.slice(0, -2))).toEqual(line.slice(0, 2));
  expect(decodeLine(encodePolyline(line, 6), 6)).toEqual(line);
  expect(decodeLine('')).toEqual([]);
});
