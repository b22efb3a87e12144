import {createSelector} from '@reduxjs/toolkit';

import i18n from '@/i18n';
import type {UnavailableItem} from '@/records/cart';
import {countOf} from '@/store/cart/lines';
import {selectLocale} from '@/store/splash/splashSlice';
import {textOf} from '@/store/splash/texts';
import type {RootState} from '@/store/store';

import {createBasketId} from './baskets';

const selectBaskets = (state: RootState) => state.multiCart.baskets;

export const selectAllBaskets = createSelector([selectBaskets], baskets => Object.values(baskets));

/** The baskets that go to checkout together. After a restart none is selected. */
export const selectSelectedBaskets = createSelector(
  [selectBaskets, (state: RootState) => state.multiCart.selected_basket_ids],
  (baskets, ids) => ids.flatMap(id => baskets[id] ?? []),
);

export const selectBasketById = (basketId: string) => (state: RootState) =>
  state.multiCart.baskets[basketId];

/** No screen uses it. */
export const selectProductQuantityInBasket =
  (vendorId: number, platformId: number, productId: number) => (state: RootState) => {
    const lines = state.multiCart.baskets[createBasketId(vendorId, platformId)]?.items ?? [];
    return countOf(lines.filter(line => line.product_id === productId));
  };

export type UnavailableItemGroup = {
  basket_id: string;
  vendor_name: string;
  vendor_logo?: string;
  items: UnavailableItem[];
  reasonLabel: string;
};

const REASONS: Record<string, [key: string, english: string]> = {
  out_of_stock: ['Product_out_of_stock', 'Out of stock'],
  vendor_closed: ['vendor_closed', 'Vendor is closed'],
  out_of_zone: ['out_of_delivery_zone', 'Out of delivery zone'],
  price_changed: ['price_changed_significantly', 'Price changed significantly'],
  minimum_not_met: ['minimum_order_not_met', 'Minimum order not met'],
  product_removed: ['product_not_available', 'Product no longer available'],
};

/** One group for each basket and reason, in the order of their first entries. */
export const selectUnavailableItemGroups = createSelector(
  [(state: RootState) => state.multiCart.unavailable_items, selectBaskets, selectLocale],
  (entries, baskets, table) => {
    const text = (key: string, english: string) => textOf(table, key) ?? i18n.t(key) ?? english;
    const groups: Record<string, UnavailableItemGroup> = {};
    for (const entry of entries) {
      const {basket_id, reason} = entry;
      const vendor = baskets[basket_id]?.vendor_info;
      const label = REASONS[reason];
      const group = (groups[`${basket_id}::${reason}`] ??= {
        basket_id,
        vendor_name: vendor?.vendor_name || text('basket_unknown_vendor', 'Unknown vendor'),
        vendor_logo: vendor?.logo,
        items: [],
        reasonLabel: label ? text(...label) : text('basket_line_unavailable', 'Unavailable'),
      });
      group.items.push(entry);
    }
    return Object.values(groups);
  },
);
