import {listing, unread} from '@/records/common';
import {
  bookedEvent,
  eventCard,
  eventCategory,
  eventCheck,
  eventChip,
  eventDates,
  eventDetails,
  eventOrders,
  eventSection,
  eventTicketItem,
  eventTickets,
  eventTicketSection,
  ticketHold,
} from '@/records/event';
import {payReply} from '@/records/payment';
import {route, sends} from '@/records/route';
import {
  type AnyShape,
  boolean,
  converted,
  either,
  type Id,
  id,
  list,
  needed,
  number,
  orElse,
  record,
  text,
} from '@/records/shape';

const events = <Reply extends AnyShape, Body>(
  path: string,
  reply: Reply,
  body?: (body: Body) => void,
) => route<Reply, Body>({method: 'POST', path: `bookings/events/${path}`, body, reply});

export const eventExplore = events(
  'explore',
  listing('sections', {
    sections: orElse(list(eventSection), []),
    count_active_bookings: orElse(number, 0),
  }),
  sends<{start: number; end: number}>(),
);

export type EventFilterBody = {
  search: string;
  /** JSON texts of lists. */
  category_id: string;
  filter_id: string;
  filter_start_date: string;
  filter_end_date: string;
  language_id?: number;
};

/** The events of one category, and the chips to narrow them down. */
export const eventFilter = events(
  'filter',
  listing('events', {
    startDate: text,
    endDate: text,
    filters: orElse(list(eventChip), []),
    categories: orElse(list(eventCategory), []),
    /** Of the category that the events belong to. */
    id: text,
    header: text,
    label: text,
    events: orElse(list(eventCard), []),
    count: number,
  }),
  sends<EventFilterBody>(),
);

export const eventSearch = events(
  'search',
  either(
    record({events: needed(list(eventCard))}),
    // Or the bare list, or in sections as on the explore page.
    converted(list(eventCard), found => ({events: found})),
    converted(
      record({sections: needed(list(record({items: orElse(list(eventCard), [])})))}),
      ({sections}) => ({events: sections.flatMap(({items}) => items)}),
    ),
    listing('events', {events: orElse(list(eventCard), [])}),
  ),
  sends<EventFilterBody>(),
);

export const eventDetail = events('details', eventDetails, sends<{event_slug: string}>());
export const eventDaySessions = events(
  'slots',
  eventDates,
  sends<{event_slug: string; date_id: Id}>(),
);

export const eventTicketsOnSale = events(
  'tickets',
  record({
    event: orElse(bookedEvent, {
      event_slug: '',
      title: '',
      slot_title: '',
      event_date_time: '',
      is_age_required: false,
    }),
    tickets: needed(list(eventTicketSection)),
    addons: orElse(list(eventTicketItem), []),
  }),
  sends<{event_slug: string; slot_id: Id}>(),
);

export type ReserveBody = {
  slot_id: Id;
  ticket_id: Id;
  /** 1 takes one, -1 gives one back. */
  quantity: 1 | -1;
  /** How many the customer will hold then. */
  qty: number;
  session_id?: Id;
  person_data: object;
};

export const ticketReserve = events(
  'reserve',
  converted(
    record({
      id,
      /** How many the customer holds now. */
      quantity: number,
      reserved_quantity: number,
      session: ticketHold,
    }),
    // An answer that says nothing of it has held nothing.
    ({id: ticket, quantity, reserved_quantity, session}) =>
      (ticket ?? quantity ?? reserved_quantity ?? session) === undefined
        ? undefined
        : {quantity, session},
  ),
  sends<ReserveBody>(),
);

export const ticketRelease = events('release', unread, sends<{session_id: Id}>());

export type EventVerifyBody = {
  session_id: Id;
  attendee_details?: object[];
  voucher_code?: string;
};
export const eventVerify = events('verify', eventCheck, sends<EventVerifyBody>());

export type EventBookBody = EventVerifyBody & Record<string, unknown>;

/** Paid when `payment_status` is "succeeded". An ended reservation is told here too, by `error_code`. */
export const eventBook = events(
  'book',
  record({
    message_en: text,
    error_code: text,
    data: record({
      payment_status: text,
      html: payReply.fields.html,
      order_id: id,
      error_code: text,
    }),
  }),
  sends<EventBookBody>(),
);

export const eventOrderList = events('orders', eventOrders);
export const eventOrderDetail = events('order', eventTickets, sends<{order_id: Id}>());

const outcome = record({success: boolean, message: text});

export const eventReview = events(
  'review',
  record({message: text, data: outcome}),
  sends<{booking_id: Id; rating: number; comment: string}>(),
);

export const eventFavourites = events(
  'favourites',
  listing('favourites', {
    favourites: orElse(list(eventCard), []),
    categories: orElse(list(eventCategory), []),
  }),
  sends<{category_id: string[]; start: number; end: number}>(),
);

export const eventFavouriteToggle = events(
  'favourite',
  record({
    id,
    data: orElse(record({success: orElse(boolean, true), message: text}), {success: true}),
  }),
  sends<{event_id: Id}>(),
);
