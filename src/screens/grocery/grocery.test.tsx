import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {
  addKeywordAndSearchProducts,
  initializeGrocerySearch,
} from '@/store/groceryShoppingList/grocerySearch';
import {
  selectGroceryKeywords,
  selectIsSearching,
} from '@/store/groceryShoppingList/groceryShoppingListSlice';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';

import GroceryListResults from './GroceryListResults';
import GroceryShoppingList from './GroceryShoppingList';

const PATH = 'customer/search/products';
const DETAILS = 'customer/vendors/detail';
const start = () => startWithPages({Notepad: GroceryShoppingList, Results: GroceryListResults});

it('buys what was typed at the grocer’s, though a restaurant was open before', async () => {
  const {store, events, asked} = await start();
  await act(() => store.dispatch(getVendorDetailsAction({vendor_id: 1005})));
  await push('Notepad', {vendorId: 5001, cpc_id: 7});
  for (const word of ['eggs', '?!', 'bananas ', 'BANANAS']) {
    fireEvent.changeText(screen.getByLabelText('Start Typing'), word);
    await act(async () => fireEvent(screen.getByLabelText('Start Typing'), 'submitEditing'));
  }
  await press('Remove, eggs');
  await press('Find Products');
  expect(events('Find Shopping List')).toEqual([{items: ['bananas']}]);

  await push('Results', {});
  await press('Add: Bananas');
  await waitFor(() =>
    expect(selectUnifiedBaskets(store.getState())).toMatchObject([
      {items: [{productId: 5001001, vendorId: 5001}]},
    ]),
  );
  expect(screen.queryByText('eggs')).toBeNull();
  // Another notepad, opened from a shop that the results have led to.
  await push('Notepad', {vendorId: 5002});
  expect(selectGroceryKeywords(store.getState())).toEqual([]);
  await goBack();
  expect(sentTo(PATH)).toMatchObject([
    {search: 'eggs'},
    {search: 'bananas ', vendor_id: 5001, cpc_id: 7, language_id: 0, start: 0, end: 20},
  ]);
  await pressFirst('See All');
  expect(asked.at(-1)).toMatchObject({
    payload: {
      params: {
        screen: 'ProductSearch',
        // The restaurants are still the current vertical.
        params: {vendor_id: 5001, keyword: 'bananas', vendorDetails: {id: 5001, platform_id: 5}},
      },
    },
  });
});

it('fills the list from names, at the vendor who has the first', async () => {
  const {store} = await start();
  const {vendorId} = await act(() =>
    store.dispatch(initializeGrocerySearch({items: ['milk', 'eggs']})).unwrap(),
  );
  await push('Results', {});
  await screen.findByRole('header', {name: 'eggs'});
  expect(vendorId).toBeGreaterThan(5000);
  expect(sentTo(PATH).map(({search, vendor_id}) => [search, vendor_id])).toEqual([
    ['milk', undefined],
    ['eggs', vendorId],
  ]);
});

it('leaves list and vendor alone that follow a list which was closed while it was filled', async () => {
  const {store} = await start();
  const search = holdAnswer(PATH);
  const closed = store.dispatch(initializeGrocerySearch({items: ['milk', 'eggs']}));
  await search.isAnswered();
  closed.abort();
  await act(() => store.dispatch(initializeGrocerySearch({items: ['bananas'], vendorId: 5002})));
  await search.release();
  await waitFor(() => expect(selectIsSearching(store.getState())).toBe(false));
  expect(selectGroceryKeywords(store.getState())).toEqual(['bananas']);
  expect(sentTo(DETAILS)).toMatchObject([{vendor_id: 5002}]);
});

it('searches once more for what got no answer', async () => {
  const {store} = await start();
  faultsIn(getWorld('default')).push({path: PATH, status: 500, times: 1});
  await act(() =>
    store.dispatch(addKeywordAndSearchProducts({search: 'bananas ', vendor_id: 5001, cpc_id: 7})),
  );
  await push('Results', {});
  await press('Try again');
  await screen.findByRole('header', {name: 'bananas'});
  expect(screen.queryByRole('button', {name: 'Try again'})).toBeNull();
  const query = {search: 'bananas ', vendor_id: 5001, cpc_id: 7};
  expect(sentTo(PATH)).toMatchObject([query, query]);
  expect(selectGroceryKeywords(store.getState())).toEqual(['bananas']);
});
