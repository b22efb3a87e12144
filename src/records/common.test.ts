import {pauseMs, point} from './common';

test('A place that is not on the earth counts as absent, for a map would throw at it', () => {
  const doha = {latitude: 25.2854, longitude: 51.531};
  expect(point.read(doha)).toEqual(doha);
  expect(point.read({...doha, latitude: 252854})).toBeUndefined();
  expect(point.read({...doha, longitude: -515.31})).toBeUndefined();
});

test('A pause that was typed in seconds counts as absent, for the phone would do nothing else', () => {
  expect(pauseMs.read(4000)).toBe(4000);
  expect(pauseMs.read(4)).toBeUndefined();
  expect(pauseMs.read(-4000)).toBeUndefined();
});
