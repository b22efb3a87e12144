import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {shoppingListsIn} from '@dev-backend/shoppingLists/lists';
import {productChangesIn} from '@dev-backend/shops/products';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, heldBy, startWith, ware} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {PlatformType} from '@/constants/enumerations';
import {share} from '@/device/links';
import {askPermission, pickMedia} from '@/device/photo';
import {rootNavigationRef} from '@/navigation/rootReference';
import {freeBasket} from '@/screens/cart/basketLimit/freeBasket';
import {ApiClient} from '@/services/api/ApiClient';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {hideMaxBasketPopup} from '@/store/modal/modalSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';

import ShoppingListNavigator from './ShoppingListNavigator';

jest.mock('@/device/photo', () => ({askPermission: jest.fn(), pickMedia: jest.fn()}));
jest.mock('@/device/links', () => ({share: jest.fn(async () => true)}));
jest.mock('@/device/files', () => ({readBase64: async () => 'cGhvdG8='}));

const world = getWorld('default');
const LISTS = 'customer/shopping-lists';
const PHOTO = {uri: 'file:///list.jpg', name: 'list.jpg', type: 'image/jpeg', size: 2048};
const [BANANAS, STRAWBERRIES, MILK, EGGS] = [5001001, 5001004, 5001017, 5001018];

const seeded = structuredClone(shoppingListsIn(world));
beforeEach(() => {
  const lists = shoppingListsIn(world);
  Object.keys(lists).forEach(id => delete lists[Number(id)]);
  Object.assign(lists, structuredClone(seeded));
  productChangesIn(world)[STRAWBERRIES] = {stock: 0};
  productChangesIn(world)[MILK] = {};
  faultsIn(world).length = 0;
});

async function open(params: object, customer: number | null = 102, canSave = true) {
  const app = await startWithPages({shopping_list: ShoppingListNavigator}, customer ?? undefined);
  const methods = {type: true, photo: true, reorder: true};
  act(() => {
    startWith(app.store, {
      shopping_list_config: {enabled: true, platforms: '*', enabled_save_list: canSave, methods},
    });
    app.store.dispatch(updatePlatformId(PlatformType.GROCERY));
  });
  await push('shopping_list', params);
  return app;
}

const pages = () =>
  rootNavigationRef
    .getRootState()
    ?.routes[0]?.state?.routes.at(-1)
    ?.state?.routes.map(({name}) => name.replace('ShoppingList', ''));

async function enter(word: string, field = 'Product name (e.g. Milk)') {
  fireEvent.changeText(await screen.findByLabelText(field), word);
  await act(async () => fireEvent(screen.getByLabelText(field), 'submitEditing'));
}

async function saveAs(name: string) {
  await press('Save shopping list');
  fireEvent.changeText(await screen.findByLabelText('List name'), name);
  await press('Save');
  await screen.findByRole('header', {name});
}

async function choose(action: string) {
  await press('List options');
  await press(action, 'menuitem');
}

it('saves a typed list as a new one, though another was looked at before', async () => {
  const {store, events} = await open({entry_point: 'vendor_landing'});
  await press(/^Friday barbecue/);
  await screen.findByRole('header', {name: 'Friday barbecue'});
  await goBack();
  await press('New shopping list');
  await press('Type');
  await press('Fresh Basket');
  for (const [word, refusal] of [
    [' m ', 'Keyword must be at least 2 characters'],
    ['--', 'Keyword must contain only letters'],
  ] as const) {
    await enter(word);
    await screen.findByText(refusal);
  }
  await enter('tea');
  await press('Find Products');
  await press('Edit, tea');
  await enter('milk', 'tea');
  await press('Find Products');
  expect(pages()).toEqual(['Landing', 'Note', 'Results']);
  await pressFirst(/^Add to basket, .*Milk/);
  // A restaurant that is looked at meanwhile leaves its vertical.
  await push('Home', {});
  act(() => void store.dispatch(updatePlatformId(PlatformType.RESTAURANT)));
  await goBack();
  await saveAs('Dairy');

  expect(sentTo(LISTS).at(-1)).toMatchObject({
    name: 'Dairy',
    description: '',
    vendor_id: 5001,
    items: [{product_id: MILK, search_term: 'milk', option_ids: ''}],
  });
  expect(pages()).toEqual(['Landing', 'ViewSaved']);
  await goBack();
  await press('My lists', 'tab');
  await screen.findByRole('button', {name: 'Dairy, 1'});
  expect(events('shopping_lists_entered')).toEqual([
    {platform_id: 5, entry_point: 'vendor_landing', list_count: 2},
  ]);
  expect(events('shopping_list_saved')).toEqual([
    {platform_id: 5, list_id: 3, source: 'shopping_list_results', item_count: 1},
  ]);
});

