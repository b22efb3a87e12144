import {act, screen, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';

import {faultsIn} from '@dev-backend/faults';
import {stampsIn} from '@dev-backend/shops/page/stamps';
import {getWorld} from '@dev-backend/world';
import {add, ware} from '@test/carts';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {push, startWithPages} from '@test/vendorPages';

import {showSystemAlert} from '@/device/systemAlert';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {ProductDetailsParams} from '@/shop/productParams';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import TreasureStampsScreen from './TreasureStampsScreen';

jest.mock('@/device/systemAlert', () => ({showSystemAlert: jest.fn()}));

const FLAT_WHITE = 11202003;
const AMERICANO = 11202004;
const world = getWorld('default');

async function open(cards: Record<number, number>) {
  stampsIn(world)[102] = cards;
  const app = await startWithPages({TreasureStamps: TreasureStampsScreen as ComponentType}, 102);
  await push('TreasureStamps', {entry_point: 'header_icon'});
  return app;
}

const tile = (name: string) => screen.getByRole('checkbox', {name});

async function choose(name: string, asked: Awaited<ReturnType<typeof open>>['asked']) {
  await press(name, 'checkbox');
  const {params} = asked.pop()!.payload as {params: ProductDetailsParams};
  const choices = {adonsList: [], removeList: [], optionList: []};
  await act(async () => params.onRedeemSelection?.({...choices, item: params.item}));
}

it('takes as many free drinks as wait, and gives one back without touching the paid line', async () => {
  const {store, asked} = await open({11202: 13});
  const lines = () =>
    selectUnifiedBaskets(store.getState())
      .flatMap(({items}) => items)
      .map(line => [line.productId, Boolean(line.is_redeemed_by_stamps)]);
  await screen.findByText('×2');
  act(() => add(store, ware(FLAT_WHITE)));
  expect(tile('Flat White')).not.toBeChecked();
  expect(screen.queryByText('Order Now')).toBeNull();

  await choose('Flat White', asked);
  await choose('Americano', asked);
  expect(lines()).toEqual([
    [FLAT_WHITE, false],
    [FLAT_WHITE, true],
    [AMERICANO, true],
  ]);
  expect(tile('Karak Tea')).toBeDisabled();
  // The hub opens with the coffee, whatever else waits there.
  await press('Order Now');
  expect(store.getState().multiCart.pending_segment).toBe(112);

  await press('Flat White', 'checkbox');
  expect(tile('Flat White')).toBeChecked();
  act(() => jest.mocked(showSystemAlert).mock.lastCall?.[0].buttons?.[1]?.onPress?.());
  expect(lines()).toEqual([
    [FLAT_WHITE, false],
    [AMERICANO, true],
  ]);
  expect(tile('Karak Tea')).toBeEnabled();
});

it.each([
  ['begins an order to collect', false, true],
  ['joins an order that was begun for delivery', true, false],
])('a free drink %s', async (_, isBegun, isTakeaway) => {
  const {store, asked} = await open({11202: 6});
  await screen.findByText('Americano');
  act(() => void store.dispatch(setIsTakeAway({vendor_id: 11202, value: false})));
  if (isBegun) {
    act(() => add(store, ware(FLAT_WHITE)));
  }
  await choose('Americano', asked);
  expect(tile('Americano')).toBeChecked();
  expect(deriveVendorTakeaway(store.getState(), 11202)).toBe(isTakeaway);
});

it('marks the legacy cart as one to collect', async () => {
  const {store, asked} = await open({11202: 6});
  const variant = jest.spyOn(AnalyticService, 'getVariantValue').mockReturnValue('control');
  await choose('Americano', asked);
  variant.mockRestore();
  expect(store.getState().multiCart.baskets).toEqual({});
  expect(store.getState().cart).toMatchObject({items: [{id: AMERICANO}], takeaway_id: 11202});
});

it('loads again after a failure, and opens a café for take-away', async () => {
  faultsIn(world).push({path: 'customer/stamps', status: 500, times: 1});
  const {asked, events} = await open({11201: 4});
  await press(/try again|retry/i);
  await screen.findByLabelText('4/6');
  expect(screen.queryByText('You have earned a free drink')).toBeNull();
  expect(events('coffee_stamps_viewed')).toEqual([
    {surface: 'my_stamps_page', entry_point: 'header_icon'},
  ]);

  await press(/4\/6|away/);
  expect(asked.at(-1)?.payload).toMatchObject({
    params: {
      screen: 'VendorDetails',
      params: {
        vendor_id: 11201,
        is_stamp: true,
        vendor_open_event_params: {discovery_source: 'my_stamps'},
      },
    },
  });
});

it('puts a refused heart back, and follows one that is changed elsewhere', async () => {
  const {store} = await open({11201: 4});
  const heart = () => screen.getByRole('checkbox', {name: /^Favourite/});
  faultsIn(world).push({path: 'customer/favourites/update', status: 500, times: 1});
  await press(/^Favourite/, 'checkbox');
  await screen.findByText('Planted fault');
  expect(heart()).not.toBeChecked();

  await press(/^Favourite/, 'checkbox');
  expect(heart()).toBeChecked();
  await waitFor(() =>
    expect(sentTo('favourites/update').map(({status}) => status)).toEqual([1, 1]),
  );

  // On the vendor's page above this one.
  const change = {vendor_id: 11201, platform_id: 11, status: 0} as const;
  await act(() => store.dispatch(addFavoriteVendorAction(change)));
  expect(heart()).not.toBeChecked();
});
