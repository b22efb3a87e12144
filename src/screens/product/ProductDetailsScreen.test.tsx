import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {priceLine} from '@dev-backend/shops/priceLine';
import {textTable} from '@dev-backend/texts/textTable';
import {favouritesIn} from '@dev-backend/town/favourites';
import {getWorld} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import {formatCurrency} from '@/i18n/money';
import {rootNavigationRef as app} from '@/navigation/rootReference';
import type {ReplyOf} from '@/records/route';
import {productGet, type productSuggestions} from '@/records/routes/productDetails';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {ask} from '@/services/api/ask';
import {productPageParams} from '@/shop/openProduct';
import type {ProductDetailsParams} from '@/shop/productParams';
import {updateAuthToken} from '@/store/auth/authSlice';
import {updateFavoiritesOfProductAction} from '@/store/favourites/favouritesRequests';
import {selectHasFavourites} from '@/store/favourites/favouritesSlice';
import {addFavoriteProductAction} from '@/store/home/favouriteProductRequest';
import {cents} from '@/utils/price/cents';

import ProductDetailsScreen from './ProductDetailsScreen';
import {getRecentStickerNames} from './sticker/recentStickerNames';

const world = getWorld('default');
const Stack = createStackNavigator();
const Menu = () => <View />;

async function startApp(suggestions = false) {
  const {store} = renderOnScreen(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="Menu" component={Menu} />
      <Stack.Screen name="PRODUCT_DETAILS" component={ProductDetailsScreen} />
    </Stack.Navigator>,
  );
  await act(() =>
    allowBaskets(store, {
      language_keys: textTable.keys,
      products_suggestion_config: {enabled: suggestions ? [1] : [], commentsEnabled: [1]},
    }),
  );
  const record = jest.spyOn(AnalyticService, 'recordEvent').mockClear();
  return {
    store,
    lines: () => Object.values(store.getState().multiCart.baskets).flatMap(basket => basket.items),
    events: () => record.mock.calls.map(([name]) => name),
  };
}

/** As a list has it. */
async function listed(product_id: number) {
  const {Product} = await ask(productGet, {product_id, treasureId: null});
  const {options: _, addons: __, removes: ___, productImageList: ____, ...item} = Product[0]!;
  return item;
}

async function open(what: number | ProductDetailsParams, more?: Partial<ProductDetailsParams>) {
  const params = typeof what === 'number' ? {item: await listed(what), ...more} : what;
  await act(async () => app.navigate('PRODUCT_DETAILS', params));
}

async function pressAdd() {
  const button = await screen.findByTestId('add_to_cart_button');
  await act(async () => fireEvent.press(button));
}
const addButton = async () => within(await screen.findByTestId('add_to_cart_button'));
const expectTotal = async (amount: number) =>
  expect((await addButton()).getByText(formatCurrency(amount))).toBeOnTheScreen();
const isOpen = () => app.getCurrentRoute()?.name === 'PRODUCT_DETAILS';

afterEach(() => faultsIn(world).splice(0));

it('prices every tap, and brings a line’s choices back to edit it', async () => {
  const {lines, events} = await startApp();
  await open(1001002);
  await expectTotal(18);
  for (const name of [/^Chicken/, /^Prawns/, /^Spinach/, /^Parmesan/, 'Chilli']) {
    await press(name, 'checkbox');
  }
  await press('One more');
  await expectTotal(49.2);
  await press('Add: Special Request');
  fireEvent.changeText(await screen.findByPlaceholderText('Special Request'), ' No salt ');
  fireEvent.changeText(screen.getByPlaceholderText('Special Request'), 'word '.repeat(101));
  await press('Close');
  await pressAdd();

  expect(isOpen()).toBe(false);
  expect(lines()).toMatchObject([
    {quantity: 2, comments: 'No salt', itemTotal: expect.closeTo(49.2)},
  ]);
  expect(events()).toEqual(['Add Item to Cart']);

  await open({item: lines()[0]!, isFromCart: true, variables: {RowIndex: 0}});
  await expectTotal(49.2);
  expect(screen.getByRole('checkbox', {name: 'Chilli'})).toBeChecked();
  await press(/^Parmesan/, 'checkbox');
  expect((await addButton()).getByText('Update')).toBeOnTheScreen();
  await pressAdd();
  expect(lines()).toMatchObject([
    {quantity: 2, comments: 'No salt', itemTotal: expect.closeTo(43.2)},
  ]);
});

