import type {AddToCartRequest, CartItem, CartProduct} from '@/records/cart';
import {showMaxBasketPopup} from '@/store/modal/modalSlice';
import {basketIdOf} from '@/store/multiCart/baskets';
import {recordCartClearedEvent} from '@/store/multiCart/cartEvents';
import {
  deriveVendorTakeaway,
  getPlatformCartMode,
  isMultiCartStorageVertical,
  isMultiPlatformBasketLimitReached,
} from '@/store/multiCart/cartModes';
import {checkCartCompatibility, getCartToClear} from '@/store/multiCart/conflict';
import type {BasketAddPayload} from '@/store/multiCart/lineReducers';
import {addToBasket, clearAllBaskets} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch, RootState} from '@/store/store';

import {addToCart, clearMultiCartProxy, resetCartItems, setCartAiAssistantUsed} from './cartSlice';
import {selectVendorDetailsOf} from './openVendor';
import {isShownByProxy, selectOwnLines} from './selectors';

/** Whose products are to join the carts. */
export type Seller = {vendor_id: number; platform_id: number; multi_basket?: number};

/** A sticker with neither name nor message is none. */
const validateStickerMessage = (custom_sticker: CartItem['custom_sticker']) =>
  custom_sticker?.display_name || custom_sticker?.message ? {custom_sticker} : {};

const tidied = ({custom_sticker, ...item}: CartItem): CartItem => ({
  ...item,
  ...validateStickerMessage(custom_sticker),
  has_custom_sticker: item.has_custom_sticker ?? false,
});

function buildBasketAddPayload(state: RootState, request: AddToCartRequest): BasketAddPayload {
  const {item, vendorInfo, quantity = 1, adonsList, removeList, optionList} = request;
  if (!vendorInfo) {
    throw new Error('vendorInfo is required for multi-cart verticals');
  }
  return {
    product: {
      ...tidied(item),
      product_id: item.id,
      vendor_name: item.vendor_name || vendorInfo.vendor_name,
      has_promotion: item.has_promotion ?? 0,
      multi_basket: item.multi_basket ?? 1,
      use_stock_system: item.use_stock_system ?? 0,
      is_odz: item.is_odz ?? false,
      address_validation: item.address_validation ?? 1,
      adonsList,
      removeList,
      optionList,
    },
    vendor_info: vendorInfo,
    quantity,
    fromItem: request.fromItem,
    RowIndex: request.RowIndex,
    is_redeemed_by_stamps: request.is_redeemed_by_stamps ?? false,
    ...(getPlatformCartMode(state, item.platform_id) === 'multiPlatform' && {
      is_takeaway: deriveVendorTakeaway(state, item.vendor_id),
    }),
  };
}

/**
 * The product's lines are kept in a basket. A vendor that has a basket, or an order that was begun in
 * the legacy cart, goes on there when the cart mode changes: the one would hide the other's lines.
 */
export function goesToBasket(state: RootState, seller: Seller) {
  const basketId = basketIdOf(seller);
  const isBegun = selectOwnLines(state).some(line => basketIdOf(line) === basketId);
  return (
    basketId in state.multiCart.baskets ||
    isShownByProxy(state, seller) ||
    (!isBegun && isMultiCartStorageVertical(state, seller.platform_id))
  );
}

/**
 * How the legacy cart's order is received: as on the vendor's page, whichever list a product came from.
 * What another vendor's wares are in goes on as it was begun, unless nothing can be collected here.
 */
const modeOf = (state: RootState, {vendor_id}: Seller) =>
  selectOwnLines(state).every(line => line.vendor_id === vendor_id) ||
  selectVendorDetailsOf(state, vendor_id)?.has_takeaway === 0
    ? {takeaway_id: deriveVendorTakeaway(state, vendor_id) ? vendor_id : null}
    : {};

/** Where the edited line stands by now: on the page that edits it, others can be taken out of the cart. */
function editedRow({cart, multiCart}: RootState, {item, RowIndex = -1}: AddToCartRequest) {
  const lines = multiCart.baskets[basketIdOf(item)]?.items ?? cart.items;
  const isEdited = (line?: CartProduct) =>
    line?.product_id === item.id && line.added_at === item.added_at;
  // The lines of a reorder join at one moment, so two of one product may look alike.
  return item.added_at === undefined || isEdited(lines[RowIndex])
    ? RowIndex
    : lines.findIndex(isEdited);
}

/** Hands a request to the right cart, or to the basket-limit sheet. It checks no compatibility. */
export const handToCart =
  (asked: AddToCartRequest) => (dispatch: AppDispatch, getState: () => RootState) => {
    const {item} = asked;
    const isForBasket = goesToBasket(getState(), item);
    if (!isForBasket) {
      dispatch(clearMultiCartProxy());
    }
    const state = getState();
    const request = asked.fromItem ? {...asked, RowIndex: editedRow(state, asked)} : asked;
    if (!isForBasket) {
      // A line that is edited leaves the order as it was begun.
      const mode = request.fromItem ? {} : modeOf(state, item);
      dispatch(addToCart({...request, ...mode, item: {...tidied(item), added_at: Date.now()}}));
      return;
    }
    const payload = buildBasketAddPayload(state, request);
    const isRefused = isMultiPlatformBasketLimitReached(state, item.vendor_id, item.platform_id);
    dispatch(isRefused ? showMaxBasketPopup(payload) : addToBasket(payload));
  };

const compatibilityOf = (state: RootState, {vendor_id, platform_id, multi_basket}: Seller) =>
  checkCartCompatibility(state, vendor_id, platform_id, multi_basket);

/**
 * The compatibility. A basket's copy is ended first when it is in the seller's way and no cart screen
 * shows it, or when it is empty and would hide what the carts really hold.
 */
export const checkSeller =
  (seller: Seller) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const isOffScreen = state.cart.proxyCheckoutInProgress || state.cart._isProxyUnseen;
    const isLeftBehind = isOffScreen && !compatibilityOf(state, seller).canAdd;
    const isEmpty = state.cart.isMultiCartProxy && state.cart.items.length === 0;
    if (isLeftBehind || (isEmpty && !isShownByProxy(state, seller))) {
      dispatch(clearMultiCartProxy());
    }
    return compatibilityOf(getState(), seller);
  };

/** Empties the cart that is in the seller's way, and the other one if that still is. */
export const clearCartsFor =
  (seller: Seller) => (dispatch: AppDispatch, getState: () => RootState) => {
    const clearNext = () => {
      const cart = getCartToClear(getState(), seller.platform_id);
      dispatch(recordCartClearedEvent(cart));
      if (cart === 'multi') {
        dispatch(clearAllBaskets());
      }
      dispatch(clearMultiCartProxy());
      if (cart === 'legacy') {
        dispatch(resetCartItems());
      }
    };
    clearNext();
    if (!compatibilityOf(getState(), seller).canAdd) {
      clearNext();
    }
    dispatch(setCartAiAssistantUsed(false));
  };
