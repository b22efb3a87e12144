import {card, listing, shownText} from './common';
import {productFields, withProductIds} from './product';
import {converted, list, number, orElse, type Read, record, text} from './shape';

export const tamweenConfig = record({
  bg_image: text,
  how_it_works: record({title: text, description: text, items: orElse(list(card), [])}),
  otp_verification_info: record({
    ...card.fields,
    header_title: text,
    /** Minutes until another code may be asked for. */
    otp_ttl: number,
  }),
  session_expired_info: record({image: text, title: text, description: text}),
});
export type TamweenConfig = Read<typeof tamweenConfig>;

/** A product that the ration card entitles to. `per_customer_limit` is what is left of the month. */
export const tamweenProduct = converted(
  record({
    ...productFields,
    category_id: number,
    ref_vendor_id: number,
  }),
  withProductIds,
);
export type TamweenProduct = Read<typeof tamweenProduct>;

export const tamweenGoods = listing('products', {
  vendor: record({
    id: number,
    name_english: shownText,
    use_stock_system: productFields.use_stock_system,
    multi_basket: productFields.multi_basket,
  }),
  products: orElse(list(tamweenProduct), []),
});
export type TamweenGoods = Read<typeof tamweenGoods>;

/** The card's login. It lives in memory alone: the PIN is needed to ask for another code. */
export type TamweenCardLogin = {
  card_number: string;
  pin: string;
  token: string;
  /** When it ends: a date as text, or milliseconds. */
  token_exp: string | number;
};
