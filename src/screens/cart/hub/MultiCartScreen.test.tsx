import {act, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {changeWorld, getWorld} from '@dev-backend/world';
import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {pressLast} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import MaxBasketPopup from '@/screens/cart/basketLimit/MaxBasketPopup';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {paidLinesOf, removePaidLines} from '@/store/cart/paidLines';
import {setProductQuantity} from '@/store/cart/productLines';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import {setPendingSegmentSelect} from '@/store/multiCart/multiCartSlice';
import type {AppStore} from '@/store/store';

import {MultiCartScreen} from './MultiCartScreen';

jest.mock('@/store/app/comparePlace', () => ({checkPlaceForCart: () => () => {}}));

const world = getWorld('default');
const PLAIN = {price: 10, promotion: false, choices: false, stock: 100};
const PLATFORMS = [
  {id: 1, platform_name_english: 'Restaurants'},
  {id: 2, platform_name_english: 'Market'},
  {id: 7, platform_name_english: 'Ridir'},
];

type Setting = {addressId?: number; configuration?: object; prepare?: (store: AppStore) => unknown};

/** Three units of each product, which the town sells at the 10 that the baskets hold. */
async function showHub(ids: number[], setting: Setting = {}) {
  const {addressId = 1021, configuration, prepare} = setting;
  changeWorld(world, {
    products: Object.fromEntries(ids.map(id => [id, PLAIN])),
    vendors: {7001: {is_open: true}},
  });
  const shown = renderOnScreen(<></>);
  const {store} = shown;
  await act(() => allowBaskets(store, {currency: 'QAR', platforms: PLATFORMS, ...configuration}));
  act(() => {
    store.dispatch(updateAuthToken('t-102'));
    store.dispatch(
      setDeliveryDeatilsAction({latitude: 25.38, longitude: 51.52, address_id: addressId}),
    );
    ids.forEach(id => add(store, ware(id), {quantity: 3}));
    prepare?.(store);
  });
  shown.redraw(
    <>
      <MultiCartScreen />
      <MaxBasketPopup />
    </>,
  );
  /** The lines that the checkout is opened with, as "product at total". */
  const handedOver = () => {
    const opened = shown.asked.at(-1)?.payload as
      | {params: {params: {baskets: UnifiedBasket[]}}}
      | undefined;
    const lines = opened?.params.params.baskets.flatMap(({items}) => items);
    return lines?.map(line => `${line.productId} at ${line.itemTotal}`);
  };
  return {...shown, handedOver};
}

const validated = () => screen.findAllByText(/^\d+ min$/);
const change = (id: number, product: object) => changeWorld(world, {products: {[id]: product}});
afterEach(() => jest.restoreAllMocks());

it('shows Ridir baskets as one card, and checks out what is selected', async () => {
  const {store, handedOver} = await showHub([7001001, 1001001, 7002001, 1013001]);
  await validated();
  const times = Object.values(store.getState().multiCart.baskets).map(one => one.eta_label);
  expect(times).toEqual(Array(4).fill(expect.stringMatching(/^\d+ min$/)));
  expect(screen.getByText('QAR 120.00')).toBeOnTheScreen();

  await pressLast(/^Shop 1013/, 'checkbox');
  // As the cart button of another vertical does.
  act(() => void store.dispatch(setPendingSegmentSelect(1)));
  expect(screen.getByRole('checkbox', {name: 'Select All'})).not.toBeChecked();
  expect(screen.getByText('QAR 90.00')).toBeOnTheScreen();
  await pressLast('Checkout All');
  await waitFor(() =>
    expect(handedOver()).toEqual(['7001001 at 30', '7002001 at 30', '1001001 at 30']),
  );
});

it('leaves a basket for later also after a look at another segment or a shop', async () => {
  const {redraw, store} = await showHub([1001001, 1013001, 2003001]);
  await pressLast(/^Shop 1013/, 'checkbox');
  await pressLast(/^Market/, 'tab');
  await pressLast(/^Restaurants/, 'tab');
  const isLeft = () => expect(screen.getByRole('checkbox', {name: /^Shop 1013/})).not.toBeChecked();
  isLeft();
  redraw(<></>);
  redraw(<MultiCartScreen />);
  isLeft();
  // What more is added at that shop is wanted now. As a tab, the hub stays open under the shop's page.
  const dish = {productId: 1013001, vendorId: 1013, platformId: 1};
  act(() => store.dispatch(setProductQuantity(dish, 2)));
  isLeft();
  act(() => store.dispatch(setProductQuantity(dish, 3)));
  expect(screen.getByRole('checkbox', {name: /^Shop 1013/})).toBeChecked();
});

it('neither validates nor checks out a basket that is collected', async () => {
  const prepare = (store: AppStore) => store.dispatch(setCartToTakeAway({vendor_id: 1004}));
  const {handedOver} = await showHub([1004001, 1001001], {prepare});
  await validated();
  expect(screen.getByText(/^Takeaway orders/)).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox', {name: /^Shop 1004/})).toBeNull();
  await pressLast('Checkout');
  await waitFor(() => expect(handedOver()).toEqual(['1001001 at 30']));
});

it('stays when a line has sold out since the validation, and then orders the rest at its new price', async () => {
  const {store, asked, handedOver} = await showHub([1001001, 1001003, 1002001]);
  await screen.findByText('1 item is missing');
  change(1001003, {stock: 0});
  change(1001001, {price: 12});
  await pressLast('Checkout');
  await screen.findByText('Out of stock');
  expect(screen.getByText('Vendor is closed')).toBeOnTheScreen();

  await pressLast('Go back');
  await pressLast('Checkout');
  await screen.findByText('QAR 12.00');
  expect(asked).toEqual([]);
  await pressLast('Got it');
  expect(handedOver()).toEqual(['1001001 at 36']);
  expect(store.getState().multiCart.baskets['1001_1']?.items[0]?.product_price).toBe(12);
});

it('does not check out a sold-out line in place of one that is paid for while its new price is told', async () => {
  const {store, handedOver} = await showHub([1019004, 1019002]);
  await screen.findByText('1 item is missing');
  change(1019004, {price: 12});
  await pressLast('Checkout');
  await screen.findByText('QAR 12.00');
  const paid = store.getState().multiCart.baskets['1019_1']!.items.slice(0, 1);
  act(() => void store.dispatch(removePaidLines(paidLinesOf(paid))));
  await pressLast('Got it');
  expect(handedOver()).toEqual(['1019004 at 30']);
});

it('hands on no bill when the phone finds another address while a new price is told', async () => {
  const {store, asked} = await showHub([1001001]);
  await validated();
  change(1001001, {price: 12});
  await pressLast('Checkout');
  await screen.findByText('QAR 12.00');
  const office = {latitude: 25.2897, longitude: 51.5262, address_id: 1022};
  act(() => void store.dispatch(setDeliveryDeatilsAction(office)));
  await pressLast('Got it');
  expect(asked.at(-1)).toHaveProperty('payload.params.params.passResponseData', undefined);
});

it('offers similar products for a missing line, and clears the missing ones', async () => {
  const {store} = await showHub([1019002, 1019003, 1019004]);
  await pressLast('View items');
  await pressLast('Similar: Ware 1019002');
  await screen.findByText('Hummus');
  await pressLast(/back/i);
  await pressLast('Delete: Ware 1019002');
  await pressLast('Clear All');
  expect(heldBy(store)).toEqual({'1019_1': ['3 x 1019004']});
});

it('keeps the card of a basket below its minimum, and does not check it out', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const {asked} = await showHub([1020001]);
  await screen.findByText(/minimum order .* QAR 40/);
  await pressLast('Checkout');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/minimum order/));
  expect(asked).toEqual([]);
});

