import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, Button} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {ordersOf} from '@dev-backend/orders/orders';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {reorderDetails} from '@/records/reorder';
import {freeBasket} from '@/screens/cart/basketLimit/freeBasket';
import AnalyticService from '@/services/analytics/AnalyticService';
import {reorderToMultiCart} from '@/store/cart/reorder';

import {type ReorderTarget, useReorder} from './useReorder';

const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

function Again({target}: {target: ReorderTarget}) {
  const {reorder} = useReorder({screenName: 'Order List'});
  return <Button title="Again" onPress={() => reorder(target)} />;
}

/** Customer 102's latest order at a vendor, and its lines as `heldBy` writes them. */
async function showOrder(vendor_id: number, configuration?: object, hasFailed?: boolean) {
  const order = ordersOf(world, 102).find(one => one.vendor_id === vendor_id)!;
  const {platform_id} = ware(vendor_id * 1000);
  const target = {order_id: order.id, vendor_id, platform_id, hasFailed};
  const {store, asked} = renderOnScreen(<Again target={target} />, {customer: 102});
  await allowBaskets(store, configuration);
  alert.mockClear();
  const lines = order.lines.map(line => `${line.quantity} x ${line.product_id}`);
  return {store, asked, order, lines};
}

const press = async (name: string) => {
  const button = await screen.findByRole('button', {name: new RegExp(`^${name}$`, 'i')});
  await act(async () => fireEvent.press(button));
};
const opening = (page: string) => [{payload: {name: 'Common', params: {screen: page}}}];

it('fills the basket once for two quick taps, and opens the hub', async () => {
  const {store, asked, lines} = await showOrder(1001);
  const record = jest.spyOn(AnalyticService, 'recordEvent');
  const again = screen.getByRole('button');
  await act(async () => [1, 2].forEach(() => fireEvent.press(again)));

  await waitFor(() => expect(asked).toMatchObject(opening('Basket')));
  expect(heldBy(store)).toEqual({'1001_1': lines});
  expect(record).toHaveBeenCalledWith(
    'Reorder',
    null,
    expect.objectContaining({'Screen Name': 'Order List', 'Vendor ID': 1001}),
  );
});

it.each([
  [1001, '1001_1'],
  [11101, 'cart'],
])(
  'adds of an order that came to nothing only what no cart holds (%s)',
  async (vendor_id, cart) => {
    const {store, asked, order, lines} = await showOrder(vendor_id, undefined, true);
    const [first] = order.lines;
    // As if the customer had lowered it in the cart before the last time.
    for (const [times, quantity] of [1, 1, 3].entries()) {
      first!.quantity = quantity;
      await press('Again');
      await waitFor(() => expect(asked).toHaveLength(times + 1));
    }
    expect(heldBy(store)).toEqual({[cart]: [`3 x ${first!.product_id}`, ...lines.slice(1)]});
  },
);

it('knows drinks of an unpaid order again that differ by their greeting, or by being free', async () => {
  const {store, asked, order} = await showOrder(1001, undefined, true);
  const product_id = 1001001;
  order.lines = [1, 2, 1].map(quantity => ({product_id, name: ['Tea', 'شاي'], quantity, price: 5}));
  act(() => {
    add(store, ware(product_id), {custom_sticker: {display_name: 'Amal', message: ''}});
    add(store, ware(product_id), {
      custom_sticker: {display_name: 'Ziad', message: ''},
      quantity: 2,
    });
    add(store, ware(product_id), {is_redeemed_by_stamps: true});
  });
  const before = heldBy(store);
  await press('Again');
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(heldBy(store)).toEqual(before);
});

it('empties a cart only when the customer agrees and the order has come', async () => {
  const {store, asked, order, lines} = await showOrder(11101, undefined, true);
  // Of the unpaid order's own goods one is still there. It goes too, and must come back.
  act(() => [9401001, order.lines[0]!.product_id].forEach(id => add(store, ware(id))));
  const before = heldBy(store);

  await press('Again');
  await press('Cancel');
  expect(heldBy(store)).toEqual(before);

  faultsIn(world).push({path: 'customer/orders/reorder', status: 500});
  await press('Again');
  await press('Clear');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(heldBy(store)).toEqual(before);

  await press('Again');
  await press('Clear');
  await waitFor(() => expect(asked).toMatchObject(opening('Cart')));
  expect(heldBy(store)).toEqual({cart: lines});
});

it('keeps what the legacy cart holds of the same vendor', async () => {
  const {store, asked, lines} = await showOrder(11101);
  act(() => add(store, ware(11101999)));
  await press('Again');
  await waitFor(() => expect(asked).toMatchObject(opening('Cart')));
  expect(heldBy(store)).toEqual({cart: ['1 x 11101999', ...lines]});
});

it('waits at the basket limit, and goes in after one deletion', async () => {
  const {store, asked, lines} = await showOrder(11201, {
    cross_vertical_baskets_support: [5, 112],
    cross_vertical_baskets_max: 1,
  });
  act(() => add(store, ware(5002001)));
  await press('Again');
  await waitFor(() => expect(store.getState().modal.maxBasketPopupVisible).toBe(true));
  expect(asked).toEqual([]);

  act(() => store.dispatch(freeBasket('5002_5')));
  expect(heldBy(store)).toEqual({'11201_112': lines});
});

it('offers the vendor in place of an order of which nothing is left', async () => {
  const {store, asked, order} = await showOrder(1008);
  order.lines = [{product_id: 1008999, name: ['Gone', 'نفد'], quantity: 1, price: 5}];
  act(() => add(store, ware(9401001)));
  await press('Again');
  await press('Clear');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(heldBy(store)).toEqual({cart: ['1 x 9401001']});

  act(() => alert.mock.calls[0]?.[2]?.[1]?.onPress?.());
  expect(asked).toMatchObject(opening('VendorDetails'));
});

it('prices a line with its choices, the free ones too, and skips what is gone', async () => {
  const {store} = await showOrder(1001);
  const sauces = [
    {id: 1, price: 3, quantity: 1},
    {id: 2, price: 2, quantity: 1},
  ];
  const line = {
    product_id: 7,
    is_available: true,
    product_price: 10,
    Quantity: 2,
    comment: 'Well done',
    addons: [{id: 4, name_english: 'Egg', addon_cost: '4.00'}],
    removes: [{id: 5, item_name: 'Onion'}],
    options: [{id: 6, free_selection: 1, options: sauces}],
  };
  const details = reorderDetails.read({
    vendor: {vendor_id: 1001, platform_id: 1},
    products: [line, {...line, product_id: 8, is_available: false}],
  })!;

  act(() => void reorderToMultiCart(store.dispatch, details));
  expect(store.getState().multiCart.baskets['1001_1']?.items).toMatchObject([
    {
      product_id: 7,
      itemTotal: 2 * (10 + 4 + 2),
      comments: 'Well done',
      removeList: [{name: 'Onion'}],
    },
  ]);
});
