import type {BodyOf} from '@/records/route';
import {topProducts} from '@/records/routes/grocery';
import {
  keywordFromImage,
  listFromImage,
  searchForList,
  sharedShoppingListGet,
  shoppingListCreate,
  shoppingListDelete,
  shoppingListGet,
  shoppingListsGet,
  shoppingListUpdate,
} from '@/records/routes/shoppingList';
import {ask} from '@/services/api/ask';
import {
  createRequestAction,
  createRouteAction,
  REPEATABLE,
  VERIFY_LIMIT,
} from '@/store/createRequestAction';

/** How many products a keyword's search asks for. */
export const MAX_RESULTS = 10;
const MAX_SIMILAR = 5;

/** One search that hangs must not hold up a photo's other lines, nor the offer of another try. */
const PATIENCE = {timeout: 15_000};

export type ProductQuery = {search: string; vendor_id?: number | null};

export async function searchProducts(query: ProductQuery, end: number, signal?: AbortSignal) {
  const body = {...query, start: 0, end, search_origin: 'shopping-list'} as const;
  return (await ask(searchForList, body, {...PATIENCE, signal})).data.items;
}

export const findSimilarProducts = createRequestAction(
  'shoppingList/findSimilarProducts',
  (query: ProductQuery, {signal}) => searchProducts(query, MAX_SIMILAR, signal),
);

/** No second list can be saved before it has ended. */
export const addProductsToShoppingList = createRouteAction(
  'shoppingList/addProducts',
  shoppingListCreate,
  VERIFY_LIMIT,
);

/** `action` is not sent: it says what the screens show meanwhile. */
export type ListChange = BodyOf<typeof shoppingListUpdate> & {
  action: 'add' | 'replace' | 'rename' | 'remove';
};

export const updateShoppingList = createRequestAction(
  'shoppingList/update',
  (change: ListChange) => {
    const {action: _, ...body} = change;
    return ask(shoppingListUpdate, body, REPEATABLE);
  },
);

export const deleteShoppingList = createRouteAction(
  'shoppingList/delete',
  shoppingListDelete,
  REPEATABLE,
);

export const fetchShoppingListById = createRouteAction('shoppingList/fetchById', shoppingListGet);

export const fetchSharedShoppingList = createRouteAction(
  'shoppingList/fetchShared',
  sharedShoppingListGet,
);

export const fetchAllShoppingLists = createRouteAction('shoppingList/fetchAll', shoppingListsGet);

// No partition listens to these two, so they can share their name.
const FROM_IMAGE = 'shoppingList/extractItemsFromImage';
export const extractItemsFromImage = createRouteAction(FROM_IMAGE, listFromImage, VERIFY_LIMIT);
export const extractSearchKeywordFromImage = createRouteAction(
  FROM_IMAGE,
  keywordFromImage,
  VERIFY_LIMIT,
);

export const lastOrder = createRequestAction(
  'shoppingList/lastOrder',
  (body: BodyOf<typeof topProducts>, {signal}) =>
    ask(
      topProducts,
      {
        ...body,
        has_top_selling: false,
        has_top_savers: false,
        has_last_order: true,
        has_custom_list: false,
      },
      {signal},
    ),
);