it('keeps the card of a basket over an offer’s limit, and does not call its vendor closed', async () => {
  await showHub([1001012]);
  await screen.findByText(/You can order up to 2/);
  expect(screen.getByRole('button', {name: /^View basket/})).toBeEnabled();
  expect(screen.queryByText('1 item is missing')).toBeNull();
});

it.each<[string, (store: AppStore) => Promise<unknown>, object]>([
  [
    'another address was chosen',
    async store => {
      const place = {latitude: 25.38, longitude: 51.52, address_id: 1022};
      act(() => void store.dispatch(setDeliveryDeatilsAction(place)));
    },
    {address_id: 1022},
  ],
  [
    'the customer came back with more',
    async store => {
      act(() => add(store, ware(1001001)));
      await leaveFor(NIGHT);
    },
    {ProductList: [{Quantity: 4}]},
  ],
])('asks again when %s during the validation', async (_, change, order_info) => {
  faultsIn(world).push({path: 'orders/verify', delay_ms: 300});
  const {store} = await showHub([1001001]);
  await waitFor(() => expect(store.getState().multiCart.is_validating).toBe(true));
  await change(store);
  await waitFor(() => expect(sentTo('verify')).toMatchObject([{}, {orders: [{order_info}]}]));
});

it('keeps what the checkout has found when an earlier validation fails late', async () => {
  faultsIn(world).push({path: 'orders/verify', delay_ms: 500, answer: 'none'});
  const {store} = await showHub([1019002, 1019004]);
  await waitFor(() => expect(store.getState().multiCart.is_validating).toBe(true));
  await pressLast('Checkout');
  await screen.findByText('Out of stock');
  await waitFor(() => expect(store.getState().multiCart.is_validating).toBe(false));
  expect(screen.getByText('Out of stock')).toBeOnTheScreen();
});

