import type {Words} from '@dev-backend/words';
import {now, type World} from '@dev-backend/world';

import {type TownEvent, eventOf} from './town';

const DAY_MS = 86_400_000;
/** The town's clocks are so far ahead of UTC. */
const ZONE_MS = 3 * 3_600_000;
/** An event is on sale for so many days. */
const DAYS = 10;
/** Room in an id for the sessions of a day. */
const PLACES = 10;
const DAY_NUMBERS = 100_000;

export type TownSession = {
  id: number;
  event: TownEvent;
  /** Days since 1970. */
  day: number;
  title: Words;
  /** Of its beginning. */
  time: Date;
  minutes: number;
};

const TITLES: Words[] = [
  ['Early evening', 'أول المساء'],
  ['Late show', 'العرض المتأخر'],
  ['Matinee', 'عرض بعد الظهر'],
];
const HOURS = [18, 21, 15];

const dayIn = (world: World) => Math.floor((now(world).getTime() + ZONE_MS) / DAY_MS);

/** Not every event is on every day: some play every other day, matches once a week. */
const isOn = ({id, ticketType}: TownEvent, day: number) =>
  ticketType === 3 ? day % 7 === id % 7 : (day + id) % (1 + (id % 2)) === 0;

/** The next days on which an event takes place, from tomorrow. */
export const daysOf = (world: World, event: TownEvent): number[] =>
  event.hasNoSessions
    ? []
    : Array.from({length: DAYS}, (_, index) => dayIn(world) + 1 + index).filter(day =>
        isOn(event, day),
      );

export const dateOf = (day: number) => new Date(day * DAY_MS).toISOString().slice(0, 10);

function sessionAt(event: TownEvent, day: number, place: number): TownSession {
  return {
    id: ((event.id - 4000) * DAY_NUMBERS + day) * PLACES + place,
    event,
    day,
    title: TITLES[place] ?? event.name,
    time: new Date(day * DAY_MS + (HOURS[place] ?? 18) * 3_600_000 - ZONE_MS),
    minutes: 90 + (event.id % 3) * 30,
  };
}

/** A match is played once; anything else up to three times a day. */
export const sessionsOf = (event: TownEvent, day: number): TownSession[] =>
  Array.from({length: event.ticketType === 3 ? 1 : 1 + ((event.id + day) % 3)}, (_, place) =>
    sessionAt(event, day, place),
  );

export function findSession(id: number): TownSession | undefined {
  const [rest, place] = [Math.floor(id / PLACES), id % PLACES];
  const event = eventOf(4000 + Math.floor(rest / DAY_NUMBERS));
  return event && sessionsOf(event, rest % DAY_NUMBERS)[place];
}

/** "Fri 5 Sep, 18:00" in the town's time. */
export function momentOf(time: Date, language: number): string {
  const format = (options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(language ? 'ar-u-nu-latn' : 'en-GB', {
      timeZone: 'Asia/Qatar',
      ...options,
    }).format(time);
  const day = `${format({weekday: 'short'})} ${format({day: 'numeric'})} ${format({month: 'short'})}`;
  return `${day}${language ? '،' : ','} ${format({hour: '2-digit', minute: '2-digit', hour12: false})}`;
}
