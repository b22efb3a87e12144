import {Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {LANDMARKS} from '@dev-backend/maps/landmarks';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {AREAS, distance} from '@dev-backend/town/areas';
import {scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {Point} from '@/records/common';
import type {destination} from '@/records/hotel';
import {
  hotelDetail,
  hotelRecommendations,
  hotelsSearch,
  hotelSuggestions,
} from '@/records/routes/hotels';
import type {Sent} from '@/records/shape';
import {searchable} from '@/utils/searchable';

import {hotelCard} from './cards';
import {FACILITIES, findHotel, HOTELS, reviewWordOf, type TownHotel} from './hotels';
import {priceOf, readDestination, readStay, type Stay} from './stay';

export const hotelSearchRoutes = new Hono<TownEnv>();

const PAGE = 15;
/** Whole town, as far as the slider goes. */
const MAX_DISTANCE = 25;

type Found = {hotel: TownHotel; total: number; away: number};

const nearestFirst = (one: Found, other: Found) => one.away - other.away;

/** The titles are keys of the text table. */
const SORTS: Record<string, (one: Found, other: Found) => number> = {
  price_low_to_high: (one, other) => one.total - other.total,
  price_high_to_low: (one, other) => other.total - one.total,
  guest_rating: (one, other) => other.hotel.rating - one.hotel.rating,
  nearest_first: nearestFirst,
};

/** All hotels with the price of the stay, the nearest first. */
export const hotelsFor = (stay: Stay, from: Point) =>
  HOTELS.map((hotel): Found => ({
    hotel,
    total: priceOf(hotel, stay),
    away: distance(from, hotel),
  })).toSorted(nearestFirst);

/** How the operator calls this search from now on. */
export const searchNames = ({checkIn, checkOut}: Stay) => ({
  correlationId: `search-${checkIn}-${checkOut}`,
  session_id: `session-${checkIn}`,
});

const textsOf = (value: unknown) => (Array.isArray(value) ? value.map(String) : []);

const NO_STAY = ['Please choose other dates.', 'يرجى اختيار تواريخ أخرى.'] as const;

serve(hotelSearchRoutes, hotelsSearch, (asked, context) => {
  const {fields, place} = asked;
  const stay = readStay(fields);
  if (!stay) {
    return refuse(context, 400, NO_STAY);
  }
  const from = readDestination(fields, place);
  const [wanted, classes] = [textsOf(fields.facilities), textsOf(fields.category)];
  const words = searchable(readText(fields.search));
  const reach = readNumber(fields.distance) ?? Infinity;
  const found = hotelsFor(stay, from)
    .filter(
      ({hotel, away}) =>
        away <= reach &&
        wanted.every(value => (hotel.facilities as string[]).includes(value)) &&
        (classes.length === 0 || classes.includes(String(hotel.stars))) &&
        hotel.name.some(name => searchable(name).includes(words)) &&
        (fields.only_offers !== true || hotel.discount > 0),
    )
    .sort(SORTS[readText(fields.sort_by)] ?? nearestFirst);
  const start = ((readNumber(fields.page) ?? 1) - 1) * PAGE;
  return {
    hotels: found
      .slice(start, start + PAGE)
      .map(({hotel, total}) => hotelCard(asked, hotel, {total, from})),
    count: found.length,
    resultPerPage: PAGE,
    correlationId: readText(fields.correlationId) || searchNames(stay).correlationId,
    session_id: readText(fields.session_id) || searchNames(stay).session_id,
    sorting_options: [
      {title: say(['Recommended', 'الموصى به'], asked), value: null},
      ...Object.keys(SORTS).map(value => ({title: value, value})),
    ],
    facilities: Object.entries(FACILITIES).map(([value, title]) => ({
      title: say(title, asked),
      value,
    })),
    // Among hotels within a distance none is farther away.
    max_distance: Math.min(reach, MAX_DISTANCE),
    have_offers: HOTELS.some(({discount}) => discount > 0),
  };
});

type Place = Sent<typeof destination>;

const CITY = ['City', 'مدينة'] as const;
const TOWN = ['Vudiv City', 'مدينة فوديف'] as const;

/** Areas and well-known places of the town, in the customer's language. */
export function placesOf(
  asked: Pick<Asked, 'language' | 'origin'>,
): {names: readonly string[]; place: Place}[] {
  const areas = AREAS.map(({id, name, latitude, longitude}) => ({
    names: name,
    place: {
      title: say(name, asked),
      description: say(TOWN, asked),
      type: say(CITY, asked),
      lat: latitude,
      long: longitude,
      icon: '🏙️',
      img: scenePicture(asked, 'cover', ['🏙️ 🌴', '🌊 ⛵', '🌇 🕌'][id % 3] ?? '🏙️', id),
      place_id: `area-${id}`,
    },
  }));
  const landmarks = LANDMARKS.map(({id, name, emoji, latitude, longitude}, index) => ({
    names: name,
    place: {
      title: say(name, asked),
      description: say(TOWN, asked),
      type: say(['Landmark', 'معلم'], asked),
      lat: latitude,
      long: longitude,
      icon: emoji,
      img: scenePicture(asked, 'cover', `${emoji} 🌴`, index + 40),
      place_id: id,
    },
  }));
  return [...areas, ...landmarks];
}

serve(hotelSearchRoutes, hotelSuggestions, asked => {
  const words = searchable(readText(asked.fields.text));
  return words
    ? placesOf(asked)
        .filter(({names}) => names.some(name => searchable(name).includes(words)))
        .slice(0, 8)
        .map(({place}) => place)
    : [];
});

serve(hotelSearchRoutes, hotelRecommendations, asked => {
  const places = placesOf(asked).map(({place}) => place);
  const section = (title: Words, items: Place[]) => ({title: say(title, asked), items});
  return {
    search_suggestions: places.slice(0, 4),
    recommendations: [
      section(['Popular areas', 'مناطق رائجة'], places.slice(0, AREAS.length)),
      section(['Near the sights', 'قرب المعالم'], places.slice(AREAS.length, AREAS.length + 10)),
    ],
  };
});

/** Markup, as operators write it. */
const storyOf = ({stars, area, rating}: TownHotel, asked: Asked, name: string, word: string) =>
  say(
    [
      `${name} is a ${stars}-star hotel in ${area.name[0]}, a short walk from cafés and the water. Guests call it “${word.toLowerCase()}” (${rating}). Rooms are quiet, with blackout curtains, a kettle and a desk; breakfast is served until 10:30, on Fridays until noon. The reception is open day and night and keeps your bags on the day of your departure.`,
      `${name} فندق ${stars} نجوم في ${area.name[1]}، على مسافة قصيرة من المقاهي والبحر. يصفه النزلاء بأنه “${word}” (${rating}). الغرف هادئة وفيها ستائر معتمة وغلاية ومكتب؛ ويُقدَّم الفطور حتى 10:30، والجمعة حتى الظهر. الاستقبال مفتوح ليلاً ونهاراً ويحفظ أمتعتك يوم المغادرة.`,
    ],
    asked,
  );

serve(hotelSearchRoutes, hotelDetail, (asked, context) => {
  const hotel = findHotel(asked.fields.hotel_id);
  if (!hotel) {
    return refuse(context, 404, ['This hotel is not known.', 'هذا الفندق غير معروف.']);
  }
  const word = say(reviewWordOf(hotel), asked);
  return {
    ...hotelCard(asked, hotel, {total: hotel.price, from: asked.place}),
    description: storyOf(hotel, asked, say(hotel.name, asked), word),
  };
});
