import {useAppSelector} from '@/store/hooks';

/** How many items the customer has in the cart and in all baskets. */
export const useCartBadge = (): number =>
  useAppSelector(
    ({cart, multiCart}) =>
      cart.ProductList.reduce((sum, {Quantity}) => sum + Quantity, 0) +
      multiCart.baskets.reduce((sum, {item_count}) => sum + item_count, 0),
  );
