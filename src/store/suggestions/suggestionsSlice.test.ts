import type {UnknownAction} from '@reduxjs/toolkit';

import {rootReducer} from '@/store/store';

import {
  addAlternativeItem,
  addRemovedItem,
  selectSuggestions,
  updateIndex,
} from './suggestionsSlice';

const item = (product_id: number, reference_id?: number) => ({
  product_id,
  reference_id,
  product_name: '',
  product_price: 1,
});
const choose = (product_id: number, line?: number) => addAlternativeItem(item(product_id, line));
/** Every missing item is offered product 7. */
const drop = (product_id: number, line?: number) =>
  addRemovedItem({...item(product_id, line), quantity: 1, suggested_products: [item(7, line)]});
/** One missing item, without a line, for each list of offered products. */
const load = (...offers: number[][]) => {
  const suggestions = offers.map((ids, index) => ({
    ...item(index),
    suggested_products: ids.map(id => item(id)),
  }));
  return {type: 'get_suggestions/fulfilled', payload: {data: {suggestions}}, meta: {}};
};

it.each<[string, UnknownAction[], string[], string[]]>([
  ['a second choice for a line', [choose(7, 1), choose(8, 1)], ['8/1'], []],
  ['one product for two lines', [choose(7, 1), choose(7, 2)], ['7/1', '7/2'], []],
  ['choices without a line', [choose(7), choose(8), choose(7)], ['7/', '8/'], []],
  ['a change of mind, without lines', [load([7, 8]), choose(7), choose(8)], ['8/'], []],
  [
    "another item's choice, without lines",
    [load([7], [7, 8]), choose(7), updateIndex(1), choose(8)],
    ['7/', '8/'],
    [],
  ],
  ['the same items asked for again', [load([7]), choose(7), load([7])], ['7/'], []],
  ['an item that is there after all', [load([7], [8]), choose(7), load([8])], [], []],
  [
    'a replacement that has sold out since',
    [load([7], [8]), choose(7), updateIndex(1), choose(8), load([9], [8])],
    ['8/'],
    [],
  ],
  ['a drop after a choice', [choose(7, 1), choose(7, 2), drop(3, 1), drop(3, 1)], ['7/2'], ['3/1']],
  ['a choice after a drop', [drop(3, 1), drop(4, 2), choose(7, 1)], ['7/1'], ['4/2']],
  ['a drop after a choice, without lines', [choose(7), choose(8), drop(3)], ['8/'], ['3/']],
  ['a choice after a drop, without lines', [drop(3), choose(7)], ['7/'], []],
])('%s', (_, actions, added, removed) => {
  const start = rootReducer(undefined, {type: 'start'});
  const {addedItems, removedItems} = selectSuggestions(actions.reduce(rootReducer, start));
  const named = [addedItems, removedItems].map(items =>
    items.map(one => `${one.product_id}/${one.reference_id ?? ''}`),
  );
  expect(named).toEqual([added, removed]);
});
