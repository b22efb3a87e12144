import {Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {eventCategory, eventChip, eventSection} from '@/records/event';
import {
  eventExplore,
  eventFavourites,
  eventFavouriteToggle,
  eventFilter,
  eventSearch,
} from '@/records/routes/events';
import type {Sent} from '@/records/shape';
import {searchable} from '@/utils/searchable';

import {eventCardOf, favouriteEventsIn} from './cards';
import {eventTicketsIn, isOver} from './orders';
import {dateOf, daysOf} from './sessions';
import {CATEGORIES, eventOf, EVENTS, type TownEvent} from './town';

export const eventDiscoveryRoutes = new Hono<TownEnv>();

const categoriesOf = (asked: Asked): Sent<typeof eventCategory>[] =>
  Object.entries(CATEGORIES).map(([id, {name, motif}]) => ({
    id,
    name: say(name, asked),
    label: say(name, asked),
    image: tilePicture(asked, motif),
  }));

const FILTERS: Record<string, (event: TownEvent) => boolean> = {
  here: ({link}) => !link,
  free: ({isFree}) => isFree === true,
  offers: ({discount}) => discount > 0,
};

function chipsOf(asked: Asked): Sent<typeof eventChip>[] {
  return [
    {
      id: 'date',
      label: say(['Dates', 'التواريخ'], asked),
      type: 'date',
      is_filter: true,
      is_date: true,
    },
    {
      id: 'here',
      label: say(['Book here', 'احجز هنا'], asked),
      type: 'movaro_booking',
      is_filter: true,
      show_logo: true,
    },
    {id: 'free', label: say(['Free', 'مجاني'], asked), type: 'free', is_filter: true},
    {id: 'offers', label: say(['Offers', 'عروض'], asked), type: 'offers', is_filter: true},
  ];
}

/** "default_events" sections come page by page, so many events at a time. */
const PAGE = 6;

function sectionsOf(asked: Asked, start: number): Sent<typeof eventSection>[] {
  const cards = (events: TownEvent[]) => events.map(event => eventCardOf(asked, event));
  const rest = EVENTS.slice(8);
  const page = (index: number): Sent<typeof eventSection> => ({
    id: 100 + index,
    items_type: 'default_events',
    title: index === 0 ? say(['All events', 'كل الفعاليات'], asked) : '',
    items: cards(rest.slice(index * PAGE, (index + 1) * PAGE)),
  });
  if (start > 0) {
    const index = Math.round(start / 50);
    return index * PAGE < rest.length ? [page(index)] : [];
  }
  return [
    {
      id: 1,
      items_type: 'categories',
      title: say(['Categories', 'الفئات'], asked),
      items: categoriesOf(asked),
    },
    {id: 2, items_type: 'sort', title: '', items: [{filters: chipsOf(asked)}]},
    {
      id: 3,
      items_type: 'events_horizontal',
      title: say(['Not to be missed', 'لا تفوّتها'], asked),
      items: cards(EVENTS.slice(0, 7)),
    },
    {
      id: 4,
      items_type: 'events_horizontal_2',
      title: say(['Sports and family', 'رياضة وعائلة'], asked),
      items: cards(EVENTS.filter(({category}) => category === 2 || category === 4)),
    },
    page(0),
  ];
}

serve(eventDiscoveryRoutes, eventExplore, asked => ({
  sections: sectionsOf(asked, readNumber(asked.fields.start) ?? 0),
  count_active_bookings: asked.account
    ? eventTicketsIn(asked.world).filter(
        order =>
          order.customer_id === asked.account?.id &&
          !order.isCancelled &&
          !isOver(asked.world, order),
      ).length
    : 0,
}));

function idsIn(value: unknown): string[] {
  const given: unknown =
    typeof value === 'string' && value.startsWith('[') ? JSON.parse(value) : value;
  return Array.isArray(given) ? given.map(String) : [];
}

/** By words, chips and days; each of them may be missing. */
function find(asked: Asked, fields: Asked['fields']): TownEvent[] {
  const words = searchable(readText(fields.search));
  const [from, to] = [readText(fields.filter_start_date), readText(fields.filter_end_date)];
  const tests = idsIn(fields.filter_id).flatMap(id => FILTERS[id] ?? []);
  return EVENTS.filter(
    event =>
      [...event.name, ...event.venue, ...CATEGORIES[event.category].name].some(name =>
        searchable(name).includes(words),
      ) &&
      tests.every(test => test(event)) &&
      (!from ||
        daysOf(asked.world, event)
          .map(dateOf)
          .some(day => day >= from && day <= (to || from))),
  );
}

serve(eventDiscoveryRoutes, eventFilter, asked => {
  const {fields, language} = asked;
  const found = find(asked, fields);
  const [wanted] = idsIn(fields.category_id);
  const category = Object.entries(CATEGORIES).find(([id]) => id === wanted);
  const events = category ? found.filter(event => String(event.category) === wanted) : found;
  return {
    startDate: readText(fields.filter_start_date) || undefined,
    endDate: readText(fields.filter_end_date) || undefined,
    filters: chipsOf(asked),
    categories: categoriesOf(asked),
    id: category?.[0],
    header: category?.[1].name[language],
    label: category?.[1].name[language],
    events: events.map(event => eventCardOf(asked, event)),
    count: events.length,
  };
});

serve(eventDiscoveryRoutes, eventSearch, asked => ({
  events: find(asked, asked.fields).map(event => eventCardOf(asked, event)),
}));

serveCustomer(eventDiscoveryRoutes, eventFavourites, asked => {
  const ids = favouriteEventsIn(asked.world)[asked.account.id] ?? [];
  return {
    favourites: ids.flatMap(id => eventOf(id) ?? []).map(event => eventCardOf(asked, event)),
    categories: categoriesOf(asked),
  };
});

serveCustomer(eventDiscoveryRoutes, eventFavouriteToggle, (asked, context) => {
  const {world, account, fields} = asked;
  const event = eventOf(readNumber(fields.event_id) ?? 0);
  if (!event) {
    return refuse(context, 404, ['This event is not known.', 'هذه الفعالية غير معروفة.']);
  }
  const favourites = favouriteEventsIn(world);
  const own = favourites[account.id] ?? [];
  const others = own.filter(id => id !== event.id);
  const isAdded = others.length === own.length;
  favourites[account.id] = isAdded ? [event.id, ...others] : others;
  const message: Words = isAdded
    ? ['Added to your favourites', 'أضيفت إلى المفضلة']
    : ['Removed from your favourites', 'أزيلت من المفضلة'];
  return {id: event.id, data: {success: true, message: say(message, asked)}};
});
