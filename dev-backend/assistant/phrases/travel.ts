import type {Answer, Phrase, Question} from '@dev-backend/assistant/phrase';
import {type Airport, AIRPORTS} from '@dev-backend/flights/airports';
import {cheapestOf, offerOf} from '@dev-backend/flights/offers';
import type {Search} from '@dev-backend/flights/search';
import {groupsOf} from '@dev-backend/flights/searchRoutes';
import {hotelCard} from '@dev-backend/hotels/cards';
import {hotelsFor, placesOf, searchNames} from '@dev-backend/hotels/search';
import type {Stay} from '@dev-backend/hotels/stay';
import {say} from '@dev-backend/words';
import {now, type World} from '@dev-backend/world';

import {searchable} from '@/utils/searchable';

const SHOWN = 6;
const FRIDAY = 5;

/** The day so many days from now, as "2026-12-31". */
const dayAfter = (world: World, days: number) =>
  new Date(now(world).getTime() + days * 86_400_000).toISOString().slice(0, 10);

const daysToFriday = (world: World) => (FRIDAY - now(world).getUTCDay() + 7) % 7 || 7;

/** "Friday, 1 January" */
const spoken = (day: string, {language}: Question) =>
  new Date(day).toLocaleDateString(language ? 'ar-u-nu-latn' : 'en-GB', {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });

const isNamed = (text: string, names: readonly string[]) =>
  names.some(name => searchable(text).includes(searchable(name)));

/** "A hotel in Lagoon for the weekend": without a place near the customer, without days tomorrow. */
function findHotels(question: Question): Answer {
  const {world, text, place} = question;
  const isWeekend = /week-?end|نهاي[ةه] ال[أا]سبوع/i.test(text);
  const [first, nights] = isWeekend ? [daysToFriday(world), 2] : [1, 1];
  const [checkIn, checkOut] = [dayAfter(world, first), dayAfter(world, first + nights)];
  const stay: Stay = {checkIn, checkOut, nights, rooms: [{adults: 2, children: 0}]};
  const named = placesOf(question).find(({names}) => isNamed(text, names))?.place;
  const from = named ? {latitude: Number(named.lat), longitude: Number(named.long)} : place;
  const {correlationId, session_id} = searchNames(stay);
  const where = named?.title ?? say(['near you', 'قربك'], question);
  return {
    cards: [
      {
        component_type: 'hotels',
        data: {
          title: say([`Hotels: ${where}`, `فنادق: ${where}`], question),
          hotels: hotelsFor(stay, from)
            .slice(0, SHOWN)
            .map(({hotel, total}) => hotelCard(question, hotel, {total, from})),
          correlation_id: correlationId,
          session_id,
          suggestion: named ?? {
            title: say(['Around me', 'حولي'], question),
            type: 'City',
            lat: place.latitude,
            long: place.longitude,
            place_id: 'around-me',
          },
          checkInDate: checkIn,
          checkOutDate: checkOut,
          occupancies: [{numOfRoom: 1, numOfAdults: 2, numOfChildren: 0, childAges: []}],
          see_all_enabled: true,
        },
      },
    ],
    text: say(
      [
        `A room for two from **${spoken(checkIn, question)}** to **${spoken(checkOut, question)}**:`,
        `غرفة لشخصين من **${spoken(checkIn, question)}** إلى **${spoken(checkOut, question)}**:`,
      ],
      question,
    ),
  };
}

const [HOME] = AIRPORTS as [Airport, ...Airport[]];

/** An airport as the app's own search names it. */
function placeOf(question: Question, airport: Airport) {
  const [city] = groupsOf(question, [airport]);
  return {
    code: airport.code,
    name: say(airport.name, question),
    cityName: city?.title,
    country: city?.sub_title,
    flag: city?.icon,
  };
}

/** "Flights to Cairo and back", in two weeks and for a week. */
function findFlights(question: Question): Answer {
  const {world, text} = question;
  const to = AIRPORTS.find(({city}) => city !== HOME.city && isNamed(text, city.name));
  if (!to) {
    const cities = [...new Set(AIRPORTS.map(({city}) => city))].slice(1, 6);
    const names = cities.map(({name}) => say(name, question)).join(say([', ', '، '], question));
    return {text: say([`Where to? I know ${names}.`, `إلى أين؟ أعرف ${names}.`], question)};
  }
  const isReturn = /\b(back|return|round)\b|عود[ةه]/i.test(text);
  const search: Search = {
    from: HOME,
    to,
    out: dayAfter(world, 14),
    ...(isReturn && {back: dayAfter(world, 21)}),
    adults: 1,
    children: 0,
    infants: 0,
    cabin: 'Economy',
  };
  const city = say(to.city.name, question);
  return {
    cards: [
      {
        component_type: 'flights',
        data: {
          title: say([`Flights to ${city}`, `رحلات إلى ${city}`], question),
          flights: cheapestOf(search, now(world).getTime())
            .slice(0, SHOWN)
            .map(index => offerOf(question, search, index)),
          search_params: {
            from: placeOf(question, HOME),
            to: placeOf(question, to),
            startDate: search.out,
            endDate: search.back,
            passengers: {adults: 1, children: 0, infants: 0},
            tripType: isReturn ? 'round_trip' : 'one_way',
            flightClass: 'Economy',
          },
          see_all_enabled: true,
        },
      },
    ],
    text: say(
      [
        `The cheapest seats on **${spoken(search.out, question)}**. Choose a flight to see its fares.`,
        `أرخص المقاعد ليوم **${spoken(search.out, question)}**. اختر رحلة لترى أسعارها.`,
      ],
      question,
    ),
  };
}

export const travel: Phrase[] = [
  {
    asks: /\bhotels?\b|فندق|فنادق/i,
    example: ['a hotel in Lagoon for the weekend', 'فندق في البحيرة لعطلة نهاية الأسبوع'],
    answer: findHotels,
  },
  {
    asks: /\bflights?\b|\bfly\b|طيران|رحلات جوية/i,
    example: ['flights to Cairo and back', 'طيران إلى القاهرة ذهاباً وعودة'],
    answer: findFlights,
  },
];
