import {selectCartBadge} from '@/store/cart/selectors';
import {useAppSelector} from '@/store/hooks';

/** How many items the customer has in the cart and in all baskets. */
export const useCartBadge = (): number => useAppSelector(selectCartBadge);

/** For a badge that hides at 0. No screen uses it. */
export const useCartBadgeOrUndefined = () => useCartBadge() || undefined;
