import {
  eventBook,
  eventDaySessions,
  eventDetail,
  eventExplore,
  eventFavourites,
  eventFavouriteToggle,
  eventFilter,
  eventOrderDetail,
  eventOrderList,
  eventReview,
  eventSearch,
  eventTicketsOnSale,
  ticketRelease,
  ticketReserve,
} from '@/records/routes/events';
import type {Id} from '@/records/shape';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction, REPEATABLE} from '@/store/createRequestAction';

import {
  type EventFilterParams,
  normalizeEventFilterParams,
  toEventFilterApiQuery,
} from './eventFilterRequest';

/** How far a page of the explore screen reaches. */
export const EVENTS_A_PAGE = 50;

export const getEventSectionsAction = createRequestAction(
  'event/sections',
  ({start = 0, end = EVENTS_A_PAGE}: {start?: number; end?: number}, {signal}) =>
    ask(eventExplore, {start, end}, {signal}),
);
export const getDateRangeEventSectionsAction = createRequestAction(
  'event/dateRangeSections',
  (params: EventFilterParams, {signal}) =>
    ask(eventFilter, toEventFilterApiQuery(normalizeEventFilterParams(params)), {signal}),
);
export const searchEventsAction = createRequestAction(
  'event/search',
  (params: EventFilterParams | string, {signal}) =>
    ask(eventSearch, toEventFilterApiQuery(normalizeEventFilterParams(params)), {signal}),
);

type EventVisit = {event_slug: string; date_id?: Id; /** The page that asks. */ visit?: string};

/** Given a day, it comes with the sessions of that one, if they can still be had. */
export const getEventDetailsAction = createRequestAction(
  'event/details',
  async ({event_slug, date_id}: EventVisit, {signal}) => {
    const [event, day] = await Promise.all([
      ask(eventDetail, {event_slug}, {signal}),
      date_id === undefined
        ? undefined
        : ask(eventDaySessions, {event_slug, date_id}, {...REPEATABLE, signal}).catch(
            () => undefined,
          ),
    ]);
    return {...event, ...day};
  },
);
export const getEventDetailsDateSlotsAction = createRouteAction(
  'event/dateSlots',
  eventDaySessions,
  REPEATABLE,
);
export const favouriteUpdateAction = createRouteAction(
  'event/favouriteUpdate',
  eventFavouriteToggle,
);

/** Presses on tickets wait for one another: a request that hangs must not hold up all that follow. */
const PRESS = {timeout: 20_000};
export const getbookingDetailsAction = createRouteAction(
  'eventBookingDetails/session',
  eventTicketsOnSale,
  PRESS,
);
/** The same list, while the customer is buying: another phone may have changed what is held. */
export const recountTicketsAction = createRouteAction(
  'eventBookingDetails/recount',
  eventTicketsOnSale,
  PRESS,
);
export const reserveSingleTicketAction = createRouteAction(
  'eventBookingDetails/reserve',
  ticketReserve,
  PRESS,
);
export const cancelReservationAction = createRouteAction(
  'eventBookingDetails/cancel',
  ticketRelease,
  PRESS,
);
export const eventBookingAction = createRouteAction('eventBookingDetails/book', eventBook);

export const ticketDetailAction = createRouteAction('eventCart/ticketDetail', eventOrderDetail);
export const ticketBookingsAction = createRouteAction('eventCart/tickets', eventOrderList);
export const ticketFavouriteAction = createRouteAction('eventCart/favourites', eventFavourites);
export const eventBookingReviewAction = createRouteAction('eventCart/review', eventReview);