it.each([
  ['another line is tapped', () => press('Product name (e.g. Milk)')],
  ['another line is removed', () => press('Remove, eggs')],
  ['a photo is to be added', () => press('Upload an image')],
])('keeps what is being typed when %s', async (_, leave) => {
  await open({vendorId: 5001});
  await press('New shopping list');
  await press('Type');
  await enter('eggs');
  await enter('mlik');
  fireEvent.changeText(screen.getByLabelText('Product name (e.g. Milk)'), 'bread');
  await press('mlik');
  fireEvent.changeText(screen.getByLabelText('mlik'), 'milk');
  await leave();
  await press('Find Products');
  await screen.findByRole('button', {name: 'Edit, bread'});
  expect(screen.getByRole('button', {name: 'Edit, milk'})).toBeTruthy();
  expect(screen.queryByRole('button', {name: 'Edit, mlik'})).toBeNull();
});

it('searches lines that are not saved yet at the next shop', async () => {
  await open({}, 101);
  for (const shop of ['Fresh Basket', 'Daily Pantry']) {
    await press('Type');
    await press(shop);
    if (shop === 'Fresh Basket') {
      await enter('milk');
      await goBack();
    }
  }
  await press('Find Products');
  await screen.findAllByRole('button', {name: /^Add to basket, .*Milk/});
  expect(sentTo('search/products').map(({vendor_id}) => vendor_id)).toEqual([5001, 5008]);
});

it('takes the lines of a photo along that are still being searched', async () => {
  jest.mocked(askPermission).mockResolvedValue('granted');
  jest.mocked(pickMedia).mockResolvedValueOnce(PHOTO);
  await open({}, 101);
  const first = holdAnswer('customer/search/products');
  await press('Photo');
  await press('Fresh Basket');
  await press('Take a photo');
  await first.isAnswered();
  await goBack();
  await press('Type');
  await press('Daily Pantry');
  await first.release();
  for (const line of ['Milk', 'Eggs', 'Bread', 'Tomatoes', 'Chicken']) {
    await screen.findByText(line);
  }
  expect(sentTo('search/products').map(({vendor_id}) => vendor_id)).toEqual([
    5001,
    ...Array<number>(5).fill(5008),
  ]);
});

it('adds to a saved list at that list’s vendor, and shows it anew', async () => {
  await open({});
  await press(/^Friday barbecue/);
  await choose('Add item to list');
  await enter('milk');
  await press('Find Products');
  await pressFirst(/^Add to basket, .*Milk/);
  await press('Save shopping list');

  await screen.findByText(/^4 Items/);
  expect(sentTo('search/products')).toMatchObject([{vendor_id: 5002, start: 0, end: 10}]);
  expect(pages()).toEqual(['Landing', 'ViewSaved']);
});

it('keeps a list whose replacement fails, and then replaces, renames and deletes', async () => {
  await open({vendorId: 5001});
  await press(/^Weekly shop/);
  faultsIn(world).push({path: 'customer/search/products', status: 500, times: 1});
  await press('Replace');
  await press('Try again');
  await screen.findByRole('button', {name: /^Replace, .*Oranges/});
  faultsIn(world).push({path: `${LISTS}/1`, status: 500, times: 1});
  await press(/^Replace, .*Oranges/);
  await press('Replace');
  await press(/^Replace, .*Oranges/);
  await screen.findByText('Product Replaced');
  expect(shoppingListsIn(world)[1]?.items.slice(0, 2)).toEqual([
    {product_id: BANANAS, search_term: 'fruit'},
    {product_id: 5001003, search_term: 'fruit'},
  ]);

  await choose('Edit name');
  fireEvent.changeText(await screen.findByLabelText('List name'), 'Monthly');
  await press('Save');
  await screen.findByRole('header', {name: 'Monthly'});
  await choose('Delete List');
  await press('Delete');
  await screen.findByText(/You don’t have any shopping lists yet/);
});

it('shows changes whose answers leave the list out', async () => {
  await open({vendorId: 5001});
  await press(/^Weekly shop/);
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    return config.method === 'put' ? {...answer, data: '{"data":{}}'} : answer;
  };
  await choose('Edit name');
  fireEvent.changeText(await screen.findByLabelText('List name'), 'Monthly');
  await press('Save');
  await screen.findByRole('header', {name: 'Monthly'});
  await choose('Edit list');
  await press('Remove, Bananas');
  await screen.findByText(/^5 Items/);
  ApiClient.defaults.adapter = devBackendAdapter;
});

