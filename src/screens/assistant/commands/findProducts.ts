import {readMoney} from '@/i18n/money';
import {jsonText, list, opaque, record} from '@/records/shape';

import {norm} from './looseProduct';

type Fields = Record<string, unknown>;

/** A product that a command names, and how many of it. `own` is what the command itself tells. */
export type AskedProduct = {id: string; qty: unknown; own: Fields};

const lines = jsonText(record({products: list(opaque)}));

const productsIn = (data: unknown): Fields[] => lines.read(data)?.products ?? [];

/** The products of a command. One without any is a fault of the assistant. */
export function productsFor(action: string, data: unknown): Fields[] {
  const products = productsIn(data);
  if (products.length === 0) {
    console.warn(`${action} action: No products provided in data`);
  }
  return products;
}

const idOf = ({id, product_id, ProductId}: Fields) => norm(id ?? product_id ?? ProductId);

export const askedProducts = (products: Fields[]): AskedProduct[] =>
  products
    .map(own => ({id: idOf(own), qty: own.qty ?? own.quantity, own}))
    .filter(({id}) => id !== '');

/** An entry of the written conversation, or a row of the spoken one. */
export type Shown = {type?: string; component_type?: string; data?: unknown; products?: unknown};

/** What an entry has shown: a card, or a message that brings products itself. */
function shownIn(entry: Shown): Fields[] {
  const isCard = entry.type === 'component' && entry.component_type === 'products';
  return isCard ? productsIn(entry.data) : productsIn({products: entry.products});
}

/** The product as the assistant has shown it last. */
const findProductsFromHistory = (history: readonly Shown[], id: string) =>
  history
    .flatMap(shownIn)
    .findLast(product => idOf(product) === id || norm(product.product_id) === id);

/** A command's line that names its vendor too is enough, also when its card was never seen. */
const normalizeActionProductLine = ({own}: AskedProduct): Fields | undefined => {
  const vendor_id = own.vendor_id ?? own.Vendor_id ?? own.vendorId;
  return norm(vendor_id) ? {...own, vendor_id} : undefined;
};

const pickFirstPositivePrice = (...prices: unknown[]) =>
  prices.find(price => Number(readMoney(price)) > 0);

/** All that is known of a product; nothing when neither card nor command tells whose it is. */
export function resolveFullProduct(
  history: readonly Shown[],
  asked: AskedProduct,
): Fields | undefined {
  const shown = findProductsFromHistory(history, asked.id);
  const line = normalizeActionProductLine(asked);
  if (!shown && !line) {
    return undefined;
  }
  return {
    ...line,
    ...shown,
    // A card may tell another quantity: how many are held, or were ordered.
    qty: asked.qty,
    // A wish ("no onions") may come with the command alone, and then counts before that of the card.
    comments: norm(asked.own.comments) || shown?.comments,
    product_id: (shown ?? line)?.product_id ?? asked.id,
    vendor_id: shown?.vendor_id ?? line?.vendor_id,
    product_price: pickFirstPositivePrice(
      shown?.product_price,
      shown?.price,
      line?.product_price,
      line?.price,
    ),
  };
}
