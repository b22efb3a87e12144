import type {Asked} from '@dev-backend/asked';
import {type Dice, diceOf} from '@dev-backend/pictures/dice';
import {distance} from '@dev-backend/town/areas';
import {say, type Words} from '@dev-backend/words';

import type {fare as fareRecord, flightOffer, leg as legRecord, subSegment} from '@/records/flight';
import type {Sent} from '@/records/shape';

import {AIRLINES, type TownAirline} from './airlines';
import {type Airport, AIRPORTS} from './airports';
import {codeOf, type Search} from './search';

type Viewer = Pick<Asked, 'origin' | 'language'>;

const OFFERS = 60;
/** The first fare of this offer is gone when it is checked. */
const GONE = 3;

const MINUTES_A_DAY = 24 * 60;
const KM_A_MINUTE = 13.5;
/** Taxiing, take-off and landing. */
const GROUND_MINUTES = 35;

/** One flight without a change. Times are minutes since the local midnight of its day. */
type Hop = {from: Airport; to: Airport; departs: number; takes: number; number: string};
export type Way = {
  direction: 'outbound' | 'inbound';
  day: string;
  airline: TownAirline;
  hops: [Hop, ...Hop[]];
  /** For one adult in economy. */
  price: number;
};

const aircraft = ['Narrowbody 180', 'Widebody 300', 'Regional 90'] as const;

const flyingTime = (from: Airport, to: Airport) =>
  Math.round((GROUND_MINUTES + distance(from, to) / KM_A_MINUTE) / 5) * 5;

const arrivalOf = ({from, to, departs, takes}: Hop) =>
  departs + takes + (to.city.zone - from.city.zone) * 60;

/** Where one changes planes: the airport that lengthens the way least. */
function hubBetween(from: Airport, to: Airport, {between}: Dice): Airport | undefined {
  const cities = [from.city, to.city];
  const others = AIRPORTS.filter(({city}) => !cities.includes(city));
  const detour = (hub: Airport) => distance(from, hub) + distance(hub, to);
  return others.toSorted((one, other) => detour(one) - detour(other))[Math.floor(between(0, 2.99))];
}

function wayOf(
  {from, to, day, direction}: Pick<Hop, 'from' | 'to'> & Pick<Way, 'day' | 'direction'>,
  index: number,
): Way {
  const dice = diceOf(`${from.code}${to.code}${day}${index}`);
  const airline = dice.pick(AIRLINES);
  const nameFlight = () => `${airline.code} ${Math.floor(dice.between(100, 989))}`;
  const departs = Math.round((index * (MINUTES_A_DAY / OFFERS) + dice.between(0, 20)) / 5) * 5;
  const hub = index % 5 === 4 ? hubBetween(from, to, dice) : undefined;
  const price = (70 + distance(from, to) * 0.32) * dice.between(0.75, 1.6) * (hub ? 0.8 : 1);
  const first = {from, to: hub ?? to, departs, number: nameFlight()};
  const hop = {...first, takes: flyingTime(first.from, first.to)};
  const waits = Math.round(dice.between(60, 240) / 5) * 5;
  return {
    direction,
    day,
    airline,
    hops: hub
      ? [
          hop,
          {
            from: hub,
            to,
            departs: arrivalOf(hop) + waits,
            takes: flyingTime(hub, to),
            number: nameFlight(),
          },
        ]
      : [hop],
    price: Math.round(price / 5) * 5,
  };
}

/** The ways of an offer, the outbound one first. */
export function waysOf({from, to, out, back}: Search, index: number): [Way, ...Way[]] {
  const first = wayOf({from, to, day: out, direction: 'outbound'}, index);
  // Who leaves early also comes back early, but not with the same flight number.
  const home =
    back && wayOf({from: to, to: from, day: back, direction: 'inbound'}, (index * 7) % OFFERS);
  return home ? [first, home] : [first];
}

