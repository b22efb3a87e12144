import {point, shownText, tag, terms} from './common';
import {paymentOptions} from './payment';
import {
  type AnyShape,
  boolean,
  colour,
  converted,
  count,
  either,
  type Id,
  id,
  list,
  money,
  needed,
  nullable,
  number,
  opaque,
  orElse,
  type Read,
  record,
  table,
  text,
  untouched,
} from './shape';

/** `ticket_type` of an event and of a ticket; any other value is an e-ticket. */
export enum TicketType {
  DELIVERED = 2,
  MATCH = 3,
  LEAGUE_MATCH = 4,
}

/** A picture comes as its address, or as a record with it. */
const picture = either(
  text,
  converted(record({uri: needed(text)}), ({uri}) => uri),
);

export const eventMedia = record({
  /** Anything but "video" is a picture. */
  type: text,
  url: needed(picture),
  poster: picture,
  thumbnail: picture,
  image: picture,
});
export type EventMedia = Read<typeof eventMedia>;

/** "rating", "restriction", "category" or "movaro_booking". One may come without its list. */
const tags = orElse(
  either(
    list(tag),
    converted(tag, one => [one]),
  ),
  [],
);

const filled = converted(text, words => words || undefined);

const cardFields = {
  /** Without one the event cannot be marked. */
  id,
  name: shownText,
  /** Day and place in one line. */
  super_text: text,
  logo: text,
  image: record({logo: text}),
  price: money,
  promotion_price: nullable(money),
  hide_price: orElse(boolean, false),
  tags,
  ticket_type: number,
  is_favourite: orElse(boolean, false),
  min_price: money,
  is_date_hide: orElse(boolean, false),
  media: eventMedia,
};

/** `event_id` and `slug` may stand for `id` and `event_slug`. */
export const eventCard = converted(
  record({...cardFields, event_id: id, event_slug: filled, slug: filled}),
  ({event_id, id: own = event_id, slug, event_slug: name = slug, ...card}) =>
    name ? {...card, id: own, event_slug: name} : undefined,
);
export type EventCard = Read<typeof eventCard>;

/** A chip or tab of the filter. A date chip opens the calendar. */
export const eventChip = record({
  id: needed(text),
  label: text,
  name: text,
  is_filter: orElse(boolean, false),
  is_category: orElse(boolean, false),
  // Any of these makes it a date chip.
  is_date: boolean,
  is_calendar: boolean,
  has_date_picker: boolean,
  open_calendar: boolean,
  // Any of these gives it our mark.
  show_logo: boolean,
  is_movaro: boolean,
  is_movaro_booking: boolean,
  show_movaro_logo: boolean,
  // The first that is there says what kind of chip it is, as "date" or "movaro_booking".
  type: text,
  filter_type: text,
  key: text,
  slug: text,
  code: text,
  icon: text,
});
export type EventChip = Read<typeof eventChip>;

export const eventCategory = record({
  id: needed(text),
  name: text,
  label: text,
  image: text,
});
export type EventCategory = Read<typeof eventCategory>;

const dateFilters = record({filters: needed(list(eventChip))});

const sectionOf = <Item extends AnyShape>(kind: RegExp, item: Item) =>
  record({
    id,
    /** "events_horizontal_2", "events_horizontal", "default_events", "categories" or "sort". */
    items_type: needed(converted(text, name => (kind.test(name) ? name : undefined))),
    title: shownText,
    items: orElse(list(item), []),
  });

/** Its kind says what it holds. */
export const eventSection = either(
  sectionOf(/horizontal|default_events/, eventCard),
  sectionOf(/^categories$/, eventCategory),
  sectionOf(/^sort$/, dateFilters),
);
export type EventSection = Read<typeof eventSection>;

export const eventSession = record({
  id: needed(id),
  title: shownText,
  description: text,
  /** "HH:mm:ss" or a date with its time; `time_label` says it better. */
  date_time: text,
  time_label: text,
  duration: text,
  location: text,
  /** 0 is on sale. */
  booking_status: number,
  is_free: orElse(boolean, false),
  original_price: money,
  offer_price: nullable(money),
});
export type EventSession = Read<typeof eventSession>;

const eventDay = record({
  id: needed(id),
  /** Day word, day, month: "Fri 5 Sep". */
  display_text: shownText,
  date: text,
  is_selected: orElse(boolean, false),
});
export type EventDay = Read<typeof eventDay>;

export const eventDates = record({
  available_dates: orElse(record({title: text, items: orElse(list(eventDay), [])}), {items: []}),
  slots: orElse(
    record({
      items: orElse(list(eventSession), []),
      /** How many show before "View More". */
      initial_display_count: orElse(number, 2),
    }),
    {items: [], initial_display_count: 2},
  ),
});
export type EventDates = Read<typeof eventDates>;

export const eventReviews = record({
  averageRating: needed(number),
  totalRatings: needed(number),
  /** By stars, 1 to 5. */
  ratingsBreakdown: orElse(table(number), {}),
  comments: orElse(
    list(
      record({
        text: shownText,
        rating: orElse(number, 0),
        user: shownText,
        /** Ready words, as "3 days ago". */
        daysAgo: shownText,
      }),
    ),
    [],
  ),
});
export type EventReviews = Read<typeof eventReviews>;

