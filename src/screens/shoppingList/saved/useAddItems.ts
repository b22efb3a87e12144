import {useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {PlatformType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {Id} from '@/records/shape';
import type {ShoppingListEntry} from '@/records/shoppingList';
import {useListEvents} from '@/screens/shoppingList/useListEvents';
import {basketLimitSheetClosed} from '@/shop/cart/basketLimitSheetClosed';
import {useUnifiedCart} from '@/shop/cart/useUnifiedCart';
import {useAppStore} from '@/store/hooks';
import {isMultiPlatformBasketLimitReached} from '@/store/multiCart/cartModes';
import {needsChoice} from '@/utils/productFacts';
import {wait} from '@/utils/wait';

/** Lets the button's spinner be drawn before the adding begins. */
const FIRST_PAINT_MS = 10;
/** A second tap while the basket opens must not count. */
const REST_MS = 500;

/** Puts one unit of everything on a list into the cart with `addOne`, and opens the basket. */
export function useAddItems(list_id: Id, addOne: (product: Product) => Promise<boolean>) {
  const text = useText();
  const go = useGo();
  const isPresent = usePresence();
  const store = useAppStore();
  const record = useListEvents();
  const {openToast} = useSnackbar();
  const {isInCart} = useUnifiedCart();
  const [isLoading, setLoading] = useState(false);
  const isRunning = useRef(false);

  const isMissing = ({id, vendor_id, platform_id}: Product) =>
    vendor_id !== undefined && !isInCart(id, vendor_id, platform_id || PlatformType.GROCERY);

  /** False when the customer has made no room for this vendor. */
  async function enter(product: Product) {
    const isAdded = await addOne(product);
    await basketLimitSheetClosed(store);
    const {vendor_id = 0, platform_id = 0} = product;
    return isAdded && !isMultiPlatformBasketLimitReached(store.getState(), vendor_id, platform_id);
  }

  async function addAll(products: Product[]) {
    await wait(FIRST_PAINT_MS);
    for (const product of products.filter(one => !needsChoice(one))) {
      // One after the other: the first may have to ask, and its answer holds for all of this vendor's.
      if (!(await enter(product))) {
        break;
      }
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
