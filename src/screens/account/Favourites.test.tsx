import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import Favourites from './Favourites';

const world = getWorld('default');
const hearts = () =>
  screen.getAllByRole('button', {name: /^Remove /}).map(({props}) => props.accessibilityLabel);

it('loads again after a failure, and drops a product only when the back end has', async () => {
  faultsIn(world).push({path: 'customer/favourites/get', answer: 'none'});
  renderOnScreen(<Favourites />, {customer: 102});
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}));
  fireEvent.press(screen.getByRole('tab', {name: 'products_tab'}));
  await waitFor(() => expect(hearts().length).toBeGreaterThan(1));

  const [first = '', ...others] = hearts();
  faultsIn(world).push({path: 'customer/favourites/update/product', status: 500, message: 'No.'});
  fireEvent.press(screen.getByRole('button', {name: first}));
  expect(await screen.findByText('No.')).toBeTruthy();
  expect(hearts()).toContain(first);

  fireEvent.press(screen.getByRole('button', {name: first}));
  await waitFor(() => expect(hearts()).toEqual(others));
});
