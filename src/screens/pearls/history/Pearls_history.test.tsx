import {fireEvent, screen} from '@testing-library/react-native';

import {changeWorld, getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';

import {List} from '@/components/List';

import Pearls_history from './Pearls_history';

const world = getWorld('default');
beforeEach(() => world.records.clear());

const openTab = (name: string) => fireEvent.press(screen.getByRole('tab', {name}));

it('loads on at the end, and never shows the rows of another tab', async () => {
  renderOnScreen(<Pearls_history />, {customer: 113});
  expect(await screen.findAllByText(/^Order #/)).toHaveLength(20);
  fireEvent(screen.UNSAFE_getByType(List), 'endReached');
  await screen.findByText('Order #93890');

  const used = holdAnswer('customer/loyalty/transactions');
  openTab('Used');
  await used.isAnswered();
  expect(screen.queryAllByText(/^Order #/)).toEqual([]);
  expect(screen.getByText('2 500')).toBeOnTheScreen();
  openTab('Expired');
  await screen.findAllByText('Pearls expired');
  await used.release();
  expect(screen.queryAllByText('Reward redeemed')).toEqual([]);
});

it.each([
  ['Used', 'Explore rewards', 'PEARL_REDEEM_ITEMS_LIST'],
  ['Expired', 'How pearls work', 'PEARL_HOW_IT_WORKS'],
])('leads on from the empty tab %s', async (tab, name, route) => {
  // With so few pearls the town's member has only ever earned.
  changeWorld(world, {accounts: {113: {pearls: {available: 50}}}});
  const {asked} = renderOnScreen(<Pearls_history />, {customer: 113});
  openTab(tab);
  fireEvent.press(await screen.findByRole('button', {name}));
  expect(asked).toMatchObject([{payload: {name: route}}]);
});
