import {shownText} from './common';
import {productFields, withProductIds} from './product';
import {option} from './productDetails';
import {
  boolean,
  converted,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from './shape';
import {vendorDetails} from './vendor';

const pastGroup = record({
  id: number,
  english_name: shownText,
  group_min_selection: orElse(number, 0),
  group_max_selection: number,
  free_selection: orElse(number, 0),
  /** Only those that were chosen. */
  options: orElse(list(option), []),
});

/** A line of a past order, at today's prices. */
export const pastLine = converted(
  record({
    ...productFields,
    is_available: boolean,
    Quantity: orElse(number, 1),
    comment: shownText,
    product_message: shownText,
    addons: orElse(
      list(record({id: number, name_english: shownText, addon_cost: orElse(money, 0)})),
      [],
    ),
    removes: orElse(list(record({id: number, item_name: shownText})), []),
    options: orElse(list(pastGroup), []),
  }),
  withProductIds,
);
export type PastLine = Read<typeof pastLine>;

export const reorderDetails = record({
  vendor: needed(vendorDetails),
  products: orElse(list(pastLine), []),
  /** With both, nothing is added: the customer is offered the vendor's page. */
  show_alert_message: boolean,
  navigate_to_vendor: boolean,
  alert_message: text,
});
export type ReorderDetails = Read<typeof reorderDetails>;
