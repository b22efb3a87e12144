import type {Asked} from '@dev-backend/asked';
import {findProduct, productRecord} from '@dev-backend/shops/products';
import {say, type Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {Selection} from '@/records/shoppingList';

export type TownList = {
  id: number;
  customer: number;
  vendor_id: number;
  /** What the customer wrote, or both languages for the lists that the town begins with. */
  name: Words;
  description: string;
  items: Selection[];
};

const picks = (vendor: number, terms: Record<number, string>): Selection[] =>
  Object.entries(terms).map(([number, search_term]) => ({
    product_id: vendor * 1000 + Number(number),
    search_term,
  }));

export const shoppingListsIn = recordsOf('shoppingLists', (): Record<number, TownList> => {
  const lists: TownList[] = [
    {
      id: 1,
      customer: 102,
      vendor_id: 5001,
      name: ['Weekly shop', 'مشتريات الأسبوع'],
      description: '',
      items: picks(5001, {
        1: 'fruit',
        4: 'fruit',
        9: 'tomato',
        17: 'milk',
        18: 'eggs',
        22: 'bread',
      }),
    },
    {
      id: 2,
      customer: 102,
      vendor_id: 5002,
      name: ['Friday barbecue', 'شواء الجمعة'],
      description: '',
      items: picks(5002, {14: 'onion', 25: 'chicken', 26: 'meat'}),
    },
  ];
  return Object.fromEntries(lists.map(list => [list.id, list]));
});

export const shareCodeOf = ({id}: TownList) => `list${id}`;

/** A product is unavailable while it is out of stock. */
export function listRecord(list: TownList, asked: Asked) {
  const items = list.items.flatMap(({product_id, search_term}) => {
    const found = findProduct(asked.world, product_id);
    if (!found) {
      return [];
    }
    const product = productRecord(found.product, found.vendor, asked);
    return [{product_id, search_term, product, unavailable: found.product.stock === 0}];
  });
  const available = items.filter(({unavailable}) => !unavailable);
  return {
    id: list.id,
    enc_id: shareCodeOf(list),
    name: say(list.name, asked),
    description: list.description || null,
    vendor_id: list.id % 2 === 0 ? String(list.vendor_id) : list.vendor_id,
    active_items_count: available.length,
    preview_images: available.flatMap(({product}) => product.product_img ?? []),
    items,
    unavailable_items: items.filter(({unavailable}) => unavailable),
  };
}