const INFANT_PART = 0.1;
const CHILD_PART = 0.75;
const BUSINESS = 2.8;

/** For everybody and all ways. */
export function priceOf({adults, children, infants, cabin}: Search, ways: Way[], factor = 1) {
  const travellers = adults + children * CHILD_PART + infants * INFANT_PART;
  const sum = ways.reduce((total, {price}) => total + price, 0);
  return Math.round(sum * travellers * factor * (cabin === 'Business' ? BUSINESS : 1));
}

const leavesAt = ({day, hops: [{departs, from}]}: Way) =>
  Date.parse(day) + (departs - from.city.zone * 60) * 60_000;

/** It has not left yet, and nobody flies back before they have arrived. */
export const canBeFlown = ([out, back]: [Way, ...Way[]], time: number) =>
  leavesAt(out) > time && (!back || leavesAt(back) > leavesAt(out) + lengthOf(out) * 60_000);

/** The offers at `time` by their prices. No line flies between the two airports of one city. */
export const cheapestOf = (search: Search, time: number): number[] =>
  Array.from({length: search.from.city === search.to.city ? 0 : OFFERS}, (_, index) => ({
    index,
    ways: waysOf(search, index),
  }))
    .filter(({ways}) => canBeFlown(ways, time))
    .toSorted((one, other) => priceOf(search, one.ways) - priceOf(search, other.ways))
    .map(({index}) => index);

type FareKind = {
  key: string;
  title: Words;
  factor: number;
  /** Icon, kind, text. */
  info: [icon: string, type: string, text: Words][];
};

const CABIN_BAG: FareKind['info'][number] = [
  'backpack',
  'cabin',
  ['Cabin bag, 7 kg', 'حقيبة مقصورة 7 كغ'],
];
const checked = (kilos: number): FareKind['info'][number] => [
  'luggage',
  'check_in',
  [`Checked bag, ${kilos} kg`, `حقيبة مشحونة ${kilos} كغ`],
];

const FARES: FareKind[] = [
  {
    key: 'light',
    title: ['Light', 'خفيفة'],
    factor: 1,
    info: [
      CABIN_BAG,
      ['event-busy', 'change', ['No changes', 'بلا تغيير']],
      ['money-off', 'refund', ['Non-refundable', 'غير قابلة للاسترداد']],
    ],
  },
  {
    key: 'value',
    title: ['Value', 'قيمة'],
    factor: 1.12,
    info: [
      CABIN_BAG,
      checked(25),
      ['event-repeat', 'change', ['Changes for QAR 200', 'التغيير مقابل 200 ريال']],
    ],
  },
  {
    key: 'flex',
    title: ['Flex', 'مرنة'],
    factor: 1.35,
    info: [
      CABIN_BAG,
      checked(35),
      ['event-available', 'change', ['Free changes', 'تغيير مجاني']],
      ['paid', 'refund', ['Refundable', 'قابلة للاسترداد']],
    ],
  },
];

/** Most offers have three fares, some two or one. */
const faresOf = (index: number) => FARES.slice(0, [3, 3, 2, 3, 1][index % 5]);

const twoDigits = (value: number) => String(value).padStart(2, '0');

function momentOf(day: string, minutes: number) {
  const moment = new Date(Date.parse(day) + minutes * 60_000).toISOString();
  return {date: moment.slice(0, 10), time: moment.slice(11, 16)};
}

export function spanOf(minutes: number, language: number) {
  const [hours, rest] = [Math.floor(minutes / 60), twoDigits(minutes % 60)];
  return {minutes, text: language ? `${hours} س ${rest} د` : `${hours}h ${rest}m`};
}

const stopOf = (viewer: Viewer, day: string, minutes: number, airport: Airport) => ({
  ...momentOf(day, minutes),
  airport: airport.code,
  airport_name: say(airport.name, viewer),
  city: say(airport.city.name, viewer),
});

