import type {UnavailableItem} from '@/records/cart';
import {sumOf} from '@/store/cart/lines';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import {isRidirBasket} from '@/store/orderPlacing/createVerifyPayload';
import {withAvailableLines} from '@/store/orderPlacing/unavailableItems';

export const STARS_MERGED = 'stars_merged';
/** The legacy cart's own lines. */
export const OWN_CART = 'own_cart';

export type BasketCard = {
  /** A basket's id, `STARS_MERGED` or `OWN_CART`. */
  id: string;
  /** What the card stands for, with all lines. */
  baskets: UnifiedBasket[];
  /** The first of them that has an available line. */
  first: UnifiedBasket;
  /** As they are stored: see `toImageUrl`. */
  logos: (string | undefined)[];
  pictures: (string | undefined)[];
  subtotal: number;
  originalSubtotal: number;
  isTakeaway: boolean;
};

export function cardIdOf(basket: UnifiedBasket) {
  if (basket.system === 'legacy') {
    return OWN_CART;
  }
  return isRidirBasket(basket) ? STARS_MERGED : basket.basketId;
}

const LAST = Number.MAX_SAFE_INTEGER;

/** One card a basket, and one for all Ridir baskets, in the back end's order. They show only available lines. */
export function cardsOf(
  listed: readonly UnifiedBasket[],
  unavailable: readonly UnavailableItem[],
  takeaways: Record<string, boolean | undefined>,
): BasketCard[] {
  const cards = [...new Set(listed.map(cardIdOf))].flatMap((id): BasketCard[] => {
    const baskets = listed.filter(basket => cardIdOf(basket) === id);
    const available = withAvailableLines(baskets, unavailable);
    const lines = available.flatMap(({items}) => items);
    return available.slice(0, 1).map(first => ({
      id,
      baskets,
      first,
      logos: [...new Set(available.map(basket => basket.vendorLogo))].slice(0, 2),
      pictures: lines.map(line => line.image),
      subtotal: sumOf(lines, line => line.itemTotal),
      originalSubtotal: sumOf(lines, line => line.price * line.quantity),
      isTakeaway: baskets.some(basket => takeaways[basket.basketId]),
    }));
  });
  return cards.sort((one, other) => (one.first.sort ?? LAST) - (other.first.sort ?? LAST));
}
