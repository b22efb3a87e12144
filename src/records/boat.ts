import {shownText} from './common';
import {paymentOptions} from './payment';
import {
  boolean,
  colour,
  converted,
  count,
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

/** A picture comes as its address, or as a record with it. */
const picture = either(
  text,
  converted(record({url: needed(text)}), ({url}) => url),
);

/** How long one sails. `duration` is in whole hours. An id may stand for the whole. */
export const boatPackage = either(
  record({id: needed(id), duration: number}),
  converted(id, bare => ({id: bare, duration: undefined})),
);
export type BoatPackage = Read<typeof boatPackage>;

const boatFields = {
  id,
  /** Names the boat, in request paths too. */
  slug: needed(text),
  title: shownText,
  price: money,
  image: text,
  images: orElse(list(picture), []),
  /** HTML. */
  description: text,
  amenities: orElse(list(record({icon: text, name: needed(text)})), []),
  faq: orElse(list(record({title: needed(text), content: shownText})), []),
  address: text,
  map_image: text,
  /** Those of this boat; without them the list's are meant. */
  price_categories: list(boatPackage),
};

/** Another boat may be told as fully: not every one is in the list. */
export const boat = record({
  ...boatFields,
  other_boats: orElse(list(record(boatFields)), []),
});
export type Boat = Read<typeof boat>;

export const boatSlot = record({value: needed(text)});
export type BoatSlot = Read<typeof boatSlot>;

export const boatAddon = record({
  /** Also its key. */
  name: needed(text),
  price: money,
  /** The step, for one that is counted. */
  per_qty: number,
  max_quantity: number,
  /** Booked by the hour, up to `max_hour`. */
  per_hour: orElse(truthy, false),
  max_hour: count,
});
export type BoatAddon = Read<typeof boatAddon>;

export const boatPricing = record({
  price: money,
  addons: orElse(list(boatAddon), []),
  /** Whether `message_en` is to be shown. */
  show_in_toast: orElse(truthy, false),
  message_en: text,
});
export type BoatPricing = Read<typeof boatPricing>;

/** `show_total_price` is the total as it is shown, and may stand alone. */
export const boatCheck = converted(
  record({
    ...paymentOptions.fields,
    total_price: money,
    show_total_price: money,
    rows: orElse(list(record({title: shownText, body: shownText})), []),
  }),
  ({show_total_price, total_price = show_total_price, ...check}) =>
    total_price === undefined ? undefined : {...check, total_price},
);
export type BoatCheck = Read<typeof boatCheck>;

export const boatBooking = record({
  id: needed(id),
  /** "Cancelled" in every language. */
  status: shownText,
  status_color: colour,
  tour: orElse(record({name: shownText, image: text, address: shownText}), {name: '', address: ''}),
  package: record({duration: orElse(number, 0)}),
  check_in_date: text,
  /** "9:30 AM". */
  check_in_time: text,
  addons: orElse(
    list(
      record({
        id,
        name: shownText,
        description: shownText,
        currency: shownText,
        price: money,
      }),
    ),
    [],
  ),
  base_price: money,
  price: money,
  currency: shownText,
  payment_type: number,
  payment_mode: shownText,
  comments: shownText,
  canCancel: orElse(boolean, false),
  cancelButtonTitle: shownText,
  cancelBookingDesc: shownText,
});
export type BoatBooking = Read<typeof boatBooking>;

export type ChosenAddon = {name: string; quantity: number; duration: number};
