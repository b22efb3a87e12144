import {CommonActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {WareOrder} from '@dev-backend/marketplace/wares';
import {changeWorld, getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {createScreenStack} from '@/components/screenStack';
import {ChipId} from '@/constants/listing';
import {commonScreens} from '@/navigation/commonScreens';
import {MarketTabNavigator} from '@/navigation/MarketTabNavigator';
import {rootNavigationRef} from '@/navigation/rootReference';
import {isInnerSection} from '@/records/marketplace';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {marketplaceTabConfig} from '@/store/marketplace/marketplaceSlices';
import {splashScreenAction} from '@/store/splash/splashRequests';

const PATH = 'customer/marketplace';
const Pages = createScreenStack<{Tab: undefined; Page: undefined}>({
  Tab: {component: MarketTabNavigator},
  Page: {component: commonScreens.Marketplace.component},
});

/** Without what every request carries. */
const sent = () =>
  sentTo(PATH).map(({platform_id, page, category_id, filter_by}) => ({
    platform_id,
    page,
    category_id,
    filter_by,
  }));
const expectAsked = (fields: object) =>
  waitFor(() => {
    expect(sent().at(-1)).toEqual({platform_id: 2, page: 1, filter_by: [], ...fields});
    expect(screen.queryByRole('progressbar')).toBeNull();
  });
const reachEnd = () => fireEvent(screen.getByTestId('marketplace_list'), 'endReached');
const fail = () => faultsIn(getWorld('default')).push({path: PATH, status: 500, times: 1});

async function start() {
  const {store} = renderOnScreen(<Pages />);
  await act(() => store.dispatch(splashScreenAction({})));
  await expectAsked({});
  const products = () =>
    marketplaceTabConfig.selectors
      .page(store.getState(), 'root')
      ?.products.flatMap(entry => (isInnerSection(entry) ? [] : entry)) ?? [];
  return {store, products};
}

it('keeps the filters of the tab, of a category and of the page apart', async () => {
  await start();
  await press('Offers');
  await expectAsked({filter_by: [{id: ChipId.OFFERS}]});
  await press('more categories');
  await press('Books');
  await expectAsked({category_id: 12});
  await press('Pro');
  await expectAsked({category_id: 12, filter_by: [{id: ChipId.PRO}]});
  await press('Go back');

  act(() => rootNavigationRef.dispatch(CommonActions.navigate('Page')));
  await expectAsked({});
  await press('Go back');
  expect(await screen.findByRole('button', {name: 'Offers'})).toBeSelected();
  expect(screen.getByRole('button', {name: 'Pro'})).not.toBeSelected();
  expect(sent()).toHaveLength(5);
});

it('sorts and limits the price through the sheets; an unchanged choice stays', async () => {
  await start();
  const order = {id: ChipId.SORT, item_id: WareOrder.CHEAPEST};
  await press('Sort by');
  await press('Price: low to high', 'radio');
  await press('Apply');
  await expectAsked({filter_by: [order]});
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  await press('Sort by');
  await press('Apply');

  await press('Price');
  fireEvent.changeText(await screen.findByLabelText('Lowest price'), '9000');
  await press('Apply');
  await expectAsked({filter_by: [order, {id: ChipId.PRICE, item_id: 1, value: 9000}]});
  expect(screen.queryByText('Try again')).toBeNull();
  await press('Clear filter');
  await expectAsked({filter_by: [order]});
  expect(sent()).toHaveLength(4);
});

it.each([
  ['a further page', reachEnd],
  ['an earlier chip', () => press('Pro')],
])('ends on the last choice when %s is answered late', async (_, askFirst) => {
  const {products} = await start();
  const late = holdAnswer(PATH);
  await askFirst();
  await late.isAnswered();
  await press('Offers');
  await waitFor(() => expect(products().length).toBeGreaterThan(0));
  const offers = products();
  await late.release();
  expect(products()).toEqual(offers);
  expect(offers.every(({has_promotion}) => has_promotion)).toBe(true);
});

it('asks for a failed page once more when the customer says so', async () => {
  const {products} = await start();
  fail();
  reachEnd();
  await press('Try again');
  await waitFor(() => expect(products()).toHaveLength(48));

  fail();
  await press('Offers');
  await screen.findByText('We could not load this');
  reachEnd();
  await press('Try again');
  await waitFor(() => expect(products()).toHaveLength(24));
  expect(sent().map(({page}) => page)).toEqual([1, 2, 2, 1, 1]);
});

it('starts anew at another address, with the prices that hold there and what was chosen', async () => {
  const {store, products} = await start();
  const id = products()[0]?.id ?? 0;
  const late = holdAnswer(PATH);
  await press('Offers');
  await late.isAnswered();

  changeWorld(getWorld('default'), {products: {[id]: {price: 7654, promotion: null}}});
  await act(() => store.dispatch(changeDeliveryAddress({latitude: 25.2897, longitude: 51.5262})));
  await expectAsked({filter_by: [{id: ChipId.OFFERS}]});
  await late.release();
  expect(screen.getByRole('button', {name: 'Offers'})).toBeSelected();
  expect(products().every(({has_promotion}) => has_promotion)).toBe(true);
  await press('Offers');
  await expectAsked({});
  expect(screen.getAllByText(/7,?654/).length).toBeGreaterThan(0);
  expect(sent()).toHaveLength(5);
});

it('asks again after a night, with what is chosen and as far as the customer has come, and keeps its products until the answer', async () => {
  const {products} = await start();
  await press('Offers');
  await expectAsked({filter_by: [{id: ChipId.OFFERS}]});
  reachEnd();
  await waitFor(() => expect(products()).toHaveLength(48));
  const old = products();
  const [first] = old;
  changeWorld(getWorld('default'), {products: {[first?.id ?? 0]: {stock: 0}}});
  const late = holdAnswer(PATH);
  await leaveFor(NIGHT);
  await late.isAnswered();
  expect(products()).toEqual(old);
  const further = holdAnswer(PATH);
  reachEnd();
  await further.isAnswered();
  await late.release();
  await waitFor(() => expect(products()).not.toContainEqual(first));
  expect(products()).toHaveLength(48);
  await further.release();
  expect(products()).toHaveLength(72);
  expect(sent().map(({page}) => page)).toEqual([1, 1, 2, 1, 2, 3]);
});