it('sends a guest to sign in', async () => {
  const {asked} = await showHub([1001001], {
    prepare: store => store.dispatch(updateAuthToken(null)),
  });
  await pressLast('Checkout');
  expect(asked).toMatchObject([
    {payload: {params: {screen: 'AuthPhoneLogin', params: {fromBasket: true}}}},
  ]);
  expect(sentTo('verify')).toEqual([]);
});

it('tells of a refused address', async () => {
  const {asked} = await showHub([1001001], {addressId: 1});
  await pressLast('Checkout');
  await screen.findByText('Please choose a delivery address.');
  expect(asked).toEqual([]);
});

it('opens on the named segment, with its vendors in the order of their status', async () => {
  changeWorld(world, {vendors: {2001: {delivers_here: false}}});
  const prepare = (store: AppStore) => store.dispatch(setPendingSegmentSelect(2));
  const {store} = await showHub([1001001, 2001001, 2003001], {prepare});
  await screen.findByText('Does not deliver to you');
  expect(screen.getByRole('tab', {name: 'Market, 2'})).toBeSelected();
  const buttons = screen.getAllByRole('button', {name: /^View basket/});
  expect(buttons.map(({props}) => props.accessibilityLabel)).toEqual([
    'View basket: Nest',
    'View basket: Miraya',
  ]);
  expect(buttons[1]).toBeDisabled();
  expect(screen.queryByRole('button', {name: /^Checkout/})).toBeNull();

  // For another address, which the customer may choose over the hub, they stand otherwise.
  changeWorld(world, {vendors: {2001: {delivers_here: true}}});
  const place = {latitude: 25.29, longitude: 51.53, address_id: 1022};
  act(() => void store.dispatch(setDeliveryDeatilsAction(place)));
  await waitFor(() => expect(screen.queryByText('Does not deliver to you')).toBeNull());
});

it('asks anew after a night who is open and what has sold out', async () => {
  changeWorld(world, {vendors: {2001: {is_open: false}}});
  await showHub([1001001, 2001001], {prepare: store => store.dispatch(setPendingSegmentSelect(2))});
  await screen.findByText(/^Closed/);
  changeWorld(world, {vendors: {2001: {is_open: true}}});
  await leaveFor(NIGHT);
  await waitFor(() => expect(screen.queryByText(/^Closed/)).toBeNull());

  await pressLast('Restaurants, 1', 'tab');
  await validated();
  change(1001001, {stock: 0});
  await leaveFor(NIGHT);
  await screen.findByText(/unavailable|not available/i);
  change(1001001, PLAIN);
  await leaveFor(NIGHT);
  await waitFor(() => expect(screen.queryByText(/unavailable|not available/i)).toBeNull());
});

it('deletes all that a card stands for, and nothing of another segment', async () => {
  const {store} = await showHub([7001001, 7002001, 1001001, 2003001]);
  await validated();
  await pressLast('Edit');
  await pressLast(/^Shop 1001/, 'checkbox');
  await pressLast('Delete');
  await screen.findByText('Delete this basket?');
  await pressLast('Delete');
  expect(Object.keys(heldBy(store))).toEqual(['1001_1', '2003_2']);
  expect(screen.getByRole('checkbox', {name: /^Shop 1001/})).toBeChecked();
});

it('does a refused add as soon as the customer has freed a basket', async () => {
  const configuration = {cross_vertical_baskets_max: 2};
  const {store} = await showHub([2003001, 2004001, 2005001], {configuration});
  await pressLast('Delete: Shop 2003');
  expect(heldBy(store)).toEqual({'2004_2': ['3 x 2004001'], '2005_2': ['3 x 2005001']});
  await pressLast('Delete: Shop 2005');
  expect(Object.keys(heldBy(store))).toEqual(['2004_2']);
});
