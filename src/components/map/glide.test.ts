import {followRoute} from './followRoute';
import {getRotation, placeOnWay, roadAhead, turnTowards, wayAlong} from './glide';

const at = (north: number, east: number) => ({latitude: north / 1000, longitude: east / 1000});

it.each([
  [1, 0, 360],
  [1, 1, 45],
  [0, 1, 90],
  [-1, 1, 135],
  [-1, 0, 180],
  [-1, -1, 225],
  [0, -1, 270],
  [1, -1, 315],
  [0, 0, NaN],
  [NaN, 0, -1],
])('heads for %d north, %d east at %d degrees', (lat, lng, heading) => {
  expect(getRotation({lat: 0, lng: 0}, {lat, lng})).toBe(heading);
});

it('drives round the corners of its road, and straight when it has left it', () => {
  const road = [at(0, 0), at(0, 4), at(4, 4), at(4, 8)];
  const way = wayAlong(road, at(0, 2), at(2, 4));

  expect(way).toEqual([at(0, 2), at(0, 4), at(2, 4)]);
  expect([0.25, 0.75].map(share => placeOnWay(way, share)?.heading)).toEqual([90, 360]);
  expect(wayAlong(road, at(0, 2), at(2, 7))).toEqual([at(0, 2), at(2, 7)]);
});

it('leaves out a corner that the route still names behind the vehicle', () => {
  expect(roadAhead([at(1, 4), at(0, 4), at(4, 4)], at(1, 4))).toEqual([at(4, 4)]);
});

it('turns through north by the short way', () => {
  expect([turnTowards(350, 30, 0.5), turnTowards(10, 330, 0.5)]).toEqual([10, 350]);
});

it('shortens the route behind the driver, and gives it up beyond so many metres', () => {
  const at = (north: number, east = 0) => ({latitude: north / 100, longitude: east / 100});
  const route = [at(0), at(1), at(2), at(3)];
  // 111 metres beside the third point.
  const driver = at(2, 0.1);

  expect(followRoute(route, driver, 0)).toEqual([driver, at(2), at(3)]);
  expect(followRoute(route, at(0, 0.1))).toBe(route);
  expect(followRoute(route, driver, 50)).toBeUndefined();
  expect(followRoute([], driver)).toBeUndefined();
});
