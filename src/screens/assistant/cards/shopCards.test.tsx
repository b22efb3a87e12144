import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {answerOf, answers, cardOf, opened} from '@test/assistantAnswers';
import {allowBaskets, heldBy} from '@test/carts';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {getVendorListLayout, splitIntoRows} from './vendors/layout';

jest.spyOn(Alert, 'alert').mockImplementation(() => {});

it.each([
  ['pizza near me', 'products', /pizza/i],
  ['milk', 'products', /^Fresh Milk$/],
  ['two burgers', 'products', /Smash/],
  ['أريد برجر', 'products', /برجر/],
  ['the menu of Forno Rosso', 'products', /Garlic Bread/],
  ['pizza restaurants', 'vendors', /Forno Rosso/],
  ['صيدليات', 'vendors', /صيدلية/],
  ["I'm hungry", 'cuisines', /Burgers/],
  ['where is my order?', 'tracking_orders', /Forno Rosso/],
  ['order again', 'order_again', /Forno Rosso/],
  ['how is the weather?', undefined, /./],
])('answers "%s" with %s of the town', (text, type, name) => {
  const customer = type === 'tracking_orders' ? 151 : 102;
  const language = /[a-z]/.test(text) ? 0 : 1;
  const [card] = answerOf(text, {customer, language}).cards ?? [];
  expect(card?.component_type).toBe(type);
  const entries = Object.values(card?.data ?? {}).find(Array.isArray) ?? [{name_english: 'none'}];
  expect(entries[0].name_english ?? entries[0].vendor_name).toMatch(name);
});

it.each([
  ['add two burgers for tomorrow at 7:30', 2],
  ['add milk for tomorrow at 7', 1],
  ['add pizza for four people', 1],
])('takes "%s" for %i', (text, qty) => {
  expect(answerOf(text, {customer: 102}).commands).toMatchObject([
    {action: 'add_to_cart', data: {products: [{qty}]}},
  ]);
});

it('adds a product in the chat, steps its count, and opens one that has options', async () => {
  const loose = {product_id: '5002017', vendor_id: '5002', platform_id: 5, vendor_name: 'Market'};
  const {store, asked} = renderOnScreen(
    cardOf('products', {
      products: [
        {
          ...loose,
          name: 'Milk',
          product_price: 'QR 1,250.50',
          comments: 'Cold',
          product_img: '{"imageSquare":"milk.jpg"}',
        },
        {...loose, product_id: 5002018, name: 'Unpriced', comments: 'Sliced'},
        {vendor_id: 5002, name: 'Without an id'},
        {product_id: 5002019, vendor_id: 5002},
      ],
    }),
    {customer: 102},
  );
  await act(() => allowBaskets(store));
  expect(screen.queryByText('Without an id')).toBeNull();
  await press('Add: Milk');
  await press('One more: Milk');
  expect(heldBy(store)).toEqual({'5002_5': ['2 x 5002017']});
  expect(store.getState().multiCart.baskets['5002_5']?.items).toMatchObject([
    {comments: 'Cold', product_img: 'milk.jpg'},
  ]);
  expect(store.getState().cart.ai_assistant_used).toBe(true);
  expect(screen.getByText(/1,250\.5/)).toBeOnTheScreen();

  await press('Add: Unpriced');
  expect(asked).toMatchObject([
    {payload: {name: 'PRODUCT_DETAILS', params: {item: {comments: 'Sliced'}, wantedUnits: 1}}},
  ]);
});

it('leads to all results: in their shop, in their vertical, or everywhere', async () => {
  const {asked} = renderOnScreen(
    <>
      {cardOf('products', {
        products: [{id: 1015001, vendor_id: 1015, name: 'Double Smash', product_price: 34}],
        search_params: {type: 'VENDOR', vendor_id: '1015', search_inside: ' burgers '},
      })}
      {answers('milk')}
      {answers('fries')}
      {answers('restaurants')}
    </>,
  );
  for (const button of await screen.findAllByRole('button', {name: 'See All'})) {
    await act(async () => fireEvent.press(button));
  }
  expect(asked).toEqual([
    opened('Common', 'VendorDetails', {vendor_id: 1015, search_term: 'burgers'}),
    opened('Common', 'SearchVendor', {its_from_landing_page: false}),
    opened('Common', 'SearchVendor', {its_from_landing_page: true}),
    opened('Common', 'SearchVendor', {its_from_landing_page: false}),
  ]);
});

