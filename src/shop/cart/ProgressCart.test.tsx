import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';

import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {updateUserData} from '@/store/auth/authSlice';
import {openBasket} from '@/store/cart/basketProxy';
import {resetVendorDetails} from '@/store/cart/cartSlice';
import {updateBasketEta} from '@/store/multiCart/multiCartSlice';
import {movaroPearlsLandingAction} from '@/store/pearls/pearlsRequests';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';
import {lightenHex} from '@/utils/lightenHex';

import {drawProgress} from './progress/progressRules';
import {TreasureProgress} from './progress/TreasureProgress';
import {ProgressCart} from './ProgressCart';

type Props = ComponentProps<typeof ProgressCart>;

async function show(ids: number[], vertical: number, props: Props = {}, configuration?: object) {
  const shown = renderOnScreen(<ProgressCart {...props} />, {customer: 102});
  await act(() => allowBaskets(shown.store, configuration));
  act(() => {
    shown.store.dispatch(updatePlatformId(vertical));
    ids.forEach(id => add(shown.store, ware(id)));
  });
  return shown;
}
const pageOf = (id: number, platform_id: number) => ({VendorDetails: {id, platform_id}});
const button = () => screen.getByTestId(/_button$/);
const NO_MULTIORDER = {multiorder_verticals: [1], cross_vertical_baskets_support: [2, 7]};

it.each<[string, number[], number, Props, string, string, number | string[], object?]>([
  ['the legacy cart', [9401001], 94, {}, '10.00', 'Cart', ['1 x 9401001']],
  ['the only basket', [1001001], 1, {}, '10.00', 'Cart', ['1 x 1001001']],
  ['the hub for several', [1001001, 1002001], 1, {}, '20.00', 'Basket', 1],
  ['the hub for one beside the legacy cart', [9401001, 1001001], 1, {}, '20.00', 'Basket', 1],
  ['the hub from a restaurant', [1001001, 1002001], 3, pageOf(1001, 1), '10.00', 'Basket', 1],
  [
    'the baskets under either id of a vendor',
    [1001001, 1002001],
    1,
    {VendorDetails: {id: 1002, requested_vendor_id: 1001, platform_id: 1}},
    '20.00',
    'Basket',
    1,
  ],
  ['the hub for cross-vertical baskets', [2001001, 2002001], 2, {}, 'My baskets', 'Basket', 2],
  [
    'a cross-vertical vendor’s own',
    [2001001, 2002001],
    2,
    pageOf(2002, 2),
    '10.00',
    'Cart',
    ['1 x 2002001'],
  ],
  [
    'all Ridir baskets as one',
    [7001001, 7002001],
    7,
    pageOf(7002, 7),
    '20.00',
    'Cart',
    ['1 x 7001001', '1 x 7002001'],
    NO_MULTIORDER,
  ],
])('leads to %s', async (_, ids, vertical, props, words, page, prepared, configuration = {}) => {
  const {store, asked} = await show(ids, vertical, props, configuration);
  expect(button()).toHaveTextContent(words, {exact: false});
  fireEvent.press(button());
  expect(asked).toMatchObject([{payload: {name: 'Common', params: {screen: page}}}]);
  expect(page === 'Cart' ? heldBy(store).cart : store.getState().multiCart.pending_segment).toEqual(
    prepared,
  );
});

it('tells when an order comes, but not when one is collected', async () => {
  const {store} = await show([], 1);
  const times = {delivery_time_min: 20, delivery_time_max: 30};
  act(() => add(store, ware(1001001, times)));
  expect(button()).toHaveTextContent(/25 min/);
  // The basket was checked, perhaps for another address than it was begun at.
  act(() => void store.dispatch(updateBasketEta({basket_id: '1001_1', eta_label: '40 min'})));
  expect(button()).toHaveTextContent(/40 min/);
  const moveTo = (latitude: number) =>
    act(() => store.dispatch(changeDeliveryAddress({latitude, longitude: 51.53}, {})));
  await moveTo(25.3);
  expect(button()).toHaveTextContent(/25 min/);
  act(() => void store.dispatch(updateBasketEta({basket_id: '1001_1', eta_label: '40 min'})));
  await moveTo(25.3);
  expect(button()).toHaveTextContent(/40 min/);
  act(() => void store.dispatch(setIsTakeAway({vendor_id: 1001, value: true})));
  expect(button()).not.toHaveTextContent(/min/);
});

