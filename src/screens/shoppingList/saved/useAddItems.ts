import {useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {PlatformType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {ShoppingListEntry} from '@/records/shoppingList';
import {useListEvents} from '@/screens/shoppingList/useListEvents';
import {useUnifiedCart} from '@/shop/cart/useUnifiedCart';
import {needsChoice} from '@/utils/productFacts';

/** Lets the button's spinner be drawn before the adding begins. */
const FIRST_PAINT_MS = 10;
/** A second tap while the basket opens must not count. */
const REST_MS = 500;

/** Puts one unit of everything on a list into the cart with `addOne`, and opens the basket. */
export function useAddItems(list_id: number, addOne: (product: Product) => Promise<void>) {
  const text = useText();
  const go = useGo();
  const isPresent = usePresence();
  const record = useListEvents();
  const {openToast} = useSnackbar();
  const {isInCart} = useUnifiedCart();
  const [isLoading, setLoading] = useState(false);
  const isRunning = useRef(false);

  const isMissing = ({id, vendor_id, platform_id}: Product) =>
    vendor_id !== undefined && !isInCart(id, vendor_id, platform_id || PlatformType.GROCERY);

  async function addAll(products: Product[]) {
    await new Promise(resolve => setTimeout(resolve, FIRST_PAINT_MS));
    for (const product of products.filter(one => !needsChoice(one))) {
      // One after the other: each may have to ask whether to clear the cart.
      await addOne(product);
    }
    const leftOut = products.filter(needsChoice);
    if (leftOut.length > 0) {
      openToast({
        type: 'neutral',
        title: text('lists_needs_choice', 'Not added: options needed'),
        caption: leftOut.map(({name_english}) => name_english).join(' · '),
        showCaption: true,
      });
    }
    if (isPresent()) {
      go('Common', 'Basket');
    }
  }

  function rest() {
    isRunning.current = false;
    setLoading(false);
  }

  async function onAddAllPress(entries: ShoppingListEntry[]) {
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    const available = entries.filter(({unavailable}) => !unavailable);
    record('shopping_list_add_all_tapped', {
      list_id,
      items_attempted: entries.length,
      items_added: available.length,
      items_unavailable: entries.length - available.length,
    });
    setLoading(true);
    await addAll(available.map(({product}) => product).filter(isMissing)).finally(() =>
      setTimeout(rest, REST_MS),
    );
  }

  return {onAddAllPress, isLoading};
}
