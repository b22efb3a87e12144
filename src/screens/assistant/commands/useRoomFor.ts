import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {useOfferLimitAlert} from '@/shop/cart/useOfferLimitAlert';
import {isSoldOut, isStockExhausted} from '@/utils/productFacts';

import {norm} from './looseProduct';

type Named = {name_english?: unknown; name?: unknown};

/** The assistant has said already that they are in the cart. */
export function useTellNotAdded() {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  return (products: Named[]) => {
    const unnamed = text('assistant_unnamed_product', 'One product');
    const names = products
      .map(({name_english, name}) => norm(name_english) || norm(name) || unnamed)
      .join(' · ');
    const message = text('assistant_not_added', 'Not added to the basket: [NAMES]');
    // The customer may go on writing at the foot.
    openSnackbar({message: message.replace('[NAMES]', () => names), position: 'top'});
  };
}

type Limited = Named & Parameters<typeof isSoldOut>[0] & {per_customer_limit?: number};

/** Whether the carts may hold so many units, by stock and offer limit; if not, the customer is told. */
export function useRoomFor() {
  const {hasReachedOfferLimit} = useOfferLimitAlert();
  const tellNotAdded = useTellNotAdded();
  return (product: Limited, units: number) => {
    if (isSoldOut(product) || isStockExhausted(product, units - 1)) {
      tellNotAdded([product]);
      return false;
    }
    return !hasReachedOfferLimit(units - 1, product.per_customer_limit);
  };
}
