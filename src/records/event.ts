import {point, shownText, tag, terms} from './common';
import {paymentOptions} from './payment';
import {
  boolean,
  either,
  list,
  needed,
  nullable,
  number,
  opaque,
  orElse,
  type Read,
  record,
  table,
  text,
} from './shape';

/** `ticket_type` of an event and of a ticket; any other value is an e-ticket. */
export enum TicketType {
  DELIVERED = 2,
  MATCH = 3,
  LEAGUE_MATCH = 4,
}

export const eventMedia = record({
  /** Anything but "video" is a picture. */
  type: text,
  url: needed(text),
  poster: text,
  thumbnail: text,
});
export type EventMedia = Read<typeof eventMedia>;

export const eventCard = record({
  id: needed(number),
  event_slug: needed(text),
  name: shownText,
  /** Day and place in one line. */
  super_text: text,
  logo: text,
  image: record({logo: text}),
  price: number,
  promotion_price: nullable(number),
  hide_price: orElse(boolean, false),
  /** "rating", "restriction", "category" or "movaro_booking". */
  tags: orElse(list(tag), []),
  ticket_type: number,
  is_favourite: orElse(boolean, false),
  min_price: number,
  is_date_hide: orElse(boolean, false),
  media: eventMedia,
});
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

export const eventSection = record({
  id: needed(number),
  /** "events_horizontal_2", "events_horizontal", "default_events", "categories" or "sort". */
  items_type: shownText,
  title: shownText,
  items: orElse(list(either(eventCard, dateFilters, eventCategory)), []),
});
export type EventSection = Read<typeof eventSection>;

export const eventSession = record({
  id: needed(number),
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
  original_price: number,
  offer_price: nullable(number),
});
export type EventSession = Read<typeof eventSession>;

const eventDay = record({
  id: needed(number),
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
      id: needed(number),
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
  tags: orElse(list(tag), []),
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
  id: needed(number),
  title: shownText,
  description: text,
  price: orElse(number, 0),
  offer_price: nullable(number),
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
  required_ticket_ids: list(number),
  required_ticket_id: number,
});
export type EventTicketItem = Read<typeof eventTicketItem>;

export const eventTicketSection = record({
  title: shownText,
  is_addon: orElse(boolean, false),
  items: orElse(list(eventTicketItem), []),
});
export type EventTicketSection = Read<typeof eventTicketSection>;

export const bookedEvent = record({
  id: needed(number),
  event_slug: shownText,
  title: shownText,
  slot_title: shownText,
  logo: text,
  location: text,
  /** Ready to show. */
  event_date_time: shownText,
  is_age_required: orElse(boolean, false),
  min_age: number,
  max_age: number,
});
export type BookedEvent = Read<typeof bookedEvent>;

/** The tickets that are held for a while. */
export const ticketHold = record({session_id: needed(text), expires_at: needed(text)});
export type TicketHold = Read<typeof ticketHold>;

export const eventCheck = record({
  ...paymentOptions.fields,
  total_amount: needed(number),
  session_id: needed(text),
  available_wallet_balance: number,
  ticket_count: orElse(number, 0),
  /** Null when nothing is delivered. */
  delivery_fee: nullable(number),
  delivery_eta_window: text,
  person_data: list(opaque),
  summary: orElse(
    list(
      record({
        /** "total" marks the last row. */
        type: text,
        title: shownText,
        subtitle: text,
        price: number,
        original_price: number,
      }),
    ),
    [],
  ),
  slots: orElse(list(record({timeToSend: needed(text), timeToView: shownText})), []),
  vouchers: orElse(list(record({code: needed(text), message: shownText})), []),
});
export type EventCheck = Read<typeof eventCheck>;

export const eventOrder = record({
  id: number,
  order_id: needed(number),
  booking_id: number,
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
  id: needed(number),
  ticket_type: number,
  status_text: shownText,
  status_color: text,
  status_bg_color: text,
  booking_ref: shownText,
  slot_title: text,
  attendee_name: text,
  is_free: orElse(boolean, false),
  price: number,
  offer_price: nullable(number),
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
      id: needed(number),
      slot_title: text,
      /** Of tickets that come by courier. */
      is_delivered: orElse(boolean, false),
      logo: text,
      title: shownText,
      location: text,
      event_date_time: text,
    }),
  ),
  paid_amount: number,
  tickets: orElse(list(eventTicket), []),
  receipt: orElse(
    list(
      record({
        ticket_id: number,
        ticket_category: text,
        quantity: number,
        original_price: number,
        total_price: number,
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
  ticket_id?: number;
  age?: number;
};