it.each([1, 2, 3, 4, 5, 6, 7, 9, 10, 12, 13, 14, 15])(
  'agrees with basket and back end on product %i',
  async number => {
    const {lines} = await startApp();
    await open(1001000 + number);
    const shown = (await addButton()).getByText(/^QAR/).props.children as string;
    await pressAdd();
    const [line] = lines();
    expect(formatCurrency(line!.itemTotal)).toBe(shown);
    expect(cents(priceLine(world, line)!.total)).toBe(cents(line!.itemTotal));
  },
);

it('adds an option that was tapped too shortly before to have been drawn', async () => {
  const {lines} = await startApp();
  await open(1001002);
  const burrata = await screen.findByRole('checkbox', {name: /^Burrata/});
  const button = screen.getByTestId('add_to_cart_button');
  await act(async () => [burrata, button].forEach(control => fireEvent.press(control)));
  expect(lines()).toMatchObject([{itemTotal: 23}]);
});

it('refuses an incomplete choice and a full group', async () => {
  const {lines} = await startApp();
  await open(1001005);
  await screen.findByText('2 of 2 Selected');
  await press(/^Large/, 'radio');
  await expectTotal(42);
  await pressAdd();
  await screen.findByText('Please choose at least 2');
  await press('OK');
  expect(screen.getByText('1 of 2 Selected')).toBeOnTheScreen();

  await press(/^Pepperoni/, 'checkbox');
  await press(/^Vegetables/, 'checkbox');
  await screen.findByText('You can choose a maximum of 2 Two flavours');
  await press('OK');
  await pressAdd();
  expect(lines()).toMatchObject([{itemTotal: 48}]);
});

it('updates a line at its own price, also when a promotion has begun since', async () => {
  const {store} = await startApp();
  act(() => add(store, ware(3001001)));
  const promoted = {has_promotion: 1, promotion_type_id: 5, promotion_value: 20};
  const {stop} = answerWith({'product/get/id': {Product: [{...ware(3001001), ...promoted}]}});
  await open({item: store.getState().cart.items[0]!, isFromCart: true});
  await expectTotal(10).finally(stop);
});

it('does not charge for a group that has closed', async () => {
  const {lines} = await startApp();
  await open(1001006);
  await press(/^Mushrooms/, 'checkbox');
  await press(/^Truffle oil/, 'checkbox');
  await expectTotal(32);
  await press(/^Mushrooms/, 'checkbox');
  await pressAdd();
  expect(lines()).toMatchObject([{itemTotal: 28}]);
});

it('offers another try, and no add, while the options have not loaded', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startApp();
  const item = await listed(1001004);
  faultsIn(world).push({path: 'customer/product/get/id', status: 500});
  await open({item});
  await screen.findByText('The choices for this item did not load.');
  expect(screen.queryByTestId('add_to_cart_button')).toBeNull();
  await press('Try again');
  await expectTotal(8);
});

it('offers another try for options that do not come, and takes them when they do', async () => {
  await startApp();
  const item = await listed(1001004);
  const answer = holdAnswer('customer/product/get/id');
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
  await open({item});
  await answer.isAnswered();
  await act(() => jest.advanceTimersByTimeAsync(LONG_WAIT_MS));
  jest.useRealTimers();
  expect(screen.getByRole('button', {name: 'Try again'})).toBeOnTheScreen();
  await answer.release();
  await expectTotal(8);
});

it.each([
  ['a price', 1001001, {}, 10],
  ['word of its options', 1001004, {product_price: 0}, 8],
])(
  'adds nothing that was opened without %s before the details are there',
  async (_, id, known, total) => {
    jest.spyOn(console, 'warn').mockImplementation();
    await startApp();
    faultsIn(world).push({path: 'customer/product/get/id', status: 500});
    await open({item: {id, vendor_id: 1001, platform_id: 1, ...known}});
    await screen.findByText('Something went wrong');
    expect(screen.queryByTestId('add_to_cart_button')).toBeNull();
    await press('Try again');
    await expectTotal(total);
  },
);

it('opens no gallery of pictures that come after the tap', async () => {
  await startApp();
  const answer = holdAnswer('customer/product/get/id');
  await open({item: {id: 1001002, vendor_id: 1001, platform_id: 1}});
  await answer.isAnswered();
  await press('Show the pictures');
  await answer.release();
  await expectTotal(18);
  expect(screen.queryByTestId('product_gallery')).toBeNull();
});

it.each([false, true])(
  'says that a product is no longer offered, in place of another try (in the cart: %s)',
  async isFromCart => {
    await startApp();
    await open({item: ware(1001999), isFromCart});
    await screen.findByText('Product no longer available');
    expect(screen.queryByText('Try again')).toBeNull();
  },
);