it('no longer lists what a deletion without an answer has taken away', async () => {
  await open({vendorId: 5001});
  await press(/^Weekly shop/);
  faultsIn(world).push({path: `${LISTS}/1`, answer: 'none', times: 1});
  await choose('Delete List');
  await press('Delete');
  await screen.findByText(/internet/);
  delete shoppingListsIn(world)[1];
  await goBack();
  await screen.findByText(/You don’t have any shopping lists yet/);
});

it('offers another try when the lists, and with them the vendors, have not come', async () => {
  faultsIn(world).push({path: LISTS, status: 500, times: 1});
  await open({});
  await press('Type');
  expect(screen.queryByText('No vendors found')).toBeNull();
  await press('Try again');
  await press('Daily Pantry');
  await screen.findByLabelText('Product name (e.g. Milk)');
});

it('does not say that nothing was found when a search has failed, and repeats it', async () => {
  await open({vendorId: 5001});
  await press('New shopping list');
  await press('Type');
  faultsIn(world).push({path: 'customer/search/products', status: 500, times: 1});
  await enter('milk');
  await press('Find Products');
  await press('Try again');
  await screen.findAllByRole('button', {name: /^Add to basket, .*Milk/});
  expect(sentTo('search/products').map(({search}) => search)).toEqual(['milk', 'milk']);
});

it('lets a guest buy a shared list, but for what is unavailable, and not change it', async () => {
  const {store, events, asked} = await open({enc_id: 'list1'}, null);
  await press('Add all to basket');
  await waitFor(() => expect(asked).toMatchObject([{payload: {params: {screen: 'Basket'}}}]));

  const lines = selectUnifiedBaskets(store.getState()).flatMap(({items}) => items);
  expect(lines.map(({productId}) => productId)).toEqual([BANANAS, 5001009, MILK, EGGS, 5001022]);
  expect(events('shopping_list_add_all_tapped')).toEqual([
    {platform_id: 5, list_id: 1, items_attempted: 6, items_added: 5, items_unavailable: 1},
  ]);
  expect(screen.queryByRole('button', {name: /^(List options|Replace)$/})).toBeNull();
  expect(pages()).toEqual(['ViewSaved']);
});

it('puts a whole list into the cart also when another basket has to go first', async () => {
  const {store, asked} = await open({enc_id: 'list1'}, null);
  await act(() => allowBaskets(store, {cross_vertical_baskets_max: 1}));
  act(() => add(store, ware(2001001)));
  await press('Add all to basket');
  await waitFor(() => expect(store.getState().modal.maxBasketPopupVisible).toBe(true));
  act(() => {
    store.dispatch(freeBasket('2001_2'));
    store.dispatch(hideMaxBasketPopup());
  });
  await waitFor(() => expect(asked).toMatchObject([{payload: {params: {screen: 'Basket'}}}]));
  const ids = [BANANAS, 5001009, MILK, EGGS, 5001022];
  expect(heldBy(store)).toEqual({'5001_5': ids.map(id => `1 x ${id}`)});
});

it('leaves out of "Add all" what has options, and names it', async () => {
  productChangesIn(world)[MILK] = {choices: {}};
  const {store} = await open({enc_id: 'list1'});
  await press('Add all to basket');
  await screen.findByText('Not added: options needed');

  const lines = selectUnifiedBaskets(store.getState()).flatMap(({items}) => items);
  expect(lines.map(({productId}) => productId)).toEqual([BANANAS, 5001009, EGGS, 5001022]);
  expect(screen.getAllByText(/Milk$/)).toHaveLength(2);
});

it('shares a list, and removes one entry at a time', async () => {
  await open({vendorId: 5001});
  await press(/^Weekly shop/);
  await choose('Share List');
  expect(share).toHaveBeenCalledWith(expect.stringMatching(/Weekly shop\n.*\?enc_id=list1$/));

  await choose('Edit list');
  const removal = holdAnswer(`${LISTS}/1`);
  await press('Remove, Bananas');
  expect(screen.getByRole('button', {name: /^Remove, .*Milk/})).toBeDisabled();
  await removal.release();
  await screen.findByText(/^5 Items/);
  expect(sentTo(`${LISTS}/1`).at(-1)).toMatchObject({remove_item_ids: [BANANAS]});
  expect(screen.getByRole('button', {name: /^Remove, .*Milk/})).toBeEnabled();
});

