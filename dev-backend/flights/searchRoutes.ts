import {Hono} from 'hono';

import {type Asked, readNumber, readPoint, readText, type TownEnv} from '@dev-backend/asked';
import {drawFlag} from '@dev-backend/pictures/flags';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {flagPicture} from '@dev-backend/town/pictures';
import {now} from '@dev-backend/world';

import type {airportGroup, flightFilter} from '@/records/flight';
import {
  airportAutocomplete,
  flightSearch,
  flightSuggestions,
  nearestAirport as nearestAirportRoute,
} from '@/records/routes/flights';
import type {Sent} from '@/records/shape';

import {AIRLINES} from './airlines';
import {type Airport, AIRPORTS, airportsLike, nearestAirport} from './airports';
import {cheapestOf, offerOf} from './offers';
import {readSearch} from './search';

export const flightSearchRoutes = new Hono<TownEnv>();

const PAGE = 25;

/** By city; countries without a picture of their flag come with an emoji. */
export function groupsOf(
  {language, origin}: Pick<Asked, 'language' | 'origin'>,
  airports: Airport[],
): Sent<typeof airportGroup>[] {
  return [...new Set(airports.map(({city}) => city))].map(city => ({
    title: city.name[language],
    sub_title: city.country[language],
    icon: drawFlag(city.region.toLowerCase())
      ? flagPicture(origin, city.region)
      : flagLetters(city.region),
    options: airports
      .filter(airport => airport.city === city)
      .map(({code, name}) => ({code, name: name[language]})),
  }));
}

const FIRST_FLAG_LETTER = 0x1f1e6;
const flagLetters = (region: string) =>
  String.fromCodePoint(
    ...Array.from(region, letter => FIRST_FLAG_LETTER + letter.charCodeAt(0) - 'A'.charCodeAt(0)),
  );

serve(flightSearchRoutes, flightSuggestions, asked => ({
  success: true,
  suggestions: groupsOf(asked, AIRPORTS),
}));

serve(flightSearchRoutes, nearestAirportRoute, asked => {
  const airport = nearestAirport(readPoint(asked.fields) ?? asked.place);
  return {success: true, suggestions: airport ? groupsOf(asked, [airport]) : []};
});

serve(flightSearchRoutes, airportAutocomplete, asked => ({
  success: true,
  suggestions: groupsOf(asked, airportsLike(readText(asked.fields.text))),
}));

/** The app sorts and filters what it has loaded; the values are those of the offers. */
function filtersOf({language, origin}: Asked): Sent<typeof flightFilter>[] {
  const say = (english: string, arabic: string) => [english, arabic][language] ?? english;
  const many = {type: 'multi_select', show_image: false, show_secondary_text: false};
  return [
    {
      key: 'sorting',
      label: null,
      icon: 'swap-vert',
      config: {
        ...many,
        type: 'single_select',
        label: say('Sort by', 'ترتيب حسب'),
        values: [
          {value: 'price', label: say('Lowest price', 'الأقل سعراً')},
          {value: 'duration', label: say('Shortest', 'الأقصر مدة')},
          {value: 'departure_time', label: say('Earliest departure', 'الإقلاع الأبكر')},
        ],
      },
    },
    {
      key: 'stops',
      label: say('Stops', 'التوقف'),
      icon: 'connecting-airports',
      config: {
        ...many,
        label: say('Stops', 'التوقف'),
        values: [
          {value: '0', label: say('Direct', 'مباشر')},
          {value: '1', label: say('1 stop', 'توقف واحد')},
        ],
      },
    },
    {
      key: 'departure_time',
      label: say('Departure', 'الإقلاع'),
      icon: 'schedule',
      config: {
        ...many,
        label: say('Departure time', 'وقت الإقلاع'),
        show_secondary_text: true,
        values: [
          {value: '00:00-06:00', label: say('Night', 'ليلاً'), secondary_text: '00:00 - 06:00'},
          {value: '06:00-12:00', label: say('Morning', 'صباحاً'), secondary_text: '06:00 - 12:00'},
          {value: '12:00-18:00', label: say('Afternoon', 'ظهراً'), secondary_text: '12:00 - 18:00'},
          {value: '18:00-24:00', label: say('Evening', 'مساءً'), secondary_text: '18:00 - 24:00'},
        ],
      },
    },
    {
      key: 'airlines',
      label: say('Airlines', 'شركات الطيران'),
      icon: 'flight',
      config: {
        ...many,
        label: say('Airlines', 'شركات الطيران'),
        show_image: true,
        values: AIRLINES.map(({code, name}) => ({
          value: code,
          label: name[language],
          logo: `${origin}/pictures/airlines/${code}.svg`,
        })),
      },
    },
    {
      key: 'baggage',
      label: say('Baggage', 'الأمتعة'),
      icon: 'luggage',
      config: {
        ...many,
        label: say('Baggage included', 'أمتعة مشمولة'),
        values: [
          {value: 'cabin', label: say('Cabin bag', 'حقيبة مقصورة')},
          {value: 'check_in', label: say('Checked bag', 'حقيبة مشحونة')},
        ],
      },
    },
  ];
}

const NO_FLIGHT = [
  'Please choose another route or other dates.',
  'يرجى اختيار مسار أو تواريخ أخرى.',
] as const;

serve(flightSearchRoutes, flightSearch, (asked, context) => {
  const search = readSearch(asked.fields);
  if (!search) {
    return refuse(context, 400, NO_FLIGHT);
  }
  const places = cheapestOf(search, now(asked.world).getTime());
  const {pagination} = asked.fields;
  const page = readNumber((pagination as {page?: unknown} | undefined)?.page) ?? 1;
  return {
    success: true,
    flights: places
      .slice((page - 1) * PAGE, page * PAGE)
      .map(index => offerOf(asked, search, index)),
    total: places.length,
    page,
    total_pages: Math.max(1, Math.ceil(places.length / PAGE)),
    filters: filtersOf(asked),
  };
});
