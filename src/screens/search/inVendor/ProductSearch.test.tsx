import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {heldBy, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {updatePlatformId} from '@/store/platform/platformSlice';
import {clearRecentList, setSeeAllProducts} from '@/store/search/productSearchSlice';

import ProductSearch from './ProductSearch';

const PATH = 'customer/search/products';
const KITCHEN = {vendor_id: 1005, vendor_name: 'Kitchen'};

const field = () => screen.getByLabelText(/^Search( in|$)/);
async function submit(text: string) {
  fireEvent.changeText(field(), text);
  await act(async () => fireEvent(field(), 'submitEditing'));
}

async function start() {
  const app = await startWithPages({ProductSearch});
  act(() => {
    app.store.dispatch(updatePlatformId(1));
    app.store.dispatch(clearRecentList());
  });
  return app;
}

it('drops a former text’s answer, and keeps each finished search once', async () => {
  const {store, events} = await start();
  await push('ProductSearch', KITCHEN);
  const older = holdAnswer(PATH);
  await submit('chicken');
  await older.isAnswered();
  await submit('Pudding');
  await screen.findByText('Rice Pudding');
  await older.release();
  expect(screen.queryByText(/Chicken/)).toBeNull();
  expect(field()).toHaveDisplayValue('pudding');
  expect(sentTo(PATH).at(-1)).toMatchObject({
    vendor_id: 1005,
    search: 'pudding',
    end: 1000,
    cpc_id: false,
  });

  faultsIn(getWorld('default')).push({path: PATH, status: 500});
  await submit('zzz');
  await press('Try again');
  await waitFor(() => expect(events('Vendor_Search_Zero_Results')).toHaveLength(1));

  await press('Clear the search');
  await press('Remove: zzz');
  await submit('  ');
  await waitFor(() => expect(sentTo(PATH).at(-1)).toMatchObject({search: ''}));
  expect(store.getState().productSearch.SearchRecentListByPlatform).toEqual([
    {keyword: 'pudding', platform_id: 1},
  ]);
  await press('pudding');
  await screen.findByTestId('product_search_results');
});

it.each([
  ['a top list', {vendor_id: 1012, buttonDetails: {key: 'topSelling'}, listItems: [{}]}, 30],
  ['a vendor’s own list', {vendor_id: 1005, list_id: 100552, buttonDetails: {key: 'Picks'}}, 1],
  ['a rail’s products', {...KITCHEN, listItems: [ware(1005001), ware(1005002)]}, 2],
  ['a shopping list’s keyword', {...KITCHEN, fromShoppingList: true, keyword: 'pudding'}, 1],
])('shows %s', async (_, params, least) => {
  await start();
  await push('ProductSearch', params);
  await screen.findByTestId('product_search_results');
  expect(screen.getAllByRole('button', {name: /^Add: /}).length).toBeGreaterThanOrEqual(least);
});

it('offers another try for best sellers that did not come, beneath the usable field', async () => {
  await start();
  const lists = 'customer/v2/product/top-products';
  faultsIn(getWorld('default')).push({path: lists, status: 500});
  await push('ProductSearch', {vendor_id: 1012});
  await press('Try again');
  expect(await screen.findAllByRole('button', {name: /^Add: /})).not.toHaveLength(0);
});

it('keeps handed products beneath another search, and books them at the route’s vendor', async () => {
  const {store} = await start();
  const bare = {id: 1005001, product_id: 1005001, name_english: 'Soup', product_price: 9, tags: []};
  act(() => void store.dispatch(setSeeAllProducts([bare])));
  const vendorDetails = {id: 5002, platform_id: 5};
  await push('ProductSearch', {...KITCHEN, fromSearch: true, vendorDetails});
  await push('ProductSearch', {vendor_id: 5002, buttonDetails: {key: 'topSelling'}});
  await goBack();

  await press('Add: Soup');
  await press(/^One more/);
  expect(heldBy(store)).toEqual({'1005_1': ['2 x 1005001']});
});
