import type {CartItem, VendorInfo} from '@/records/cart';
import {TOP_LEVEL} from '@/records/productDetails';
import type {PastLine, ReorderDetails} from '@/records/reorder';
import type {BodyOf} from '@/records/route';
import {reorderGet} from '@/records/routes/reorder';
import {ask} from '@/services/api/ask';
import {createRequestAction, VERIFY_LIMIT} from '@/store/createRequestAction';
import {addToBasket} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch, AppThunk, RootState} from '@/store/store';

import {goesToBasket} from './adding';
import {addToCart, clearMultiCartProxy, fillCartFromReorder} from './cartSlice';
import {findMatchingProductIndex, makeLine} from './lines';
import {selectOwnLines} from './selectors';

type PastVendor = ReorderDetails['vendor'];

/** Only asks. The lines go in by the two functions below, once the customer has made room. */
export const GetReorderDetailsAction = createRequestAction(
  'cart/reorder',
  async (
    body: BodyOf<typeof reorderGet>,
    {signal, getState},
  ): Promise<{data?: ReorderDetails; _isMultiCart: boolean}> => {
    const reply = await ask(reorderGet, body, {...VERIFY_LIMIT, signal});
    const {vendor_id = 0, platform_id = 0} = reply.data?.vendor ?? {};
    return {...reply, _isMultiCart: goesToBasket(getState(), {vendor_id, platform_id})};
  },
);

const vendorInfoOf = (vendor: PastVendor): VendorInfo => ({
  id: vendor.vendor_id,
  vendor_name: vendor.name_english ?? '',
  vendor_name_ar: vendor.name_ar,
  logo: vendor.logo || vendor.image,
  platform_id: vendor.platform_id ?? 0,
  delivery_time_min: vendor.delivery_time_min ?? vendor.averageDeliveryTime,
  delivery_time_max: vendor.delivery_time_max ?? vendor.averageDeliveryTime,
  delivery_charge: vendor.delivery_charge,
  free_delivery_above: vendor.free_delivery_above,
  DesignType: vendor.DesignType,
  is_open: vendor.is_open ?? true,
  is_busy: vendor.is_busy ?? false,
  minimum_order: vendor.minimum_order,
  is_pro_vendor: vendor.is_pro_vendor ?? vendor.pro_data?.is_pro_vendor ?? false,
  multi_basket: vendor.multi_basket ?? 1,
  is_takeaway: vendor.is_takeaway,
  have_gift_feature: vendor.have_gift_feature,
  share_vendor_message: vendor.share_vendor_message,
});

function lineOf(past: PastLine, vendor: PastVendor) {
  const {is_available: _, Quantity, comment, addons, removes, options, ...product} = past;
  return {
    ...product,
    id: past.product_id,
    vendor_id: vendor.vendor_id,
    vendor_name: vendor.name_english ?? '',
    platform_id: vendor.platform_id ?? 0,
    name: past.name_english,
    quantity: Quantity,
    has_promotion: past.has_promotion ?? 0,
    comments: comment,
    adonsList: addons.map(({id, name_english, addon_cost}) => ({
      id,
      name: name_english,
      name_english,
      price: addon_cost,
      quantity: 1,
      added: true,
    })),
    removeList: removes.map(({id, item_name}) => ({
      id,
      name: item_name,
      name_english: item_name,
      price: 0,
      added: true,
    })),
    optionList: options.map(group => ({
      id: group.id,
      english_name: group.english_name,
      options: group.options.map(chosen => ({...chosen, added: true})),
      min_selection: group.group_min_selection,
      max_selection: group.group_max_selection,
      free_selection: group.free_selection,
      parentGroupId: TOP_LEVEL,
    })),
    is_odz: false,
    use_stock_system: past.use_stock_system ?? 0,
    multi_basket: past.multi_basket ?? 1,
    has_options: past.has_options ?? (options.length > 0 ? 1 : 0),
    address_validation: 1,
    pro_data: vendor.pro_data,
  } satisfies CartItem;
}

export const availableLines = ({products, vendor}: ReorderDetails) =>
  products.filter(past => past.is_available).map(past => lineOf(past, vendor));

/** Only what of it no cart holds any more. */
export function withoutCarted(state: RootState, details: ReorderDetails): ReorderDetails {
  const baskets = Object.values(state.multiCart.baskets);
  // A past order tells neither its stickers nor which drink was free, so several lines may look alike.
  const held = [...selectOwnLines(state), ...baskets.flatMap(({items}) => items)].map(line => ({
    ...line,
    custom_sticker: undefined,
    is_redeemed_by_stamps: false,
  }));
  const missingOf = (past: PastLine) => {
    const line = makeLine({...lineOf(past, details.vendor), added_at: 0});
    let missing = past.Quantity;
    for (const one of held) {
      if (line && findMatchingProductIndex([one], line) === 0) {
        const found = Math.min(one.quantity, missing);
        one.quantity -= found;
        missing -= found;
      }
    }
    return missing;
  };
  const products = details.products
    .map(past => ({...past, Quantity: missingOf(past)}))
    .filter(({Quantity}) => Quantity > 0);
  return {...details, products};
}

/** Adds what can still be had to the vendor's basket, and tells how many lines that were. */
export function reorderToMultiCart(dispatch: AppDispatch, details: ReorderDetails) {
  const vendor_info = vendorInfoOf(details.vendor);
  const lines = availableLines(details);
  lines.forEach(product =>
    dispatch(addToBasket({product, vendor_info, quantity: product.quantity})),
  );
  return lines.length;
}

/** What the legacy cart still holds goes with this vendor, so it stays and the order joins it. */
export const reorderToLegacyCart =
  (details: ReorderDetails): AppThunk =>
  (dispatch, getState) => {
    const items = availableLines(details).map(line => ({...line, added_at: Date.now()}));
    dispatch(clearMultiCartProxy());
    if (selectOwnLines(getState()).length === 0) {
      dispatch(fillCartFromReorder({vendor_id: details.vendor.vendor_id, items}));
      return;
    }
    for (const item of items) {
      const {quantity, adonsList, removeList, optionList} = item;
      dispatch(addToCart({item, quantity, adonsList, removeList, optionList}));
    }
  };
