import {basketStore} from '@test/carts';
import {answerOnly} from '@test/sparseAnswers';

import {fetchMenu} from './loadMenu';

const products = [{id: 7, name_english: 'Bread', product_price: 12}];
const tab = (id: number | string, more?: object) => ({id, name_english: `Tab ${id}`, ...more});
const MENU = [
  {id: 1, name_english: 'Empty', products: []},
  {id: 2, name_english: 'Breads', products},
  {id: 3, name_english: 'Cakes', products},
];

it.each([
  ['none is sent', [], ['Breads', 'Cakes']],
  ['none leads to products', [tab('all'), tab(1), tab(9)], ['Breads', 'Cakes']],
  ['some do', [tab(0), tab(1), tab('2'), tab(3)], ['Tab 0', 'Tab 2', 'Tab 3']],
  ['one opens a sheet', [tab(2), tab(1, {has_info_modal: 1})], ['Tab 2', 'Tab 1']],
])('has tabs that lead somewhere, where %s', async (_, tab_list, shown) => {
  const store = await basketStore();
  const sayMore = answerOnly({
    'customer/v3/product/get': {data: {product_list: MENU, tab_list}},
  });
  const menu = await store.dispatch(fetchMenu({vendor_id: 1001})).finally(sayMore);
  expect(menu.tab_list.map(({name_english}) => name_english)).toEqual(shown);
});
