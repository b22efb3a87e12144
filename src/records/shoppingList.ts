import {shownText} from './common';
import {product} from './product';
import {
  boolean,
  either,
  id,
  list,
  needed,
  number,
  opaque,
  orElse,
  type Read,
  record,
  scalar,
  text,
} from './shape';

const entry = record({
  product_id: number,
  /** The keyword that the product was chosen for. */
  search_term: text,
  unavailable: boolean,
  product: needed(product),
});
export type ShoppingListEntry = Read<typeof entry>;

export const shoppingList = record({
  id: needed(id),
  /** Names the list in a share link. */
  enc_id: text,
  name: shownText,
  description: shownText,
  vendor_id: number,
  active_items_count: orElse(number, 0),
  preview_images: orElse(list(text), []),
  items: orElse(list(entry), []),
  /** Only its length counts. */
  unavailable_items: orElse(list(either(opaque, scalar)), []),
});
export type ShoppingList = Read<typeof shoppingList>;

export const vendorChip = record({id: needed(number), name: shownText, logo: text});
export type VendorChip = Read<typeof vendorChip>;

/** A line read from a photo; `confidence` runs from 0 to 100. */
export const recognisedLine = record({name: needed(text), confidence: orElse(number, 0)});
export type RecognisedLine = Read<typeof recognisedLine>;

/** A product picked for a list. */
export type Selection = {product_id: number; search_term: string; option_ids?: string};

export type ListNaming = {name: string; description: string};
