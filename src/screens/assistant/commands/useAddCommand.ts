import {useNavigation} from '@react-navigation/native';

import {useAnimationRegistry} from '@/screens/assistant/animation/MovaroAIAnimationProvider';
import {basketLimitSheetClosed} from '@/shop/cart/basketLimitSheetClosed';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useOpenProduct} from '@/shop/openProduct';
import {checkSeller} from '@/store/cart/adding';
import {setCartAiAssistantUsed} from '@/store/cart/cartSlice';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppStore} from '@/store/hooks';
import {needsChoice} from '@/utils/productFacts';
import {wait} from '@/utils/wait';

import {getMovaroAIProductQuantity} from './cartLines';
import {recordCartCommand, recordCommand} from './commandEvents';
import {
  type AskedProduct,
  askedProducts,
  productsFor,
  resolveFullProduct,
  type Shown,
} from './findProducts';
import {
  buildMovaroAIAddPayload,
  type ChatProduct,
  looseProduct,
  mergeVendorDetailsForAIProduct,
  parseAIAddQuantity,
} from './looseProduct';
import type {OwnPages} from './useOwnPages';
import {useRoomFor, useTellNotAdded} from './useRoomFor';

/** The card with the product may arrive after the command that adds it. */
const MOST_TRIES = 25;
const BETWEEN_TRIES_MS = 200;
const BEFORE_FLIGHT_MS = 500;

type Wanted = {product: ChatProduct; quantity: number};
type ReadHistory = () => readonly Shown[];

/** "Add two burgers": one product after the other, with the questions of the carts between them. */
export function useAddCommand(readHistory: ReadHistory, {mayOpen, noteOpened}: OwnPages) {
  const store = useAppStore();
  const navigation = useNavigation();
  const openProduct = useOpenProduct();
  const {addToCartWithCheck} = useAddToCart();
  const hasRoomFor = useRoomFor();
  const tellNotAdded = useTellNotAdded();
  const {triggerAnimation} = useAnimationRegistry();

  const unitsOf = ({id, vendor_id}: ChatProduct) =>
    getMovaroAIProductQuantity(store.getState(), id, vendor_id);
  const vendorOf = (id: unknown) => selectVendorDetailsOf(store.getState(), Number(id));

  function findWanted(asked: AskedProduct): Wanted | undefined {
    const record = resolveFullProduct(readHistory(), asked);
    const product = looseProduct(record, vendorOf(record?.vendor_id));
    return product && {product, quantity: parseAIAddQuantity(record?.qty)};
  }

  async function findAll(asked: AskedProduct[]): Promise<Wanted[]> {
    for (let tries = 0; tries < MOST_TRIES && !asked.every(findWanted); tries += 1) {
      await wait(BETWEEN_TRIES_MS);
    }
    const lost = asked.filter(one => !findWanted(one));
    if (lost.length > 0) {
      console.warn(
        '[MovaroAI add_to_cart] Could not resolve products (history + payload) after retries',
        lost.map(({id}) => id),
      );
      tellNotAdded(lost.map(({own}) => own));
    }
    return asked.flatMap(one => findWanted(one) ?? []);
  }

  async function add({product, quantity}: Wanted): Promise<boolean> {
    const held = unitsOf(product);
    if (!hasRoomFor(product, held + quantity)) {
      return false;
    }
    const request = buildMovaroAIAddPayload(product, vendorOf(product.vendor_id), quantity);
    const {canAdd} = store.dispatch(checkSeller(request.item));
    const {cart, multiCart} = store.getState();
    const inTheWay = (cart.items[0] ?? Object.values(multiCart.baskets)[0])?.vendor_id;
    const change = {New_Vendor_ID: product.vendor_id, Source: 'add_to_cart'};
    if (!canAdd) {
      recordCommand('movaro_ai_different_vendor_alert', {Current_Vendor_ID: inTheWay, ...change});
    }
    if (!(await addToCartWithCheck(request))) {
      return false;
    }
    await basketLimitSheetClosed(store);
    if (unitsOf(product) <= (canAdd ? held : 0)) {
      return false;
    }
    if (!canAdd) {
      recordCommand('movaro_ai_different_vendor_cart_cleared', {
        Old_Vendor_ID: inTheWay,
        ...change,
      });
    }
    store.dispatch(setCartAiAssistantUsed(true));
    recordCartCommand('movaro_ai_add_item_to_cart', product, store.getState(), {
      Quantity: String(quantity),
    });
    return true;
  }

  /** On its page the customer chooses what belongs to it, and adds it. Settles when they are back. */
  function choose({product, quantity}: Wanted) {
    recordCommand('movaro_ai_product_options_opened', {
      'Product id': product.id,
      'Product Name': product.name_english,
      'Vendor ID': product.vendor_id,
      Has_Options: product.has_options === 1,
      Source: 'add_to_cart',
    });
    const vendor = mergeVendorDetailsForAIProduct(product, vendorOf(product.vendor_id));
    openProduct(product, {vendor, wantedUnits: quantity, isSilent: true});
    noteOpened();
    return new Promise<void>(resolve => {
      const stop = navigation.addListener('focus', () => {
        stop();
        resolve();
      });
    });
  }

  async function chooseEach(products: Wanted[]) {
    for (const one of products) {
      await choose(one);
    }
  }

  return async function addToCart(data: unknown) {
    const wanted = await findAll(askedProducts(productsFor('add_to_cart', data)));
    const direct = wanted.filter(({product}) => !needsChoice(product));
    for (const one of direct) {
      const isAdded = await add(one);
      if (isAdded && one === direct[0]) {
        setTimeout(() => triggerAnimation(one.product.id), BEFORE_FLIGHT_MS);
      }
    }
    const open = wanted.filter(one => !direct.includes(one));
    if (mayOpen()) {
      // What else the assistant wants to do does not wait for the customer's choices.
      void chooseEach(open);
    } else if (open.length > 0) {
      tellNotAdded(open.map(({product}) => product));
    }
  };
}
