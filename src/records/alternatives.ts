import {shownText, tag} from './common';
import {
  boolean,
  either,
  id,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
  truthy,
} from './shape';

const item = {
  product_id: needed(number),
  /** The order's line that is missing. */
  reference_id: id,
  product_name: shownText,
  product_image: text,
  product_price: money,
};

const alternativeItem = record({
  ...item,
  /** Anything but 0 is a promotion. */
  has_promotion: either(number, truthy),
  promotion_price: money,
  tags: list(tag),
});
export type AlternativeItem = Read<typeof alternativeItem>;

const missingItem = record({
  ...item,
  quantity: orElse(number, 1),
  suggested_products: orElse(list(alternativeItem), []),
});
export type MissingProduct = Read<typeof missingItem>;

export const orderSuggestions = record({
  numSuggestions: number,
  suggestions: orElse(list(missingItem), []),
});
export type OrderSuggestions = Read<typeof orderSuggestions>;

const confirmation = record({
  title: shownText,
  description: shownText,
  confirmButton: shownText,
  cancelButton: shownText,
});

export const verifiedSuggestions = record({
  /** The difference can be paid from the wallet; `walletConfirmMessage` asks whether it should. */
  confirmUseWalletBalance: boolean,
  walletConfirmMessage: confirmation,
  confirmMessage: confirmation,
});
export type VerifiedSuggestions = Read<typeof verifiedSuggestions>;

export const placedSuggestions = record({
  message: record({title: shownText, subtitle: shownText}),
  paymentMessage: record({title: shownText, description: shownText}),
});
export type PlacedSuggestions = Read<typeof placedSuggestions>;
