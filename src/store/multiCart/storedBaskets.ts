import {storage} from '@/device/storage';
import {type CartBasket, cartBasket} from '@/records/cart';
import {boolean, isRecord} from '@/records/shape';
import {restoreLine} from '@/store/cart/lines';

import {basketIdOf, type Baskets} from './baskets';
import {
  initialState,
  type MultiCartState,
  recalculateBasketTotals,
  recalculateGrandTotals,
} from './multiCartState';

type Stored = Record<string, unknown>;

export const MULTI_CART_PERSIST_VERSION = 2;

/** Totals and counts are not stored: `restoreMultiCart` works them out from the baskets. */
export const MULTI_CART_PERSIST_WHITELIST: (keyof MultiCartState)[] = [
  'baskets',
  'is_multi_ordering_enabled',
];

const camelCase = (name: string) =>
  name.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());

/** Gives these fields the values that version 1 kept under their camel-case names. */
function renamed(stored: unknown, names: string[]): unknown {
  if (!isRecord(stored)) {
    return stored;
  }
  const result = {...stored};
  for (const name of names.filter(one => one.includes('_'))) {
    result[name] = stored[camelCase(name)] ?? stored[name];
    delete result[camelCase(name)];
  }
  return result;
}

function renamedBasket(stored: unknown): unknown {
  const basket = renamed(stored, Object.keys(cartBasket.fields));
  if (!isRecord(basket)) {
    return basket;
  }
  const lines: unknown[] = Array.isArray(basket.items) ? basket.items : [];
  return {
    ...basket,
    vendor_info: renamed(basket.vendor_info, ['is_takeaway']),
    items: lines.map(line => renamed(line, ['added_at', 'last_validated_price'])),
  };
}

/** Baskets were kept in a list for a time; each knows its own key. */
const storedList = (baskets: unknown): unknown[] =>
  typeof baskets === 'object' && baskets !== null ? Object.values(baskets) : [];

/** By the version that they make; versions 0 and 1 have the same form. */
export const multiCartMigrations = {
  2: (stored: Stored): Stored => ({
    ...(renamed(stored, ['is_multi_ordering_enabled']) as Stored),
    baskets: Object.fromEntries(storedList(stored.baskets).map(renamedBasket).entries()),
  }),
};

/** Nothing of a validation or selection outlives the run in which it was made. */
function restoreBasket(stored: unknown): CartBasket | undefined {
  const basket = cartBasket.read(stored);
  if (!basket || basket.items.length === 0) {
    return undefined;
  }
  basket.basket_id = basketIdOf(basket);
  for (const line of basket.items) {
    // A line finds its basket by it, as when an order is paid; older ones were kept without.
    line.platform_id = basket.platform_id;
    if (line.use_stock_system) {
      // Older lines say 0 where nobody had told the stock. What has sold out is never added.
      line.current_stock ||= undefined;
    }
    restoreLine(line);
  }
  basket.validation_status = 'pending';
  basket.validation_errors = [];
  delete basket.last_validated_at;
  basket.is_selected = false;
  basket.is_expanded = false;
  recalculateBasketTotals(basket);
  return basket;
}

/** The partition from its stored record. A basket or line that cannot be read costs only itself. */
export function restoreMultiCart(stored: Stored): MultiCartState {
  const baskets: Baskets = {};
  for (const basket of storedList(stored.baskets).map(restoreBasket)) {
    if (basket) {
      baskets[basket.basket_id] = basket;
    }
  }
  // While baskets were a list, the switch was stored as off for everybody.
  const isOff =
    !Array.isArray(stored.baskets) && boolean.read(stored.is_multi_ordering_enabled) === false;
  const state = {...initialState, baskets, is_multi_ordering_enabled: !isOff};
  recalculateGrandTotals(state);
  return state;
}

const BASKET_START = /"\d+_\d+":(?=\{)/g;
const TEXT_OR_BRACE = /"(?:[^"\\]|\\.)*"|[{}]/g;

/** The JSON object with which the text begins, if it is whole. */
function leadingObject(text: string): unknown {
  let depth = 0;
  for (const {0: token, index} of text.matchAll(TEXT_OR_BRACE)) {
    depth += Number(token === '{') - Number(token === '}');
    if (depth === 0) {
      try {
        return JSON.parse(text.slice(0, index + 1));
      } catch {
        break;
      }
    }
  }
  return undefined;
}

/** The baskets that are still whole in a record that is no longer JSON, as after a write that was cut off. */
export function salvageMultiCart(damaged: string): Stored {
  // The record holds each field as a JSON text of its own, so the baskets are quoted twice.
  const text = damaged.replace(/\\(["\\])/g, '$1');
  const baskets = [...text.matchAll(BASKET_START)].map(({0: key, index}) =>
    leadingObject(text.slice(index + key.length)),
  );
  return {baskets};
}

/** No screen uses it. */
export const clearMultiCartPersistedData = () =>
  storage.removeItem('persist:multiCart').catch(() => {});