it('is absent while there is no basket', async () => {
  const {redraw} = await show([], 1, pageOf(1001, 1));
  expect(screen.queryByTestId(/_button$/)).toBeNull();
  redraw(<ProgressCart overlay />);
  expect(screen.queryByTestId(/_button$/)).toBeNull();
});

it('takes a treasure off its own vendor’s lines only, and tells the pearls of what is left', async () => {
  const loyalty = {is_loyalty_program_enabled: true, loyalty_conversion_rate: 0.5};
  const {store, redraw} = await show([1001001, 1002001], 1, pageOf(1001, 1), loyalty);
  const treasure = {discountLevels: [{min: 5, max: 15, discount: 3, label: '', header: ''}]};
  act(() => {
    store.dispatch(getVendorDetailsAction.pending('', {vendor_id: 1001}));
    store.dispatch({
      type: 'vendor/details/fulfilled',
      payload: {data: {vendorDetails: {id: 1001}, treasure}},
      meta: {arg: {vendor_id: 1001}},
    });
    store.dispatch(updateUserData({loyalty_data: {tier_level: 2}}));
    store.dispatch({
      type: movaroPearlsLandingAction.fulfilled.type,
      payload: {tiers: [{level: 1}, {level: 2}]},
    });
  });
  expect(button()).toHaveTextContent(/10\.00 7\.00 QAR/);
  expect(screen.getByLabelText('Pearls you earn: 14')).toBeTruthy();
  // Level 0 is a customer outside the club.
  act(() => void store.dispatch(updateUserData({loyalty_data: {tier_level: 0}})));
  expect(screen.queryByLabelText(/^Pearls you earn/)).toBeNull();

  redraw(<ProgressCart {...pageOf(1002, 1)} />);
  expect(button()).toHaveTextContent(/^Basket10\.00 QAR/);
});

it('keeps the discount of a treasure’s lines after another vendor was opened', async () => {
  const {store} = await show([], 1, pageOf(1006, 1));
  const open = (vendor_id: number, treasure_id?: number) =>
    act(() => store.dispatch(getVendorDetailsAction({vendor_id, treasure_id})));
  await open(1006, 1);
  act(() => add(store, ware(1006001, {treasureId: 1}), {quantity: 6}));
  const discounted = /60\.00 \d+\.00 QAR/;
  expect(button()).toHaveTextContent(discounted);

  await open(1020);
  expect(button()).toHaveTextContent(discounted);
});

it('shows the treasure strip although the vendor’s page has closed', async () => {
  const {store, redraw} = await show([], 1);
  await act(() => store.dispatch(getVendorDetailsAction({vendor_id: 1006, treasure_id: 1})));
  act(() => {
    add(store, ware(1006001), {quantity: 6});
    store.dispatch(resetVendorDetails());
    store.dispatch(openBasket('1006_1'));
  });
  redraw(<TreasureProgress />);
  expect(screen.getByText('QAR 10 off unlocked')).toBeTruthy();
  expect(screen.getByText(/^Add QAR 40 to save/)).toBeTruthy();
});

it.each([
  [0, {entries: 0, missing: 50, share: 0}],
  [120.5, {entries: 2, missing: 29.5, share: 0.41}],
  [37.66 + 5.94 + 6.4, {entries: 1, missing: 50, share: 0}],
])('counts the draw entries of %d', (total, expected) => {
  expect(drawProgress(total, 50)).toEqual(expected);
});

it('tints the pearls badge', () => {
  expect(['#EFD9CA', '#abc', 'red'].map(colour => lightenHex(colour))).toEqual([
    '#fbf4f0',
    '#e7ecf1',
    'red',
  ]);
});
