import {createAppStore} from '@/store/store';

import {
  getFilterProductForPaginationAction,
  getGroceryLandingListRebrandingAction,
  getSuggestedProductsForTrackingScreen,
} from './groceryRequests';
import {
  resetGroceryStateAction,
  selectGrocery,
  selectGroceryVendorOf,
  selectSuggestionsForTacking,
} from './grocerySlice';

const BEST_SELLERS = {vendor_id: 5001, platform_id: 5, start: 0, end: 10, has_top_selling: true};

it('holds one vendor, and follows only that vendor’s heart', async () => {
  const {store} = createAppStore();
  await store.dispatch(getGroceryLandingListRebrandingAction({vendor_id: 5001})).unwrap();
  const changeHeart = (id: number, favStatus: number) =>
    store.dispatch({type: 'home/favouriteVendor/fulfilled', payload: {id, favStatus}});
  changeHeart(5001, 1);
  changeHeart(5002, 0);

  expect(selectGroceryVendorOf(store.getState(), 5001)).toMatchObject({id: 5001, favourite: 1});
  expect(selectGroceryVendorOf(store.getState(), 5002)).toBeUndefined();
});

it('keeps the first category of a top list, and nothing of a reply without one', async () => {
  const {store} = createAppStore();
  const {data} = await store.dispatch(getFilterProductForPaginationAction(BEST_SELLERS)).unwrap();
  const held = () => selectGrocery(store.getState()).ProductListFromLandingPage;
  expect(held()).toEqual(data.categories[0]!.products);

  const empty = {data: {...data, categories: []}};
  store.dispatch({type: getFilterProductForPaginationAction.fulfilled.type, payload: empty});
  expect(held()).toEqual([]);
});

it('has suggestions from their request until the reset', async () => {
  const {store} = createAppStore();
  const suggestions = () => selectSuggestionsForTacking(store.getState());
  const asked = store.dispatch(
    getSuggestedProductsForTrackingScreen({...BEST_SELLERS, inc_vendor_details: true}),
  );
  expect(suggestions()).toEqual({isFetching: true, products: []});

  const {products} = await asked.unwrap();
  expect(products).not.toEqual([]);
  expect(suggestions()).toMatchObject({isFetching: false, products, vendor: {id: 5001}});
  store.dispatch(resetGroceryStateAction());
  expect(suggestions()).toBeUndefined();
});