const airlineOf = ({origin, language}: Viewer, airline: TownAirline, flight_number: string) => ({
  code: airline.code,
  name: airline.name[language] ?? '',
  logo_url: `${origin}/pictures/airlines/${airline.code}.svg`,
  flight_number,
});

export const lengthOf = ({hops}: Way) =>
  hops.reduce((sum, hop, index) => {
    const last = hops[index - 1];
    return sum + hop.takes + (last ? hop.departs - arrivalOf(last) : 0);
  }, 0);

/** One way as the app gets it. A change is told by its flights, on some lines by its stop alone. */
export function legOf(viewer: Viewer, way: Way): Sent<typeof legRecord> {
  const {hops, day, airline, direction} = way;
  const {language} = viewer;
  const [first] = hops;
  const last = hops.at(-1) ?? first;
  const model = aircraft[first.takes > 360 ? 1 : first.takes < 80 ? 2 : 0];
  const flights = hops.map((hop): Sent<typeof subSegment> => ({
    airline: airlineOf(viewer, airline, hop.number),
    departure: stopOf(viewer, day, hop.departs, hop.from),
    arrival: stopOf(viewer, day, arrivalOf(hop), hop.to),
    flight_duration: spanOf(hop.takes, language).text,
    aircraft_type: model,
  }));
  const connections = hops.slice(1).map((hop, index) => ({
    city: say(hop.from.city.name, viewer),
    duration: spanOf(hop.departs - arrivalOf(hops[index] ?? first), language),
  }));
  const [change] = connections;
  return {
    direction,
    airline: airlineOf(viewer, airline, first.number),
    departure: stopOf(viewer, day, first.departs, first.from),
    arrival: stopOf(viewer, day, arrivalOf(last), last.to),
    flight_duration: spanOf(lengthOf(way), language).text,
    aircraft_type: model,
    stop_count: connections.length,
    ...(change &&
      (airline.code === 'NL'
        ? {
            layover: {
              is_stop: true,
              airport: first.to.code,
              airport_name: say(first.to.name, viewer),
              ...change,
            },
          }
        : {sub_segments: flights, connections})),
  };
}

export const summaryOf = (viewer: Viewer, ways: [Way, ...Way[]], amount: number) => ({
  price: {amount, currency: 'QAR'},
  total_duration: spanOf(
    ways.reduce((sum, way) => sum + lengthOf(way), 0),
    viewer.language,
  ),
  stop_count: Math.max(...ways.map(({hops}) => hops.length - 1)),
  primary_carrier: airlineOf(viewer, ways[0].airline, ways[0].hops[0].number),
});

/** What a fare's token names: its search, the place of its offer, and the fare. */
export const readFare = (token: string) => {
  const [code = '', index, key] = token.split('.');
  const kind = faresOf(Number(index)).find(one => one.key === key);
  return kind && {code, index: Number(index), kind, isGone: isGone(Number(index), kind)};
};

const isGone = (index: number, {key}: FareKind) => index === GONE && key === 'light';

export function offerOf(viewer: Viewer, search: Search, index: number): Sent<typeof flightOffer> {
  const ways = waysOf(search, index);
  const code = codeOf(search);
  const price = (factor: number) => priceOf(search, ways, factor);
  return {
    id: `${code}.${index}`,
    correlation_id: code,
    trip_type: search.back ? 'return' : 'oneway',
    summary: summaryOf(viewer, ways, price(1)),
    itinerary: {segments: ways.map(way => legOf(viewer, way))},
    cabins: faresOf(index).map((kind): Sent<typeof fareRecord> => ({
      id: `${index}.${kind.key}`,
      token: `${code}.${index}.${kind.key}`,
      title: say(kind.title, viewer),
      cabin: search.cabin,
      fareId: isGone(index, kind) ? 'GONE' : kind.key.toUpperCase(),
      price: {amount: price(kind.factor), currency: 'QAR'},
      info: kind.info.map(([icon, type, text]) => ({icon, type, text: say(text, viewer)})),
    })),
  };
}
