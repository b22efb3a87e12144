import {spinnerPath} from './spinnerPath';

const circle = {cx: 12, cy: 12, r: 10};

test.each([
  {at: 'the start', progress: 0, share: 1, path: 'M 0 0'},
  {
    at: 'half way, the longest segment',
    progress: 0.5,
    share: 1,
    path: 'M 12.00 2.00 A 10.00 10.00 0 1 1 2.00 12.00',
  },
  {
    at: 'half way, the shortest segment',
    progress: 0.5,
    share: 0.25,
    path: 'M 8.17 21.24 A 10.00 10.00 0 0 1 2.00 12.00',
  },
  {at: 'the end', progress: 0.99, share: 1, path: 'M 0 0'},
])('draws $at', ({progress, share, path}) => {
  expect(spinnerPath(progress, share, circle)).toBe(path);
});
