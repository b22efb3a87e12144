import {render, screen} from '@testing-library/react-native';

import {Rating} from './Rating';

it.each([
  {count: '2', shown: true},
  {count: 12, shown: true},
  {count: '0', shown: true},
  {count: 0, shown: false},
  {count: '', shown: false},
  {count: undefined, shown: false},
])('with the review count $count', ({count, shown}) => {
  render(<Rating value="4.5" count={count} />);
  expect(screen.queryByText(/\(.*\)/) !== null).toBe(shown);
});
