import {useText} from '@/hooks/useText';
import {useMovaroAIAnimation} from '@/screens/assistant/animation/MovaroAIAnimationProvider';
import {useClearCart} from '@/shop/cart/useClearCart';
import {clearMultiCartProxy, resetCartItems} from '@/store/cart/cartSlice';
import {useAppStore} from '@/store/hooks';
import {clearAllBaskets} from '@/store/multiCart/multiCartSlice';

import {resolveLineMeta, setMovaroAIProductQuantity} from './cartLines';
import {recordCartCommand, recordCommand} from './commandEvents';
import {productsIn} from './findProducts';
import {norm} from './looseProduct';
import {wait} from './wait';

/** So the customer sees one row change after the other. */
const BETWEEN_LINES_MS = 50;
const CLEARING_MS = 200;

/** "Make it three", "remove it", "empty my cart". */
export function useCartCommands() {
  const store = useAppStore();
  const text = useText();
  const askToClear = useClearCart();
  const {triggerAllClearCartAnimations} = useMovaroAIAnimation();

  async function setQuantities(changes: {id: unknown; quantity: unknown}[]) {
    for (const {id, quantity} of changes) {
      const line = resolveLineMeta(store.getState(), norm(id));
      if (line && store.dispatch(setMovaroAIProductQuantity(norm(id), norm(quantity)))) {
        const isRemoved = Number.parseInt(norm(quantity), 10) === 0;
        recordCartCommand(
          isRemoved ? 'remove_item_from_cart' : 'update_cart_quantity',
          line,
          store.getState(),
          {
            Source: 'ai_action',
            ...(isRemoved
              ? {Quantity: String(line.quantity)}
              : {'Old Quantity': String(line.quantity), 'New Quantity': norm(quantity)}),
          },
        );
        await wait(BETWEEN_LINES_MS);
      }
    }
  }

  return {
    remove_from_cart: (data: unknown) =>
      setQuantities(productsIn(data).map(({id}) => ({id, quantity: 0}))),

    update_cart_quantity: (data: unknown) =>
      setQuantities(
        productsIn(data).map(({id, quantity, qty}) => ({id, quantity: quantity ?? qty})),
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
      recordCommand('clear_cart_confirmed', {
        Items_Count: multiCart.total_item_count || cart.items.length,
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
