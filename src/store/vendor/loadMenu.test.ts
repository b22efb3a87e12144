import {basketStore} from '@test/carts';
import {answerOnly} from '@test/sparseAnswers';

import {fetchMenu, loadMenu} from './loadMenu';
import {getSelectedCategory, getSelectedFilter} from './menuSelectors';
import {setFilter, setSelectedCategory} from './vendorProductlistSlice';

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

it('keeps, loaded again, the choices that the new menu still has', async () => {
  const vendor_id = 1001;
  const store = await basketStore();
  const choices = () =>
    [getSelectedCategory, getSelectedFilter].map(read => read(store.getState(), vendor_id));
  async function load(product_list: object[], filters: object[], again: boolean) {
    const sayMore = answerOnly({'customer/v3/product/get': {data: {product_list, filters}}});
    await store.dispatch(loadMenu({vendor_id}, undefined, again)).finally(sayMore);
    return choices();
  }
  await load(MENU, [{category_id: 8}], false);
  store.dispatch(setSelectedCategory({vendor_id, id: 3}));
  store.dispatch(setFilter({vendor_id, id: 8}));
  expect(await load(MENU, [{category_id: 8}], true)).toEqual([3, 8]);
  // Breakfast is over.
  expect(await load(MENU.slice(0, 2), [{category_id: 9}], true)).toEqual([null, 0]);
});
