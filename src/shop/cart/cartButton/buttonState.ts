import type {CartProduct} from '@/records/cart';
import type {VendorDetails} from '@/records/vendor';
import {countOf, sumOf} from '@/store/cart/lines';
import {selectOwnLines} from '@/store/cart/selectors';
import {selectUnifiedBaskets, type UnifiedBasket} from '@/store/cart/unifiedCart';
import {isRidir, joinLines} from '@/store/multiCart/baskets';
import {getPlatformCartMode, VerticalIds} from '@/store/multiCart/cartModes';
import type {RootState} from '@/store/store';
import {sumCartPromotionalTotals} from '@/utils/price/line';

export type CartButtonOptions = {
  /** The vendor of the page. */
  VendorDetails?: Partial<VendorDetails>;
  isSearch?: boolean;
  /** For the "View Cart" event of a page without a vendor. */
  viewCartScreenName?: string;
  /** Limits the button to the current vertical. */
  fromPlatform?: boolean;
  /** Limits it to this one. */
  platformScopeId?: number | string;
  fromHome?: boolean;
  /** Shows the cross-vertical baskets of every vertical. */
  globalScope?: boolean;
};

export type CrossVerticalCTA = {
  mode: 'view' | 'multi';
  count: number;
  total: number;
  basketKey?: string;
  platformId: number;
  starsMerged: boolean;
};

type DisplayBasket = UnifiedBasket & {starsMerged?: boolean};

/** A vendor's details may come under another id than his page has asked for. His lines bear either. */
const idsOf = ({id, requested_vendor_id: asked}: Partial<VendorDetails>) =>
  id ? [id, asked ?? id] : undefined;

export function scopeOf(state: RootState, options: CartButtonOptions) {
  const {VendorDetails: vendor, fromPlatform, platformScopeId, fromHome} = options;
  const current = Number(state.platform.platform_id);
  const isGlobal = options.globalScope ?? fromHome ?? false;
  const scopeVertical = Number(platformScopeId ?? current);
  const elsewhere = isGlobal ? undefined : scopeVertical;
  const vertical = vendor?.id ? (vendor.platform_id ?? current) : elsewhere;
  return {
    /** Only on a vendor's page. */
    vendorIds: vendor && idsOf(vendor),
    isStarsVendor: current === VerticalIds.STARS,
    isGlobal,
    limitedTo: fromPlatform || platformScopeId !== undefined ? scopeVertical : undefined,
    vertical,
    mode: vertical === undefined ? undefined : getPlatformCartMode(state, vertical),
  };
}

/** The lines that the button prices. */
export function collectCartLineItems(state: RootState, options: CartButtonOptions): CartProduct[] {
  const {vendorIds, isStarsVendor, limitedTo} = scopeOf(state, options);
  const lines = [...selectOwnLines(state), ...joinLines(Object.values(state.multiCart.baskets))];
  if (vendorIds) {
    return lines.filter(line =>
      isStarsVendor ? isRidir(line) : vendorIds.includes(line.vendor_id),
    );
  }
  return lines.filter(line => limitedTo === undefined || line.platform_id === limitedTo);
}

/** Several Ridir baskets become one, in the place of the first. */
function toDisplayBaskets(baskets: UnifiedBasket[]): DisplayBasket[] {
  const stars = baskets.filter(({platformId}) => platformId === VerticalIds.STARS);
  const [first, ...others] = stars;
  if (!first || others.length === 0) {
    return baskets;
  }
  const merged = {
    ...first,
    starsMerged: true,
    subtotal: sumOf(stars, ({subtotal}) => subtotal),
    itemCount: sumOf(stars, ({itemCount}) => itemCount),
  };
  return baskets.filter(one => !others.includes(one)).map(one => (one === first ? merged : one));
}

export function crossVerticalOf(
  state: RootState,
  options: CartButtonOptions,
): CrossVerticalCTA | undefined {
  const {isGlobal, vendorIds, vertical} = scopeOf(state, options);
  const isInScope = (basket: UnifiedBasket) =>
    isGlobal ||
    (basket.platformId === vertical && (!vendorIds || vendorIds.includes(basket.vendorId)));
  const shown = toDisplayBaskets(
    selectUnifiedBaskets(state).filter(
      basket =>
        basket.itemCount > 0 &&
        getPlatformCartMode(state, basket.platformId) === 'multiPlatform' &&
        isInScope(basket),
    ),
  );
  const [first] = shown;
  if (!first) {
    return undefined;
  }
  const {platformId, basketId: basketKey, subtotal: total, starsMerged = false} = first;
  return shown.length > 1
    ? {mode: 'multi', count: shown.length, total: 0, platformId, starsMerged: false}
    : {mode: 'view', count: 1, total, basketKey, platformId, starsMerged};
}

const isShown = (state: RootState, options: CartButtonOptions, count: number) =>
  scopeOf(state, options).mode === 'multiPlatform'
    ? crossVerticalOf(state, options) !== undefined
    : count > 0;

export function figuresOf(state: RootState, options: CartButtonOptions) {
  const lines = collectCartLineItems(state, options);
  const {promotionalTotal, originalTotal, discount} = sumCartPromotionalTotals(lines);
  const baskets = selectUnifiedBaskets(state);
  return {
    displayItemCount: countOf(lines),
    displayTotal: promotionalTotal,
    displayOriginalTotal: originalTotal,
    displayPromotionalDiscount: discount,
    showCart: isShown(state, options, countOf(lines)),
    totalItemCount: sumOf(baskets, ({itemCount}) => itemCount),
    firstBasketPlatformId: baskets[0]?.platformId,
  };
}
