import {boxAround, edgesOf} from './region';

const phone = {width: 390, height: 800};

it('keeps clear what was asked for, but never the whole of a small map', () => {
  expect(edgesOf({top: 100, bottom: 300, sides: 40}, phone)).toEqual({
    top: 100,
    bottom: 300,
    left: 40,
    right: 40,
  });
  const {top, bottom} = edgesOf({top: 100, bottom: 300}, {width: 390, height: 200});
  expect(top + bottom).toBeCloseTo(170);
  expect(bottom / top).toBeCloseTo(3);
});

it('shows the houses around a single point, and nothing around none', () => {
  const [west = 0, south = 0, east = 0, north = 0] =
    boxAround([{latitude: 25.3, longitude: 51.5}]) ?? [];
  expect([(west + east) / 2, (south + north) / 2]).toEqual([51.5, 25.3]);
  expect(east - west).toBeGreaterThan(0.001);
  expect(north - south).toBeGreaterThan(0.001);
  expect(boxAround([])).toBeUndefined();
});
