import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {useAnimationRegistry} from '@/screens/assistant/animation/MovaroAIAnimationProvider';
import {useClearCart} from '@/shop/cart/useClearCart';
import {clearMultiCartProxy, resetCartItems} from '@/store/cart/cartSlice';
import {useAppStore} from '@/store/hooks';
import {clearAllBaskets} from '@/store/multiCart/multiCartSlice';
import {wait} from '@/utils/wait';

import {resolveLineMeta, setMovaroAIProductQuantity} from './cartLines';
import {recordCartCommand, recordCommand} from './commandEvents';
import {productsFor} from './findProducts';
import {norm} from './looseProduct';
import {useRoomFor} from './useRoomFor';

/** So the customer sees one row change after the other. */
const BETWEEN_LINES_MS = 50;
const CLEARING_MS = 200;

/** "Make it three", "remove it", "empty my cart". */
export function useCartCommands() {
  const store = useAppStore();
  const text = useText();
  const askToClear = useClearCart();
  const hasRoomFor = useRoomFor();
  const {triggerAllClearCartAnimations, triggerPopupQtyCelebration} = useAnimationRegistry();

  async function setQuantities(changes: {id: unknown; quantity: unknown}[]) {
    for (const {id, quantity} of changes) {
      const line = resolveLineMeta(store.getState(), norm(id));
      const units = Number.parseInt(norm(quantity), 10);
      if (!(units >= 0)) {
        console.warn(`Invalid quantity for product ${norm(id)}: ${norm(quantity)}`);
      } else if (line && (units <= line.quantity || hasRoomFor(line, units))) {
        store.dispatch(setMovaroAIProductQuantity(norm(id), units));
        record(line, units);
        if (units > line.quantity) {
          triggerPopupQtyCelebration(line.product_id);
        }
        await wait(BETWEEN_LINES_MS);
      }
    }
  }

  function record(line: CartProduct, units: number) {
    const held = String(line.quantity);
    const change =
      units === 0 ? {Quantity: held} : {'Old Quantity': held, 'New Quantity': String(units)};
    recordCartCommand(
      units === 0 ? 'movaro_ai_remove_item_from_cart' : 'movaro_ai_update_cart_quantity',
      line,
      store.getState(),
      {Source: 'ai_action', ...change},
    );
  }

  return {
    remove_from_cart: (data: unknown) =>
      setQuantities(productsFor('remove_from_cart', data).map(({id}) => ({id, quantity: 0}))),

    update_cart_quantity: (data: unknown) =>
      setQuantities(
        productsFor('update_cart_quantity', data).map(({id, quantity, qty}) => ({
          id,
          quantity: quantity ?? qty,
        })),
      ),

    async clear_cart() {
      const isAgreed = await askToClear(
        {},
        {
          message: text(
            'Are_you_sure_you_want_to_clear_cart',
            'Are you sure you want to clear the cart?',
          ),
        },
      );
      if (!isAgreed) {
        return;
      }
      const {cart, multiCart} = store.getState();
      const inBaskets = Object.values(multiCart.baskets).flatMap(({items}) => items);
      recordCommand('movaro_ai_clear_cart_confirmed', {
        Items_Count: inBaskets.length || cart.items.length,
        Source: 'ai_action',
      });
      if (triggerAllClearCartAnimations()) {
        await wait(CLEARING_MS);
      }
      store.dispatch(clearAllBaskets());
      store.dispatch(clearMultiCartProxy());
      store.dispatch(resetCartItems());
    },
  };
}
