import {selectOwnLines} from '@/store/cart/selectors';
import type {RootState} from '@/store/store';

import {basketIdOf, createBasketId, isRidir, parseBasketId} from './baskets';
import {
  isCrossVerticalBasketExperimentCandidate,
  isMultiCartEnabledForVertical,
  isMultiCartStorageVertical,
} from './cartModes';

const IncompatibilityMessages = {
  legacy_has_multi: {
    en: 'To add this item, you need to clear your current cart',
    ar: 'لإضافة هذا المنتج، تحتاج إلى مسح سلة التسوق الحالية',
  },
  multi_has_legacy: {
    en: 'To add this item from restaurant, you need to clear your current cart',
    ar: 'لإضافة هذا المنتج من المطعم، تحتاج إلى مسح سلة التسوق الحالية',
  },
  legacy_different_vendor: {
    en: 'To add items from a different vendor, you need to clear your current cart',
    ar: 'لإضافة منتجات من بائع مختلف، تحتاج إلى مسح سلة التسوق الحالية',
  },
  none: {en: '', ar: ''},
};

export type CartCompatibility = {
  canAdd: boolean;
  requiresClear: boolean;
  reason: keyof typeof IncompatibilityMessages;
  message?: string;
  messageAr?: string;
};

export type CartToClear = 'multi' | 'legacy' | 'none';

const ALLOWED: CartCompatibility = {canAdd: true, requiresClear: false, reason: 'none'};

function refused(reason: CartCompatibility['reason']): CartCompatibility {
  const {en, ar} = IncompatibilityMessages[reason];
  return {canAdd: false, requiresClear: true, reason, message: en, messageAr: ar};
}

const hasBaskets = (state: RootState) => Object.keys(state.multiCart.baskets).length > 0;

const getActiveBasketKeys = (state: RootState) => [
  ...Object.keys(state.multiCart.baskets),
  ...selectOwnLines(state).slice(0, 1).map(basketIdOf),
];

export const getCartPlatformIds = (state: RootState) =>
  new Set(getActiveBasketKeys(state).map(key => parseBasketId(key).platformId));

/** Vendors of one vertical that both carry the flag may share the legacy cart. */
function sharesLegacyCart(state: RootState, platform_id: number, multi_basket?: number) {
  const [first] = state.cart.items;
  return multi_basket === 1 && first?.multi_basket === 1 && first.platform_id === platform_id;
}

function checkAgainstProxy({cart, multiCart}: RootState, vendor_id: number, platform_id: number) {
  const [first] = cart.items;
  const source = cart.multiCartProxySource;
  const isShownToo =
    source !== null &&
    isRidir(source) &&
    isRidir({platform_id}) &&
    createBasketId(vendor_id, platform_id) in multiCart.baskets;
  return !first || first.vendor_id === vendor_id || isShownToo
    ? ALLOWED
    : refused('legacy_different_vendor');
}

/** May a product of this vendor join what the carts hold now? */
export function checkCartCompatibility(
  state: RootState,
  vendor_id: number,
  platform_id: number,
  multi_basket?: number,
): CartCompatibility {
  if (state.cart.isMultiCartProxy) {
    return checkAgainstProxy(state, vendor_id, platform_id);
  }
  if (createBasketId(vendor_id, platform_id) in state.multiCart.baskets) {
    return ALLOWED;
  }
  const verticals = [platform_id, ...getCartPlatformIds(state)];
  if (verticals.every(vertical => isMultiCartStorageVertical(state, vertical))) {
    return ALLOWED;
  }
  const [first] = selectOwnLines(state);
  if (isMultiCartEnabledForVertical(state, platform_id)) {
    return first ? refused('legacy_has_multi') : ALLOWED;
  }
  if (hasBaskets(state)) {
    return refused('multi_has_legacy');
  }
  return !first ||
    first.vendor_id === vendor_id ||
    sharesLegacyCart(state, platform_id, multi_basket)
    ? ALLOWED
    : refused('legacy_different_vendor');
}

export function getCartToClear(state: RootState, platform_id: number): CartToClear {
  const legacy = selectOwnLines(state).length > 0 ? 'legacy' : 'none';
  if (state.cart.multiCartProxySource && hasBaskets(state)) {
    return 'multi';
  }
  return hasBaskets(state) && !isMultiCartEnabledForVertical(state, platform_id) ? 'multi' : legacy;
}

/** The add at which the experiment's test group gets a new basket and its control group a conflict. */
export function isCrossVerticalExposurePoint(
  state: RootState,
  vendor_id: number,
  platform_id: number,
  multi_basket?: number,
): boolean {
  const keys = getActiveBasketKeys(state);
  const isCandidate = (vertical: number) =>
    isCrossVerticalBasketExperimentCandidate(state, vertical);
  return (
    isCandidate(platform_id) &&
    !keys.includes(createBasketId(vendor_id, platform_id)) &&
    keys.some(key => parseBasketId(key).vendorId !== vendor_id) &&
    [...getCartPlatformIds(state)].every(
      vertical => isMultiCartEnabledForVertical(state, vertical) || isCandidate(vertical),
    ) &&
    !sharesLegacyCart(state, platform_id, multi_basket)
  );
}
