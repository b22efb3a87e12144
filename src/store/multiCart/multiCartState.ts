import type {
  AlternativeProduct,
  BasketPriceChange,
  CartBasket,
  UnavailableItem,
} from '@/records/cart';
import {countOf, sumOf, totalOf} from '@/store/cart/lines';
import {cents} from '@/utils/price/cents';

import type {Baskets} from './baskets';

export type MultiCartState = {
  baskets: Baskets;
  /** Those that go to checkout, in the order they were selected. */
  selected_basket_ids: string[];
  /** Those that the customer has unselected in the hub. One that is added to is wanted again. */
  left_for_later: string[];
  unavailable_items: UnavailableItem[];
  price_changes: BasketPriceChange[];
  /** By the id of the unavailable product. */
  alternatives: Record<number, AlternativeProduct[]>;
  /** Of the selected baskets; the two counts are of all. */
  grand_total: number;
  total_item_count: number;
  total_basket_count: number;
  is_validating: boolean;
  is_placing_orders: boolean;
  is_fetching_alternatives: boolean;
  last_error?: string;
  validation_errors: Record<string, CartBasket['validation_errors']>;
  is_multi_ordering_enabled: boolean;
  /** The vertical on which the basket hub opens next; the hub clears it. */
  pending_segment?: number;
};

export const initialState: MultiCartState = {
  baskets: {},
  selected_basket_ids: [],
  left_for_later: [],
  unavailable_items: [],
  price_changes: [],
  alternatives: {},
  grand_total: 0,
  total_item_count: 0,
  total_basket_count: 0,
  is_validating: false,
  is_placing_orders: false,
  is_fetching_alternatives: false,
  validation_errors: {},
  is_multi_ordering_enabled: true,
};

export function recalculateBasketTotals(basket: CartBasket) {
  const {delivery_charge = 0, free_delivery_above = 0} = basket.vendor_info;
  basket.subtotal = totalOf(basket.items);
  basket.item_count = countOf(basket.items);
  const isFree = free_delivery_above > 0 && cents(basket.subtotal) >= cents(free_delivery_above);
  basket.delivery_charge = isFree || basket.is_takeaway ? 0 : delivery_charge;
  basket.total = basket.subtotal + basket.delivery_charge - basket.discount;
}

export function recalculateGrandTotals(state: MultiCartState) {
  const baskets = Object.values(state.baskets);
  state.grand_total = sumOf(state.selected_basket_ids, id => state.baskets[id]?.total ?? 0);
  state.total_item_count = sumOf(baskets, basket => basket.item_count);
  state.total_basket_count = baskets.length;
}

/** Deletes baskets with all that is known of them. */
export function deleteBaskets(state: MultiCartState, basketIds: readonly string[]) {
  const stays = (id: string) => !basketIds.includes(id);
  for (const id of basketIds) {
    delete state.baskets[id];
    delete state.validation_errors[id];
  }
  state.selected_basket_ids = state.selected_basket_ids.filter(stays);
  state.unavailable_items = state.unavailable_items.filter(({basket_id}) => stays(basket_id));
  state.price_changes = state.price_changes.filter(({basket_id}) => stays(basket_id));
  recalculateGrandTotals(state);
}

/** Changes a basket, if it exists, and keeps the totals right. One without lines ends. */
export function changeBasket(
  state: MultiCartState,
  basketId: string,
  change: (basket: CartBasket) => void,
) {
  const basket = state.baskets[basketId];
  if (!basket) {
    return;
  }
  const held = basket.item_count;
  change(basket);
  if (basket.items.length > 0) {
    recalculateBasketTotals(basket);
    if (basket.item_count > held) {
      state.left_for_later = state.left_for_later.filter(id => id !== basketId);
    }
  } else {
    // What the last validation found stays: the sheet that tells of it may be open.
    delete state.baskets[basketId];
    state.selected_basket_ids = state.selected_basket_ids.filter(id => id !== basketId);
  }
  recalculateGrandTotals(state);
}