it('sells a product in its own vertical when its list told of none', async () => {
  const {store} = await startApp();
  const {name_english, vendor_id, product_price} = await listed(5001001);
  await open(productPageParams({id: 5001001, vendor_id, product_price, has_options: 0}));
  await screen.findByText(name_english);
  await pressAdd();
  expect(heldBy(store)).toEqual({'5001_5': ['1 x 5001001']});
});

it.each([false, true])(
  'offers the choices of a product that nothing announces (in the cart: %s)',
  async isFromCart => {
    const {store, lines} = await startApp();
    act(() => add(store, ware(1001005)));
    const {Product} = await ask(productGet, {product_id: 1001005, treasureId: null});
    const {has_options: _, ...details} = Product[0]!;
    const {stop} = answerWith({'product/get/id': {Product: [details]}});
    await open({item: isFromCart ? lines()[0]! : ware(1001005), isFromCart});
    await screen.findByText('2 of 2 Selected').finally(stop);
  },
);

it('lets a line without choices be changed in the cart also when its details cannot be had', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const {store, lines} = await startApp();
  // Its list has told nothing of options.
  act(() => add(store, ware(1001001), {comments: 'No salt'}));
  faultsIn(world).push({path: 'customer/product/get/id', status: 500});
  await open({item: lines()[0]!, isFromCart: true, variables: {RowIndex: 0}});
  expect((await addButton()).getByText('Update')).toBeOnTheScreen();
  await press('One more');
  await pressAdd();
  expect(lines()).toMatchObject([{quantity: 2, comments: 'No salt'}]);
});

it('begins with what the assistant was asked for', async () => {
  const {lines} = await startApp();
  const item = {...(await listed(1001013)), comments: 'no onions'};
  await open(productPageParams(item, {wantedUnits: 2}));
  await pressAdd();
  expect(lines()).toMatchObject([{quantity: 2, comments: 'no onions'}]);
});

it('counts an edited line once against stock and limit', async () => {
  const {store, lines} = await startApp();
  act(() => add(store, ware(5001001, {use_stock_system: 1, current_stock: 5}), {quantity: 3}));
  await open({item: lines()[0]!, isFromCart: true, variables: {RowIndex: 0}});
  for (let tap = 0; tap < 3; tap++) {
    await press('One more');
  }
  expect(screen.getByTestId('product_quantity')).toHaveTextContent('5');
});

it('calls no line sold out before its stock is known', async () => {
  const {store, lines} = await startApp();
  act(() => add(store, ware(5001001, {has_options: 0, use_stock_system: 1})));
  const answer = holdAnswer('customer/product/get/id');
  await open({item: lines()[0]!, isFromCart: true});
  expect((await addButton()).getByText('Update')).toBeOnTheScreen();
  await answer.release();
});

it('lets a line at its limit be lowered, but nothing be added beside it', async () => {
  const {store, lines} = await startApp();
  await open(1001012, {wantedUnits: 5});
  await press('One more');
  await pressAdd();
  await open(1001012);
  expect((await addButton()).getByText('Offer limit reached')).toBeOnTheScreen();
  await pressAdd();
  expect(heldBy(store)).toEqual({'1001_1': ['2 x 1001012']});

  await open({item: lines()[0]!, isFromCart: true, variables: {RowIndex: 0}});
  await press('One less');
  await pressAdd();
  expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001012']});
});

it('keeps the sticker’s name only once its cup is in the cart', async () => {
  const {store, lines, events} = await startApp();
  act(() => add(store, ware(9401001)));
  async function addCupFor(name: string) {
    await open(1001013);
    await press(/Personalise your cup/);
    fireEvent.changeText(await screen.findByLabelText('Name'), name);
    await press('Surprise me');
    await press('Save');
    await pressAdd();
    expect(isOpen()).toBe(false);
  }

  await addCupFor('Basil');
  await press('Cancel');
  expect([lines(), events(), await getRecentStickerNames()]).toEqual([[], [], []]);

  await addCupFor('Mariam');
  await press('Clear');
  await addCupFor('Noor');
  expect(lines().map(line => line.custom_sticker)).toEqual(
    ['Mariam', 'Noor'].map(display_name => ({display_name, message: expect.stringMatching(/\w/)})),
  );
  expect(await getRecentStickerNames()).toEqual(['Noor', 'Mariam']);
});

it('hands a free drink’s choice back without touching a cart', async () => {
  const {store} = await startApp();
  const chosen: unknown[] = [];
  await act(async () => add(store, ware(1001008)));
  await open(1001008, {
    item: {...(await listed(1001008)), per_customer_limit: 1},
    onRedeemSelection: ({item, optionList}) =>
      chosen.push(item.id, ...optionList[0]!.options.map(option => option.added)),
  });
  await press(/^Water/, 'radio');
  await press('Select to order');
  expect([chosen, heldBy(store)]).toEqual([
    [1001008, false, true, false],
    {'1001_1': ['1 x 1001008']},
  ]);
});

