import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import type {RootState} from '@/store/store';

type Fallback = {platform_id?: number; vendor_name?: string; multi_basket?: number};
type Line = RootState['cart']['items'][number];

/** Unchanged carts are told by their text, so the order of the fields matters. */
const itemOf = (line: Line, {platform_id, vendor_name, multi_basket}: Fallback) => ({
  id: line.id,
  product_id: line.product_id ?? line.id,
  vendor_id: line.vendor_id,
  platform_id: line.platform_id ?? platform_id ?? null,
  product_name: line.name_english ?? line.name ?? '',
  vendor_name: line.vendor_name ?? vendor_name ?? '',
  quantity: line.quantity ?? 1,
  multi_basket: line.multi_basket ?? multi_basket ?? 0,
  adons_list: line.adonsList ?? [],
  remove_list: line.removeList ?? [],
  option_list: line.optionList ?? [],
});

/** What the assistant knows of the customer's carts: the baskets, or else the single cart. */
export function cartForAssistant(state: RootState) {
  const baskets = Object.values(state.multiCart.baskets);
  if (baskets.length === 0) {
    return state.cart.items.map(line =>
      itemOf(line, selectVendorDetailsOf(state, line.vendor_id) ?? {}),
    );
  }
  return baskets.flatMap(({platform_id, vendor_info, items}) =>
    items.map(line => itemOf(line, {...vendor_info, platform_id})),
  );
}
