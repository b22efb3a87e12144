import {act, render, screen} from '@testing-library/react-native';

import {MovingMarker} from './MovingMarker';

const at = (north: number, east: number) => ({latitude: north / 1000, longitude: east / 1000});
const ROAD = [at(0, 0), at(0, 4), at(4, 4)];

const marker = (point: ReturnType<typeof at>, points = ROAD) => (
  <MovingMarker point={point} label="Driver" route={{points, color: 'purple'}}>
    {null}
  </MovingMarker>
);
function shownAfter(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  const {coordinate, rotation} = screen.getByLabelText('Driver').props as {
    coordinate: ReturnType<typeof at>;
    rotation: number;
  };
  const [north, east] = [coordinate.latitude, coordinate.longitude].map(one => one * 1000);
  return [north?.toFixed(1), east?.toFixed(1), Math.round(rotation) % 360];
}

afterEach(() => jest.useRealTimers());

it('stands at its first point, then glides round a corner that the new route has lost', () => {
  jest.useFakeTimers();
  render(marker(at(0, 1)));
  expect(shownAfter(0)).toEqual(['0.0', '1.0', 90]);

  screen.rerender(marker(at(2, 4), [at(2, 4), at(4, 4)]));
  expect(shownAfter(2000)).toEqual(['0.0', '3.0', 90]);
  expect(shownAfter(3000)).toEqual(['2.0', '4.0', 0]);
});
