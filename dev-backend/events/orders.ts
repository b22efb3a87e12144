import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import type {SignedIn} from '@dev-backend/guards';
import {orderStatus} from '@dev-backend/orders/orderClock';
import {ordersIn} from '@dev-backend/orders/orders';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {writePdf} from '@dev-backend/site/pdf';
import {say} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import {ORDER_STATUS} from '@/constants/enumerations';
import type {eventOrder, eventTicket} from '@/records/event';
import {eventOrderDetail, eventOrderList, eventReview} from '@/records/routes/events';
import type {Sent} from '@/records/shape';

import {eventPicture} from './cards';
import {soldIn} from './holds';
import {findSession, daysOf, momentOf, sessionsOf, type TownSession} from './sessions';
import {chargeFor, onSale, type OnSale} from './stock';
import {EVENTS} from './town';

type TicketOrder = {
  id: number;
  customer_id: number;
  slot_id: number;
  units: {id: number; holder: string}[];
  paid: number;
  isCancelled?: true;
  review?: {rating: number; comment: string};
};

const FIRST_ID = 450_001;
const HOLDERS = ['Sara Haddad', 'Omar Saleh'];

/** The ordinary customer goes out next week, was out last week, and had one evening called off. */
export const eventTicketsIn = recordsOf('eventTickets', (world): TicketOrder[] => {
  const order = (place: number, which: number, shift: number): TicketOrder[] => {
    const event = EVENTS[which];
    const day = event && daysOf(world, event)[2];
    const session = event && day !== undefined ? sessionsOf(event, day + shift)[0] : undefined;
    const items = session ? onSale(session).slice(0, 1) : [];
    return session
      ? [
          {
            id: FIRST_ID + place,
            customer_id: 102,
            slot_id: session.id,
            units: items.flatMap(({id}) => HOLDERS.map(holder => ({id, holder}))),
            paid: items.reduce((sum, item) => sum + chargeFor(item) * HOLDERS.length, 0),
          },
        ]
      : [];
  };
  return [
    ...order(2, 0, 0),
    ...order(1, 8, -14),
    ...order(0, 11, 7).map(one => ({...one, isCancelled: true as const})),
  ];
});

/** Also of bookings that still wait for their payment page. */
const ticketNumbersIn = recordsOf('eventTicketNumbers', (): {last: number} => ({last: 0}));

export function nextTicketOrder(world: World): number {
  const numbers = ticketNumbersIn(world);
  const booked = eventTicketsIn(world)
    .map(({id}) => id)
    .filter(id => id >= FIRST_ID && id < FIRST_ID * 2);
  numbers.last = Math.max(FIRST_ID, numbers.last, ...booked) + 1;
  return numbers.last;
}

/** The courier's order was cancelled: nobody goes in with these tickets, and others may buy them. */
export function cancelTickets(world: World, orderId: number) {
  const order = eventTicketsIn(world).find(({id}) => id === orderId);
  if (order) {
    order.isCancelled = true;
    const sold = soldIn(world);
    for (const {id} of order.units) {
      sold[id] = (sold[id] ?? 0) - 1;
    }
  }
}

export const isOver = (world: World, {slot_id}: TicketOrder) => {
  const session = findSession(slot_id);
  return !session || session.time.getTime() + session.minutes * 60_000 < now(world).getTime();
};

const itemsOf = (session: TownSession, {units}: TicketOrder) =>
  units.flatMap(({id, holder}) => {
    const item = onSale(session).find(one => one.id === id);
    return item ? [{item, holder}] : [];
  });

/** A parking space lets nobody in. */
const ticketsOf = (session: TownSession, order: TicketOrder) =>
  itemsOf(session, order).filter(({item}) => !item.isAddon).length;

const countOf = (count: number, language: number) =>
  language
    ? count === 2
      ? 'تذكرتان'
      : `${count} ${count > 2 && count < 11 ? 'تذاكر' : 'تذكرة'}`
    : `${count} ${count === 1 ? 'ticket' : 'tickets'}`;

export const eventOrderRoutes = new Hono<TownEnv>();

const ownOrders = ({world, account}: SignedIn) =>
  eventTicketsIn(world).flatMap(order => {
    const session = findSession(order.slot_id);
    return session && order.customer_id === account.id ? [{order, session}] : [];
  });

serveCustomer(eventOrderRoutes, eventOrderList, asked => {
  const {language, world} = asked;
  const all = ownOrders(asked);
  const group = (title: string | undefined, test: (order: TicketOrder) => boolean) => ({
    title,
    items: all
      .filter(({order}) => test(order))
      .map(({order, session}): Sent<typeof eventOrder> => ({
        id: order.id,
        order_id: order.id,
        booking_id: order.id,
        logo: eventPicture(asked, session.event),
        title: say(session.event.name, asked),
        slot_title: say(session.title, asked),
        event_date_time: momentOf(session.time, language),
        ticket_qty: ticketsOf(session, order),
        ticket_qty_text: countOf(ticketsOf(session, order), language),
      })),
  });
  return {
    active_events: group(
      say(['Upcoming', 'القادمة'], asked),
      order => !order.isCancelled && !isOver(world, order),
    ),
    past_events: group(
      say(['Past', 'السابقة'], asked),
      order => !order.isCancelled && isOver(world, order),
    ),
    canceled_events: group(
      say(['Cancelled', 'الملغاة'], asked),
      order => order.isCancelled === true,
    ),
  };
});

