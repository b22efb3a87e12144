import {Hono} from 'hono';

import {type Asked, readNumber, readPoint, readText, type TownEnv} from '@dev-backend/asked';
import {drawFlag} from '@dev-backend/pictures/flags';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {flagPicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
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
  asked: Pick<Asked, 'language' | 'origin'>,
  airports: Airport[],
): Sent<typeof airportGroup>[] {
  const {origin} = asked;
  return [...new Set(airports.map(({city}) => city))].map(city => ({
    title: say(city.name, asked),
    sub_title: say(city.country, asked),
    icon: drawFlag(city.region.toLowerCase())
      ? flagPicture(origin, city.region)
      : flagLetters(city.region),
    options: airports
      .filter(airport => airport.city === city)
      .map(({code, name}) => ({code, name: say(name, asked)})),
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
function filtersOf(asked: Asked): Sent<typeof flightFilter>[] {
  const {origin} = asked;
  const many = {type: 'multi_select', show_image: false, show_secondary_text: false};
  return [
    {
      key: 'sorting',
      label: null,
      icon: 'swap-vert',
      config: {
        ...many,
        type: 'single_select',
        label: say(['Sort by', 'ترتيب حسب'], asked),
        values: [
          {value: 'price', label: say(['Lowest price', 'الأقل سعراً'], asked)},
          {value: 'duration', label: say(['Shortest', 'الأقصر مدة'], asked)},
          {value: 'departure_time', label: say(['Earliest departure', 'الإقلاع الأبكر'], asked)},
        ],
      },
    },
    {
      key: 'stops',
      label: say(['Stops', 'التوقف'], asked),
      icon: 'connecting-airports',
      config: {
        ...many,
        label: say(['Stops', 'التوقف'], asked),
        values: [
          {value: '0', label: say(['Direct', 'مباشر'], asked)},
          {value: '1', label: say(['1 stop', 'توقف واحد'], asked)},
        ],
      },
    },
    {
      key: 'departure_time',
      label: say(['Departure', 'الإقلاع'], asked),
      icon: 'schedule',
      config: {
        ...many,
        label: say(['Departure time', 'وقت الإقلاع'], asked),
        show_secondary_text: true,
        values: [
          {
            value: '00:00-06:00',
            label: say(['Night', 'ليلاً'], asked),
            secondary_text: '00:00 - 06:00',
          },
          {
            value: '06:00-12:00',
            label: say(['Morning', 'صباحاً'], asked),
            secondary_text: '06:00 - 12:00',
          },
          {
            value: '12:00-18:00',
            label: say(['Afternoon', 'ظهراً'], asked),
            secondary_text: '12:00 - 18:00',
          },
          {
            value: '18:00-24:00',
            label: say(['Evening', 'مساءً'], asked),
            secondary_text: '18:00 - 24:00',
          },
        ],
      },
    },
    {
      key: 'airlines',
      label: say(['Airlines', 'شركات الطيران'], asked),
      icon: 'flight',
      config: {
        ...many,
        label: say(['Airlines', 'شركات الطيران'], asked),
        show_image: true,
        values: AIRLINES.map(({code, name}) => ({
          value: code,
          label: say(name, asked),
          logo: `${origin}/pictures/airlines/${code}.svg`,
        })),
      },
    },
    {
      key: 'baggage',
      label: say(['Baggage', 'الأمتعة'], asked),
      icon: 'luggage',
      config: {
        ...many,
        label: say(['Baggage included', 'أمتعة مشمولة'], asked),
        values: [
          {value: 'cabin', label: say(['Cabin bag', 'حقيبة مقصورة'], asked)},
          {value: 'check_in', label: say(['Checked bag', 'حقيبة مشحونة'], asked)},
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
