import {canAdd, step} from './travellers';

test('an infant needs an adult, and somebody has to be grown up', () => {
  const family = {adults: 2, children: 0, infants: 2};
  expect(canAdd(family, 'infants')).toBe(false);
  const alone = step(family, 'adults', -1);
  expect(alone).toEqual({adults: 1, children: 0, infants: 1});
  expect(step(alone, 'adults', -1)).toEqual(alone);
  expect(step(alone, 'children', -1)).toEqual(alone);
});

test('nine travel at most', () => {
  const full = {adults: 5, children: 4, infants: 0};
  expect(step(full, 'adults', 1)).toEqual(full);
  expect(step(full, 'infants', 1)).toEqual(full);
});