const STATES = {
  valid: {words: ['Valid', 'صالحة'], color: '#2E7D32', ground: '#E8F5E9'},
  used: {words: ['Used', 'مستخدمة'], color: '#757575', ground: '#F5F5F5'},
  coming: {words: ['On the way', 'في الطريق'], color: '#1565C0', ground: '#E3F2FD'},
  cancelled: {words: ['Cancelled', 'ملغاة'], color: '#C62828', ground: '#FFEBEE'},
} as const;

function isBrought(world: World, {id}: TicketOrder) {
  const courier = ordersIn(world)[id];
  return (
    courier !== undefined && orderStatus(courier, now(world).getTime()) === ORDER_STATUS.DELIVERED
  );
}

function ticketOf(
  asked: SignedIn,
  {
    order,
    session,
    index,
    item,
    holder,
  }: {
    order: TicketOrder;
    session: TownSession;
    index: number;
    item: OnSale;
    holder: string;
  },
): Sent<typeof eventTicket> {
  const {language, world, origin} = asked;
  const {event} = session;
  const isOnTheWay = event.ticketType === 2 && !isBrought(world, order);
  const state = order.isCancelled
    ? 'cancelled'
    : isOver(world, order)
      ? 'used'
      : isOnTheWay
        ? 'coming'
        : 'valid';
  const {words, color, ground} = STATES[state];
  const reference = `${order.id}-${index + 1}`;
  return {
    id: order.id * 100 + index,
    ticket_type: event.ticketType,
    status_text: say(words, asked),
    status_color: color,
    status_bg_color: ground,
    booking_ref: reference,
    slot_title: say(session.title, asked),
    attendee_name: holder,
    is_free: chargeFor(item) === 0,
    price: item.price,
    offer_price: item.offer,
    ticket_group_title: say(item.title, asked),
    event_title: say(event.name, asked),
    event_slug: event.slug,
    event_date_time: momentOf(session.time, language),
    event_location: say(event.venue, asked),
    download_url: `${origin}/w/${world.name}/tickets/event-${reference}.pdf`,
  };
}

serveCustomer(eventOrderRoutes, eventOrderDetail, (asked, context) => {
  const {language, world} = asked;
  const found = ownOrders(asked).find(({order}) => order.id === readNumber(asked.fields.order_id));
  if (!found) {
    return refuse(context, 404, ['This booking is not known.', 'هذا الحجز غير معروف.']);
  }
  const {order, session} = found;
  const items = itemsOf(session, order);
  const kinds = [...new Set(items.map(({item}) => item.id))];
  return {
    event: {
      id: order.id,
      slot_title: say(session.title, asked),
      is_delivered: isBrought(world, order),
      logo: eventPicture(asked, session.event),
      title: say(session.event.name, asked),
      location: say(session.event.venue, asked),
      event_date_time: momentOf(session.time, language),
    },
    paid_amount: order.paid,
    tickets: items.map((one, index) => ticketOf(asked, {order, session, index, ...one})),
    receipt: kinds.flatMap(id => {
      const same = items.filter(({item}) => item.id === id);
      const [first] = same;
      return first
        ? [
            {
              ticket_id: id,
              ticket_category: say(first.item.title, asked),
              quantity: same.length,
              original_price: first.item.price * same.length,
              total_price: chargeFor(first.item) * same.length,
              currency_code: 'QAR',
            },
          ]
        : [];
    }),
  };
});

serveCustomer(eventOrderRoutes, eventReview, asked => {
  const {fields} = asked;
  const found = ownOrders(asked).find(({order}) => order.id === readNumber(fields.booking_id));
  const rating = readNumber(fields.rating) ?? 0;
  if (!found || found.order.review || rating < 1 || rating > 5) {
    const message = say(
      ['This booking has been rated already.', 'تم تقييم هذا الحجز من قبل.'],
      asked,
    );
    return {message, data: {success: false, message}};
  }
  found.order.review = {rating, comment: readText(fields.comment)};
  return {
    data: {success: true, message: say(['Thank you for your review.', 'شكراً على تقييمك.'], asked)},
  };
});

export const eventPdfRoutes = new Hono<TownEnv>();

eventPdfRoutes.get('/:file{event-[0-9]+-[0-9]+\\.pdf}', applyFaults, context => {
  const {file = ''} = context.req.param();
  const [, id, place] = /event-(\d+)-(\d+)/.exec(file) ?? [];
  const order = eventTicketsIn(context.get('world')).find(one => one.id === Number(id));
  const session = order && findSession(order.slot_id);
  const unit = order && session ? itemsOf(session, order)[Number(place) - 1] : undefined;
  if (!session || !unit) {
    return context.html('<h1>This ticket is not known</h1>', 403);
  }
  const pdf = writePdf(session.event.name[0], [
    `Ticket ${id}-${place}`,
    unit.holder,
    unit.item.title[0],
    '',
    momentOf(session.time, 0),
    session.event.venue[0],
  ]);
  return context.body(pdf, 200, {'Content-Type': 'application/pdf'});
});
