import {Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {say, type Words} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import type {bookedEvent} from '@/records/event';
import {eventTicketsOnSale, ticketRelease, ticketReserve} from '@/records/routes/events';
import type {Sent} from '@/records/shape';

import {eventPicture} from './cards';
import {UNKNOWN} from './details';
import {findHold, type Hold, holdFor, leftOf, releaseHold, reserve} from './holds';
import {findSession, momentOf, type TownSession} from './sessions';
import {itemOf, onSale, sectionsOf} from './stock';

export const eventReservationRoutes = new Hono<TownEnv>();

export function bookedEventOf(
  asked: Asked,
  {event, title, time}: TownSession,
): Sent<typeof bookedEvent> {
  const {language} = asked;
  return {
    id: event.id,
    event_slug: event.slug,
    title: say(event.name, asked),
    slot_title: say(title, asked),
    logo: eventPicture(asked, event),
    location: say(event.venue, asked),
    event_date_time: momentOf(time, language),
    is_age_required: event.ages !== undefined,
    min_age: event.ages?.[0],
    max_age: event.ages?.[1],
  };
}

const sessionOf = ({id, expires}: Hold) => ({
  session_id: id,
  expires_at: new Date(expires).toISOString(),
});

/** An event's page may have been open for days. */
const hasBegun = ({world}: SignedIn, {time}: TownSession) => time <= now(world);
const BEGUN: Words = [
  'This session has begun. Please choose another one.',
  'بدأت هذه الجلسة. يرجى اختيار جلسة أخرى.',
];

serveCustomer(eventReservationRoutes, eventTicketsOnSale, (asked, context) => {
  const {world, account, fields} = asked;
  const session = findSession(readNumber(fields.slot_id) ?? 0);
  if (!session || session.event.link) {
    return refuse(context, 404, UNKNOWN);
  }
  if (hasBegun(asked, session)) {
    return refuse(context, 400, BEGUN);
  }
  const hold = holdFor(world, session.id, account.id);
  const items = onSale(session);
  const count = (id: number) => {
    const item = items.find(one => one.id === id);
    return {held: hold?.units[id] ?? 0, left: item ? leftOf(world, item) : 0};
  };
  return {
    event: bookedEventOf(asked, session),
    tickets: sectionsOf(asked, items, count),
    addons: items.filter(({isAddon}) => isAddon).map(item => itemOf(asked, item, count)),
  };
});

export const OVER = ['Your reservation has ended.', 'انتهى حجزك المؤقت.'] as const;

serveCustomer(eventReservationRoutes, ticketReserve, (asked, context) => {
  const {world, account, fields} = asked;
  const session = findSession(readNumber(fields.slot_id) ?? 0);
  const [named, ticket] = [readText(fields.session_id), readNumber(fields.ticket_id) ?? 0];
  const step = readNumber(fields.quantity) === -1 ? -1 : 1;
  if (!session) {
    return refuse(context, 404, UNKNOWN);
  }
  if (step > 0 && hasBegun(asked, session)) {
    return refuse(context, 400, BEGUN);
  }
  const hold = named
    ? findHold(world, named, account.id)
    : // The answer to the first press may have been lost.
      holdFor(world, session.id, account.id);
  if (named && !hold) {
    return refuse(context, 400, OVER, 'SESSION_EXPIRED');
  }
  if (hold && hold.slot_id !== session.id) {
    return refuse(context, 400, [
      'These tickets belong to another session.',
      'هذه التذاكر لجلسة أخرى.',
    ]);
  }
  const reserved = reserve(world, {session, ticket, customer: account.id, step, hold});
  return 'quantity' in reserved
    ? {
        id: ticket,
        quantity: reserved.quantity,
        reserved_quantity: step,
        ...(reserved.hold && {session: sessionOf(reserved.hold)}),
      }
    : refuse(context, 400, reserved);
});

serveCustomer(eventReservationRoutes, ticketRelease, ({world, account, fields}) => {
  const hold = findHold(world, readText(fields.session_id), account.id);
  if (hold) {
    releaseHold(world, hold);
  }
  return {};
});
