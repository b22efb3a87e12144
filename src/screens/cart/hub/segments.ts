import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import type {CartMode} from '@/store/multiCart/cartModes';

/** One tab of the hub. */
export type Segment = {
  /** The first of its verticals. */
  platformId: number;
  verticals: number[];
  /** "together": checked out from the hub. The others are bought one at a time, through the cart. */
  kind: 'together' | 'crossVertical' | 'ownCart';
  baskets: UnifiedBasket[];
};

/**
 * Verticals that are ordered together share the first segment, for only what is listed can be
 * selected. Every other vertical has its own. A basket whose vertical has lost its baskets since, by a
 * flag or a setting, can still be ordered with the first segment.
 */
export function segmentsOf(
  baskets: readonly UnifiedBasket[],
  modes: Record<number, CartMode | undefined>,
): Segment[] {
  const kindOf = (vertical: number): Segment['kind'] => {
    if (modes[vertical] === 'multiPlatform') {
      return 'crossVertical';
    }
    const hasBasket = baskets.some(one => one.platformId === vertical && one.system === 'multi');
    return hasBasket ? 'together' : 'ownCart';
  };
  const segment = (kind: Segment['kind'], verticals: number[]): Segment[] =>
    verticals.slice(0, 1).map(platformId => ({
      platformId,
      verticals,
      kind,
      baskets: baskets.filter(basket => verticals.includes(basket.platformId)),
    }));
  const all = [...new Set(baskets.map(basket => basket.platformId))];
  const together = all.filter(vertical => kindOf(vertical) === 'together');
  const others = all.filter(vertical => !together.includes(vertical));
  return [
    ...segment('together', together),
    ...others.flatMap(vertical => segment(kindOf(vertical), [vertical])),
  ];
}
