import {unread} from '@/records/common';
import {product} from '@/records/product';
import {route, sends} from '@/records/route';
import {productCategory} from '@/records/search';
import {type Id, list, needed, orElse, record, text} from '@/records/shape';
import {
  type ListNaming,
  recognisedLine,
  type Selection,
  shoppingList,
  vendorChip,
} from '@/records/shoppingList';

type Search = {search: string; vendor_id?: number | null; start: number; end: number};

/** With this origin the search inside a vendor answers with products, not with categories. */
export const searchForList = route({
  method: 'POST',
  path: 'customer/search/products',
  body: sends<Search & {search_origin: 'shopping-list'}>(),
  reply: record({data: needed(record({items: orElse(list(product), [])}))}),
});

/** The same path for the grocery notepad: an entry holds the products of one vendor. */
export const searchForGroceryList = route({
  method: 'POST',
  path: 'customer/search/products',
  body: sends<Search & {cpc_id?: number | string; language_id: number}>(),
  reply: record({data: needed(record({items: orElse(list(productCategory), [])}))}),
});

export const shoppingListsGet = route({
  method: 'GET',
  path: 'customer/shopping-lists',
  body: sends<{vendor_id: number | null}>(),
  reply: record({
    data: needed(
      record({
        shopping_lists: orElse(list(shoppingList), []),
        vendors: orElse(list(vendorChip), []),
      }),
    ),
  }),
});

const ONE_LIST = 'customer/shopping-lists/:shopping_list_id';
const oneList = record({data: orElse(record({shopping_list: shoppingList}), {})});

export const shoppingListCreate = route({
  method: 'POST',
  path: 'customer/shopping-lists',
  body: sends<ListNaming & {vendor_id: number; items: Selection[]}>(),
  reply: oneList,
});

export const shoppingListGet = route({
  method: 'GET',
  path: ONE_LIST,
  body: sends<{shopping_list_id: Id}>(),
  reply: oneList,
});

export const sharedShoppingListGet = route({
  method: 'GET',
  path: 'customer/shopping-lists/shared',
  body: sends<{enc_id: string}>(),
  reply: oneList,
});

export const shoppingListUpdate = route({
  method: 'PUT',
  path: ONE_LIST,
  body: sends<
    Partial<ListNaming> & {
      shopping_list_id: Id;
      items?: Selection[];
      /** Product ids. */
      remove_item_ids?: number[];
    }
  >(),
  reply: oneList,
});

export const shoppingListDelete = route({
  method: 'DELETE',
  path: ONE_LIST,
  body: sends<{shopping_list_id: Id}>(),
  reply: unread,
});

/** `image` is the photo as base64 text, here and below. */
export const listFromImage = route({
  method: 'POST',
  path: 'customer/shopping-lists/extract-items',
  body: sends<{image: string; platform_id: number}>(),
  reply: record({data: orElse(record({items: list(recognisedLine)}), {})}),
});

export const keywordFromImage = route({
  method: 'POST',
  path: 'customer/search/image',
  body: sends<{image: string}>(),
  reply: record({data: orElse(record({text}), {})}),
});
