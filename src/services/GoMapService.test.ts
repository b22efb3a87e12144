/*
 * Tries the trip geometry on points along one parallel or due north of a common start, so the
 * expected distances follow from the numbers. The tested object remembers a driver's stray from
 * call to call, hence the reset after each test. Where elapsed time decides, the clock is faked
 * and moved by hand.
 */
import {GoMapService} from './GoMapService';

const at = (longitude: number, latitude = 25.3) => ({latitude, longitude});
const START = at(51.5);
/** Metres to the north of the start. */
const north = (metres: number) => at(51.5, 25.3 + metres / 111_195);

afterEach(() => {
  GoMapService.resetDeviationState();
  jest.useRealTimers();
});

it('asks for a new route once a driver has stayed away for three seconds', () => {
  jest.useFakeTimers({now: 1_000_000});
  const reportAfter = (seconds: number, metres: number) => {
    jest.setSystemTime(Date.now() + seconds * 1000);
    const {isOffRoute, shouldReroute} = GoMapService.handleDeviation(north(metres), metres);
    return [isOffRoute, shouldReroute];
  };
  expect(reportAfter(0, 9.99)).toEqual([false, false]);
  expect(reportAfter(0, 10)).toEqual([true, false]);
  expect(reportAfter(2.9, 12)).toEqual([true, false]);
  // 2.9 s and 0.1 s make the full three since the report at 10 m. The request clears the start, so
  // the next report, though five seconds later, begins a new count.
  expect(reportAfter(0.1, 40)).toEqual([true, true]);
  expect(reportAfter(5, 60)).toEqual([true, false]);
  // The second report lay too near the first one for the trail.
  expect(GoMapService.getDeviationState()).toMatchObject({isActive: true, timeSinceStart: 0});
  expect(GoMapService.getDeviationState().points).toEqual([north(10), north(40), north(60)]);
  // NaN fails the ">=" comparison, so an unknown distance counts as on the route and ends the
  // stray.
  expect(reportAfter(1, NaN)).toEqual([false, false]);
  expect(GoMapService.getDeviationState()).toMatchObject({isActive: false, points: []});
});

it('finds the place on the route, of equals the first', () => {
  const there = [START, at(51.51), START];
  expect(GoMapService.projectOnRoute(at(51.505), there)).toMatchObject({segmentIndex: 0});
  expect(GoMapService.projectOnRoute(north(50), [START])).toMatchObject({deviationMeters: 0});
  expect(GoMapService.projectOnRoute(north(50), [])).toMatchObject({snappedPoint: north(50)});
});

// 100 m at 10 m/s would take 10 s and is cut to 3000 ms; 2 m at 20 m/s would take 100 ms and is
// raised to 500.
it.each([
  [0.5, 20, 0],
  [6000, 20, 500],
  [2, undefined, 1000],
  [2, 0.5, 1000],
  [100, 10, 3000],
  [2, 20, 500],
])('glides %d metres at a speed of %s in %d ms', (metres, speed, milliseconds) => {
  const time = GoMapService.calculateMovingDuration(north(metres), START, speed);
  expect(time).toBeCloseTo(milliseconds, -1);
});

it('shows two points, also when they are one', () => {
  expect(GoMapService.getInitialRegion(START, null)).toBeNull();
  const one = GoMapService.getInitialRegion(START, START);
  expect(one).toEqual({...START, latitudeDelta: 0.01, longitudeDelta: 0.01});
  const two = GoMapService.getInitialRegion(START, at(51.6));
  expect(two?.longitude).toBeCloseTo(51.55);
  expect(two?.longitudeDelta).toBeCloseTo(0.2);
});
