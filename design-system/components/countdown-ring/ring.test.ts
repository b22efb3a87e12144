import {arcD} from './ring';

test.each([
  ['a quarter', 0.25, 'M 12.00 2.00 A 10.00 10.00 0 0 1 22.00 12.00'],
  ['nothing', 0, ''],
  ['a countdown of no length', 0 / 0, ''],
])('the arc of %s', (_case, value, path) => {
  expect(arcD(12, 12, 10, value)).toBe(path);
});

test('the ring is full a moment before it is', () => {
  // One arc that ends where it starts would draw nothing.
  expect(arcD(12, 12, 10, 0.99995)).toBe(arcD(12, 12, 10, 1));
});