it.each([
  ['a share link', {enc_id: 'list2'}, /^Friday barbecue/],
  ['a visit at another vendor', {vendorId: 5002}, /^Friday barbecue, /],
])('keeps the draft and the lists beneath %s', async (_, above, sign) => {
  await open({vendorId: 5001});
  await press('New shopping list');
  await press('Type');
  await enter('milk');
  await press('Find Products');
  await pressFirst(/^Add to basket, .*Milk/);
  await push('shopping_list', above);
  await screen.findByRole('enc_id' in above ? 'header' : 'button', {name: sign});
  await goBack();

  await saveAs('Dairy');
  expect(shoppingListsIn(world)[3]).toMatchObject({vendor_id: 5001, items: [{product_id: MILK}]});
  await goBack();
  await press('My lists', 'tab');
  await screen.findByRole('button', {name: /^Weekly shop/});
});

it('begins a visit with neither the lists nor the chosen shop of another one, which keeps it', async () => {
  await open({});
  await press('Fresh Basket');
  await push('shopping_list', {vendorId: 5002});
  await screen.findByRole('button', {name: /^Friday barbecue/});
  // The customer has no list at this shop.
  await push('shopping_list', {vendorId: 5008});
  await screen.findByRole('button', {name: 'Type'});
  await goBack();
  await goBack();
  await screen.findByRole('button', {name: /^Weekly shop/});
  expect(screen.queryByRole('button', {name: /^Friday barbecue/})).toBeNull();
});

it('does not take a new list for the one whose replacement is answered late', async () => {
  await open({vendorId: 5001});
  await press(/^Weekly shop/);
  await press('Replace');
  const replacement = holdAnswer(`${LISTS}/1`);
  await press(/^Replace, .*Oranges/);
  await replacement.isAnswered();
  await goBack();
  await press('New shopping list');
  await press('Type');
  await replacement.release();
  await enter('tea');
  await press('Find Products');
  await press(/^Add to basket, .*Tea/);
  await saveAs('Drinks');
});

it('adds straight to the cart where lists cannot be saved', async () => {
  const {store} = await open({vendorId: 5001}, 102, false);
  await press('Type');
  await enter('eggs');
  await press('Find Products');
  await pressFirst('add to cart');

  await waitFor(() =>
    expect(selectUnifiedBaskets(store.getState())).toMatchObject([{items: [{productId: EGGS}]}]),
  );
  expect(screen.queryByText('Save shopping list')).toBeNull();
  expect(sentTo(LISTS)).toEqual([]);
});

it('saves products of the last order, though the saved lists arrive meanwhile', async () => {
  const lists = holdAnswer(LISTS);
  await open({vendorId: 5001});
  await press('Reorder');
  await lists.isAnswered();
  await lists.release();
  await press(/^Add to basket, Bananas/);
  await saveAs('Again');
  expect(shoppingListsIn(world)[3]?.items).toEqual([
    {product_id: BANANAS, search_term: 'Bananas', option_ids: ''},
  ]);

  await goBack();
  await press('New shopping list');
  await press('Reorder');
  await press(/^Add to basket, Bananas/);
  await press('Save shopping list');
  expect(await screen.findByLabelText('List name')).toHaveDisplayValue('');
});

it('searches a photo’s lines at the vendor just chosen, after tries that came to nothing', async () => {
  jest.mocked(askPermission).mockResolvedValue('granted').mockResolvedValueOnce('blocked');
  jest
    .mocked(pickMedia)
    .mockResolvedValueOnce({...PHOTO, size: 3_000_000})
    .mockResolvedValueOnce(PHOTO);
  const {events} = await open({}, 101);
  faultsIn(world).push({path: 'customer/search/products', status: 500, times: 1});
  for (const outcome of ['Permission Required', 'Image is too large', 'Chicken']) {
    await press('Photo');
    await press('Fresh Basket');
    await press('Take a photo');
    await screen.findByText(outcome);
  }

  // Its search has failed, which is no reason to lose the line.
  await screen.findByText('Milk');
  expect(sentTo('extract-items')).toMatchObject([{image: 'cGhvdG8=', platform_id: 5}]);
  expect(sentTo('search/products').map(({vendor_id}) => vendor_id)).toEqual(Array(5).fill(5001));
  expect(events('shopping_list_ocr_completed')).toEqual([
    {platform_id: 5, high_conf_count: 2, med_conf_count: 2, low_conf_count: 1},
  ]);
});