it('says of a free drink, too, that it is sold out', async () => {
  await startApp();
  const onRedeemSelection = jest.fn();
  await open(1001008, {item: {...(await listed(1001008)), soldout: 1}, onRedeemSelection});
  expect((await addButton()).getByText('Out of stock')).toBeOnTheScreen();
  await pressAdd();
  expect([isOpen(), onRedeemSelection.mock.calls]).toEqual([false, []]);
});

describe('suggestions', () => {
  const page = () => screen.getByTestId('product_page');
  const cards = () => within(page()).queryAllByRole('button', {name: /^Add: (?!Special)/});
  const reachEnd = () => act(async () => fireEvent(page(), 'endReached'));

  it('come one page at a time, and end after a failure', async () => {
    await startApp(true);
    await open(1012001);
    await screen.findByText('You may also like');
    const first = cards().length;

    const answer = holdAnswer('customer/product/suggestion');
    await reachEnd();
    await answer.isAnswered();
    await reachEnd();
    await answer.release();
    expect(cards()).toHaveLength(first + 12);

    faultsIn(world).push({path: 'customer/product/suggestion', status: 500});
    await reachEnd();
    await waitFor(() => expect(faultsIn(world)).toHaveLength(0));
    await reachEnd();
    await act(() => listed(1012001));
    expect(cards()).toHaveLength(first + 12);
  });

  it('are added and counted on their cards, and lead one page less deep', async () => {
    const {store} = await startApp(true);
    const leaveOutVendors = ApiClient.interceptors.response.use(response => {
      for (const {items} of (response.data as ReplyOf<typeof productSuggestions>).sections ?? []) {
        items.forEach(item => Object.assign(item, {vendor_id: null, platform_id: null}));
      }
      return response;
    });
    await open(1001002, {stackLimit: 1});
    await press('Add: Garlic Bread');
    ApiClient.interceptors.response.eject(leaveOutVendors);
    await press('One more: Garlic Bread');
    expect(heldBy(store)).toEqual({'1001_1': ['2 x 1001001']});
    await press('Add: Pizza by the Slice');
    expect(app.getCurrentRoute()?.params).toMatchObject({item: {id: 1001004}, stackLimit: 0});
  });
});

it('turns the heart back when the back end refuses', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const {store} = await startApp();
  act(() => void store.dispatch(updateAuthToken('t-101')));
  await open(1001001);
  faultsIn(world).push({path: 'customer/favourites/update/product', status: 500});
  await press('Add to favourites');
  await press('Add to favourites');
  await screen.findByText('Added to your favourites.');
  expect(screen.getByRole('button', {name: 'Remove from favourites'})).toBeOnTheScreen();
});

it('shows a favourite as one, and removes it, though no page has loaded the favourites yet', async () => {
  const {store} = await startApp();
  act(() => void store.dispatch(updateAuthToken('t-102')));
  await open(1001002);
  await press('Remove from favourites');
  await screen.findByText('Removed from your favourites.');
  expect(screen.getByRole('button', {name: 'Add to favourites'})).toBeOnTheScreen();
});

it.each([
  ['a saving', true, false],
  ['a saving whose answer is lost', true, true],
  ['a removal whose answer is lost', false, true],
])('does not undo %s that was under way when the page opened', async (_, adds, isLost) => {
  const {store} = await startApp();
  act(() => void store.dispatch(updateAuthToken('t-101')));
  const path = 'customer/favourites/update/product';
  faultsIn(world).push(...(isLost ? [{path, status: 500}] : []));
  const change = {platform_id: 1, product_id: 1001001};
  const answer = holdAnswer(path);
  void store.dispatch(
    adds
      ? addFavoriteProductAction(change)
      : updateFavoiritesOfProductAction({...change, status: 0}),
  );
  await answer.isAnswered();
  const [before, after] = adds ? [[], [1001001]] : [[1001001], []];
  favouritesIn(world)[101] = {vendors: [], products: before};
  await open(1001001);
  await waitFor(() => expect(selectHasFavourites(store.getState())).toBe(true));

  favouritesIn(world)[101] = {vendors: [], products: after};
  await answer.release();
  await press(adds ? 'Add to favourites' : 'Remove from favourites');
  await screen.findByRole('button', {name: 'OK'});
  expect(favouritesIn(world)[101]!.products).toEqual(after);
});
