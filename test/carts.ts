import {waitFor} from '@testing-library/react-native';

import {PlatformType} from '@/constants/enumerations';
import {storage} from '@/device/storage';
import AnalyticService from '@/services/analytics/AnalyticService';
import {type AddDetails, type AddedProduct, addRequest} from '@/shop/cart/addRequest';
import {handToCart} from '@/store/cart/adding';
import {resetCartStateAction} from '@/store/cart/cartSlice';
import {clearAllBaskets} from '@/store/multiCart/multiCartSlice';
import {type AppStore, createAppStore} from '@/store/store';

const {RESTAURANT, STARS, MARKET, GROCERY} = PlatformType;

/** A product at 10, numbered as in the town: 1001002 is of vendor 1001 in vertical 1. */
export function ware(id: number, more: Partial<AddedProduct> = {}) {
  const vendor_id = Math.floor(id / 1000);
  const platform_id = Math.floor(vendor_id / (vendor_id >= 9400 ? 100 : 1000));
  const names = {name_english: `Ware ${id}`, vendor_name: `Shop ${vendor_id}`};
  return {id, vendor_id, platform_id, product_price: 10, ...names, ...more};
}

export const add = (store: AppStore, product: AddedProduct, more?: AddDetails) =>
  store.dispatch(handToCart(addRequest(product, null, more)));

/** Ends a start with this configuration, and nothing else of it. */
export const startWith = (store: AppStore, configuration: object) =>
  store.dispatch({
    type: 'splashscreen/fulfilled',
    payload: {platforms: [], language_keys: {en: {}, ar: {}}, ...configuration},
  });

/** Empties the carts. Restaurants and Ridir keep baskets, market and grocery cross-vertical ones; the rest is legacy. */
export async function allowBaskets(store: AppStore, more: object = {}) {
  await AnalyticService.initConfig();
  await waitFor(() => {
    const {splash, cart, multiCart} = store.getState();
    expect([splash, cart, multiCart].every(({_persist}) => _persist.rehydrated)).toBe(true);
  });
  store.dispatch(resetCartStateAction());
  store.dispatch(clearAllBaskets());
  startWith(store, {
    multiorder_enabled: true,
    multiorder_verticals: [RESTAURANT, STARS],
    cross_vertical_baskets_support: [MARKET, GROCERY],
    ...more,
  });
}

/** A store with what the last one has saved. */
export async function restartedStore() {
  const {store, persistedStore} = createAppStore();
  await waitFor(() => expect(persistedStore.getState().bootstrapped).toBe(true));
  return {store, save: () => persistedStore.flush()};
}

/** A store with baskets allowed that saves nothing, so the next test starts empty too. */
export async function basketStore() {
  const {store, persistedStore} = createAppStore();
  persistedStore.pause();
  await allowBaskets(store);
  return store;
}

/** Writes a partition's record as an earlier run of that version would have. */
export function keepRecord(partition: string, version: number, fields: Record<string, unknown>) {
  const entries = Object.entries({...fields, _persist: {version, rehydrated: true}});
  const texts = entries.map(([name, value]) => [name, JSON.stringify(value)]);
  return storage.setItem(`persist:${partition}`, JSON.stringify(Object.fromEntries(texts)));
}

type Lines = {product_id: number; quantity: number}[];
const brief = (lines: Lines) => lines.map(line => `${line.quantity} x ${line.product_id}`);

/** What both carts hold: `{cart: ['2 x 9401001'], '1001_1': […]}`. */
export function heldBy(store: AppStore) {
  const {cart, multiCart} = store.getState();
  const baskets = Object.entries(multiCart.baskets).map(([id, {items}]) => [id, brief(items)]);
  return {...(cart.items.length > 0 && {cart: brief(cart.items)}), ...Object.fromEntries(baskets)};
}
