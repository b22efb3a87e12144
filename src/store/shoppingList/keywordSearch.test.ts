import {holdAnswer} from '@test/holdAnswer';

import {createAppStore} from '@/store/store';

import {addKeywordAndSearchProducts, batchKeywordAndSearch} from './keywordSearch';
import {
  selectAllResults,
  selectAllSelections,
  selectIsSearching,
  selectKeywords,
} from './selectors';
import {addProductsToShoppingList} from './shoppingListRequests';
import {
  clearAll,
  coverDraft,
  deleteKeyword,
  insertKeyword,
  selectProduct,
  uncoverDraft,
} from './shoppingListSlice';

const PATH = 'customer/search/products';

function start() {
  const {store} = createAppStore();
  const add = (search: string, prevId?: string) =>
    store.dispatch(addKeywordAndSearchProducts({search, prevId, vendor_id: 5001}));
  return {store, add};
}

it('edits a keyword in its place, ignores duplicates, and drops picks with their keyword', async () => {
  const {store, add} = start();
  await Promise.all(['milk', 'eggs', 'constructor', 'MILK'].map(word => add(word)));
  store.dispatch(selectProduct({product_id: 1, search_term: 'milk'}));
  store.dispatch(selectProduct({product_id: 2, search_term: 'eggs'}));
  await add('Milk', 'constructor');
  await add('bread', 'eggs');

  expect(selectKeywords(store.getState())).toEqual(['milk', 'bread', 'constructor']);
  expect(selectAllSelections(store.getState())).toEqual([{product_id: 1, search_term: 'milk'}]);
});

it('searches until the last answer, which does not bring back a deleted keyword', async () => {
  const {store, add} = start();
  const held = holdAnswer(PATH);
  const slow = add('milk');
  await held.isAnswered();
  await add('eggs');
  expect(selectIsSearching(store.getState())).toBe(true);

  store.dispatch(deleteKeyword('milk'));
  await held.release();
  await slow;
  expect(selectKeywords(store.getState())).toEqual(['eggs']);
  expect(selectIsSearching(store.getState())).toBe(false);
});

it('keeps the lines of an abandoned photo out of the next list', async () => {
  const {store} = start();
  const held = holdAnswer(PATH);
  const batch = store.dispatch(
    batchKeywordAndSearch({keywords: ['milk', 'eggs'], vendor_id: 5001}),
  );
  await held.isAnswered();
  store.dispatch(clearAll());
  await held.release();
  await batch;
  expect(selectAllResults(store.getState())).toEqual([]);
});

it('keeps the next draft when a list that was left while it was being saved is there', () => {
  const {store} = start();
  const body = {name: 'Dairy', description: '', vendor_id: 5001, items: []};
  store.dispatch(insertKeyword({keyword: 'milk'}));
  store.dispatch(addProductsToShoppingList.pending('save', body));
  store.dispatch(clearAll());
  store.dispatch(insertKeyword({keyword: 'eggs'}));
  store.dispatch(addProductsToShoppingList.fulfilled({data: {}}, 'save', body));
  expect(selectKeywords(store.getState())).toEqual(['eggs']);
});

it('offers another try for a search whose answer came during another visit', async () => {
  const {store, add} = start();
  const held = holdAnswer(PATH);
  const slow = add('milk');
  await held.isAnswered();
  store.dispatch(coverDraft(true));
  expect(selectKeywords(store.getState())).toEqual([]);
  store.dispatch(clearAll());
  await held.release();
  await slow;
  store.dispatch(uncoverDraft());
  expect(selectAllResults(store.getState())).toEqual([{id: 'milk', results: [], hasFailed: true}]);
});
