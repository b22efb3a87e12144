import {shownText} from './common';
import {paymentOptions} from './payment';
import {
  boolean,
  converted,
  either,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from './shape';

/** A picture comes as its address, or as a record with it. */
const picture = either(
  text,
  converted(record({url: needed(text)}), ({url}) => url),
);

const boatFacts = {
  id: needed(number),
  /** Names the boat in request paths. */
  slug: needed(text),
  title: shownText,
  price: number,
  image: text,
};

export const boat = record({
  ...boatFacts,
  images: orElse(list(picture), []),
  /** HTML. */
  description: text,
  amenities: orElse(list(record({icon: text, name: needed(text)})), []),
  faq: orElse(list(record({title: needed(text), content: shownText})), []),
  address: text,
  map_image: text,
  other_boats: orElse(list(record(boatFacts)), []),
});
export type Boat = Read<typeof boat>;

/** How long one sails. `duration` is in whole hours. */
export const boatPackage = record({
  id: needed(number),
  name: shownText,
  duration: orElse(number, 0),
  price: number,
});
export type BoatPackage = Read<typeof boatPackage>;

export const boatSlot = record({value: needed(text)});
export type BoatSlot = Read<typeof boatSlot>;

export const boatAddon = record({
  /** Also its key. */
  name: needed(text),
  price: number,
  /** The step, for one that is counted. */
  per_qty: number,
  max_quantity: number,
  /** Booked by the hour, up to `max_hour`. */
  per_hour: orElse(boolean, false),
  max_hour: number,
});
export type BoatAddon = Read<typeof boatAddon>;

export const boatPricing = record({
  price: needed(number),
  addons: orElse(list(boatAddon), []),
  /** Whether `message_en` is to be shown. */
  show_in_toast: orElse(boolean, false),
  message_en: text,
});
export type BoatPricing = Read<typeof boatPricing>;

export const boatCheck = record({
  ...paymentOptions.fields,
  total_price: needed(number),
  /** The same with its currency, ready to show. */
  show_total_price: text,
  rows: orElse(list(record({title: shownText, body: shownText})), []),
});
export type BoatCheck = Read<typeof boatCheck>;

export const boatBooking = record({
  id: needed(text),
  /** "Cancelled" in every language. */
  status: shownText,
  status_color: text,
  tour: orElse(record({name: shownText, image: text, address: shownText}), {name: '', address: ''}),
  package: record({duration: orElse(number, 0)}),
  check_in_date: text,
  /** "9:30 AM". */
  check_in_time: text,
  addons: orElse(
    list(
      record({
        id: text,
        name: shownText,
        description: shownText,
        currency: shownText,
        price: number,
      }),
    ),
    [],
  ),
  base_price: number,
  price: number,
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