export const eventDetails = record({
  header: needed(
    record({
      id,
      ticket_type: number,
      start_time_label: text,
      /** Sold here, not through a link. */
      is_movaro_booking: orElse(boolean, false),
      external_event_data: nullable(record({link: text, text})),
      hide_price: boolean,
    }),
  ),
  title: shownText,
  /** HTML. */
  description: text,
  media: orElse(list(eventMedia), []),
  tags,
  amenities: orElse(list(text), []),
  sections: orElse(list(terms), []),
  share_message: text,
  is_favourite: orElse(boolean, false),
  hide_price: boolean,
  hide_duration: orElse(boolean, false),
  info: record({hide_price: boolean}),
  location: record({...point.fields, address: shownText}),
  similar_events: orElse(list(eventCard), []),
  reviews: eventReviews,
  ...eventDates.fields,
});
export type EventDetails = Read<typeof eventDetails>;

/** A ticket or an add-on, as the cart lists it. */
export const eventTicketItem = record({
  id: needed(id),
  title: shownText,
  description: text,
  price: money,
  offer_price: nullable(money),
  /** The most that one customer may hold; without one, nothing can be added. */
  max_limit: orElse(number, 0),
  current_stock: number,
  is_free: orElse(boolean, false),
  /** A notice under the row. */
  alert: text,
  is_addon: orElse(boolean, false),
  /** What this customer holds reserved. */
  quantity: orElse(number, 0),
  currency_code: text,
  is_stop_sales: orElse(boolean, false),
  /** Shown while too few of the tickets below are reserved. */
  validation_message: text,
  required_ticket_ids: list(id),
  required_ticket_id: id,
});
export type EventTicketItem = Read<typeof eventTicketItem>;

export const eventTicketSection = record({
  title: shownText,
  is_addon: orElse(boolean, false),
  items: orElse(list(eventTicketItem), []),
});
export type EventTicketSection = Read<typeof eventTicketSection>;

export const bookedEvent = record({
  id,
  event_slug: shownText,
  title: shownText,
  slot_title: shownText,
  logo: text,
  location: text,
  /** Ready to show. */
  event_date_time: shownText,
  is_age_required: orElse(boolean, false),
  min_age: count,
  max_age: count,
});
export type BookedEvent = Read<typeof bookedEvent>;

/** The tickets that are held for a while. */
export const ticketHold = record({session_id: needed(id), expires_at: text});
export type TicketHold = Read<typeof ticketHold>;

export const eventCheck = record({
  ...paymentOptions.fields,
  total_amount: needed(money),
  /** May be another one than that of the reservation. The booking names this one. */
  session_id: id,
  available_wallet_balance: money,
  ticket_count: orElse(number, 0),
  /** Null when nothing is delivered. */
  delivery_fee: nullable(money),
  delivery_eta_window: text,
  person_data: list(opaque),
  summary: orElse(
    list(
      record({
        /** "total" marks the last row. */
        type: text,
        title: shownText,
        subtitle: text,
        price: money,
        original_price: money,
      }),
    ),
    [],
  ),
  slots: orElse(list(record({timeToSend: needed(text), timeToView: shownText})), []),
  vouchers: orElse(list(record({code: needed(text), message: shownText})), []),
});
export type EventCheck = Read<typeof eventCheck>;

/** The same for tickets that cost nothing: then the answer need not name a total. */
export const freeEventCheck = record({
  ...eventCheck.fields,
  total_amount: needed(converted(orElse(untouched, 0), money.read)),
});

export const eventOrder = record({
  id,
  /** Opens the booking. */
  order_id: id,
  booking_id: id,
  logo: text,
  title: text,
  slot_title: text,
  event_date_time: text,
  ticket_qty: number,
  ticket_qty_text: text,
});
export type EventOrder = Read<typeof eventOrder>;

const orderGroup = record({title: shownText, items: orElse(list(eventOrder), [])});
/** A group without bookings may be missing. */
export const eventOrders = record({
  active_events: orderGroup,
  past_events: orderGroup,
  canceled_events: orderGroup,
});
export type EventOrders = Read<typeof eventOrders>;

export const eventTicket = record({
  id,
  ticket_type: number,
  status_text: shownText,
  status_color: colour,
  status_bg_color: colour,
  booking_ref: shownText,
  slot_title: text,
  attendee_name: text,
  is_free: orElse(boolean, false),
  price: money,
  offer_price: nullable(money),
  ticket_group_title: text,
  event_title: text,
  event_slug: text,
  event_date_time: text,
  event_location: text,
  /** A PDF. */
  download_url: text,
});
export type EventTicket = Read<typeof eventTicket>;

export const eventTickets = record({
  event: needed(
    record({
      id,
      slot_title: text,
      /** Of tickets that come by courier. */
      is_delivered: orElse(boolean, false),
      logo: text,
      title: shownText,
      location: text,
      event_date_time: text,
    }),
  ),
  paid_amount: money,
  tickets: orElse(list(eventTicket), []),
  receipt: orElse(
    list(
      record({
        ticket_id: id,
        ticket_category: text,
        quantity: number,
        original_price: money,
        total_price: money,
        currency_code: text,
      }),
    ),
    [],
  ),
});
export type EventTickets = Read<typeof eventTickets>;

/** Who holds a reserved ticket. The flags say that a field passed its check. */
export type Attendee = {
  full_name?: string;
  isFullNameValid?: boolean;
  mobile_code?: string;
  mobile_number?: string;
  isMobileNumberValid?: boolean;
  email?: string;
  isEmailValid?: boolean;
  ticket_id?: Id;
  age?: number;
};