it('makes a vendor of whatever the assistant calls him, and no delivery time', async () => {
  const vendors = [
    {id: '7', rating: 4.5, designType: 2, cuisines: [{name: 'Grill'}, 'Rice'], discount_en: '20%'},
    {vendor_id: 8, name_english: 'Eight', delivery_time: 15, pro: 1, free_delivery: 1},
    {name_english: 'Nobody'},
  ];
  const {asked} = renderOnScreen(cardOf('restaurants', {Restaurants: vendors}));
  expect(screen.getByText('Grill · Rice')).toBeOnTheScreen();
  expect(screen.getByText('20%')).toBeOnTheScreen();
  expect(screen.getAllByText(/min/)).toHaveLength(1);
  expect(screen.getByText('Free delivery')).toBeOnTheScreen();
  expect(screen.queryByText('Nobody')).toBeNull();
  expect(screen.queryByRole('button', {name: 'View All'})).toBeNull();
  await press('Vendor');
  expect(asked).toEqual([opened('Common', 'VendorLandingPage', {vendor_id: 7})]);
});

it('stands few vendors in a stack, and neighbours of a sideways list in one column', () => {
  const layouts = [0, 5, 6, 10, 11].map(count => getVendorListLayout(count).rows);
  expect(layouts).toEqual([1, 1, 2, 2, 3]);
  expect(getVendorListLayout(30, 'vertical')).toEqual({mode: 'vertical', rows: 1});
  expect(getVendorListLayout(2, 'horizontal-3')).toEqual({mode: 'horizontal', rows: 3});
  const rows = splitIntoRows('abcdefg'.split(''), 2).map(row => row.map(({position}) => position));
  expect(rows).toEqual([
    [0, 2, 4, 6],
    [1, 3, 5],
  ]);
});

it('shows the restaurants of the last chosen cuisine, whose hearts can be taken back', async () => {
  renderOnScreen(<>{answers("I'm hungry")}</>, {customer: 102});
  await press('Burgers', 'checkbox');
  await press('Pizza', 'checkbox');
  const name = 'Favourite: Little Napoli';
  await press(name, 'checkbox');
  await waitFor(() => expect(screen.getByRole('checkbox', {name})).toBeChecked());
  await press(name, 'checkbox');
  await waitFor(() => expect(screen.getByRole('checkbox', {name})).not.toBeChecked());
  expect(sentTo('customer/favourites/update')).toMatchObject([{status: 1}, {status: 0}]);
  expect(screen.queryByText('Smash District')).toBeNull();
});

it('asks for the restaurants again after a failure, when their cuisine is tapped again', async () => {
  renderOnScreen(<>{answers("I'm hungry")}</>, {customer: 102});
  faultsIn(getWorld('default')).push({path: 'vendors/list', status: 500, times: 1});
  await press('Pizza', 'checkbox');
  await waitFor(() => expect(sentTo('customer/v4/vendors/list')).toHaveLength(1));
  expect(screen.queryByText('Little Napoli')).toBeNull();
  await press('Pizza', 'checkbox');
  expect(await screen.findByText('Little Napoli')).toBeOnTheScreen();
});

it('still shows the restaurants of the chosen cuisine when its row comes back into sight', async () => {
  const row = <>{answers("I'm hungry")}</>;
  renderOnScreen(row, {customer: 102});
  await press('Pizza', 'checkbox');
  await screen.findByText('Little Napoli');
  screen.unmount();
  renderOnScreen(row, {customer: 102});
  expect(screen.getByRole('checkbox', {name: 'Pizza'})).toBeChecked();
  expect(screen.getByText('Little Napoli')).toBeOnTheScreen();
  expect(sentTo('customer/v4/vendors/list')).toHaveLength(1);
});

it('orders again, and shows the basket over the chat', async () => {
  const {asked, store} = renderOnScreen(<>{answers('order again', {customer: 102})}</>, {
    customer: 102,
  });
  await act(() => allowBaskets(store));
  await press(/^Forno Rosso/);
  await waitFor(() => expect(asked).toEqual([opened('Common', 'Basket', {isMovaroAI: true})]));
});

it.each([
  [42, '42.00 QR'],
  ['17.5', '17.50 QR'],
  [{balance: 0, currency: 'QAR'}, '0.00 QAR'],
  [{balance: 'QR 1,250.50'}, '1,250.50 QR'],
  [{balance: 'none'}, undefined],
  [{currency: 'QAR'}, undefined],
])('reads the balance %j as %s', (wallet_balance, shown) => {
  renderOnScreen(cardOf('wallet_balance', {wallet_balance}));
  const amount = screen.queryByText(/\d\.\d\d/);
  expect(amount?.props.children?.replace(/[^\w.,]+/g, ' ').trim()).toBe(shown);
});
