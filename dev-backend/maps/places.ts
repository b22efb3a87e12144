import {AREAS, distance, isInCountry, nearestArea} from '@dev-backend/town/areas';
import {HOME_COUNTRY} from '@dev-backend/town/countries';
import {
  addressLine,
  AVENUES,
  BOULEVARDS,
  CITY,
  LANES,
  placeInPlan,
  placeOnMap,
  postalAddress,
  streetName,
} from '@dev-backend/town/streets';
import {say, type Words} from '@dev-backend/words';

import type {LanguageId} from '@/constants/enumerations';
import type {Point} from '@/records/common';
import {searchable} from '@/utils/searchable';

import {LANDMARKS} from './landmarks';

type Place = Point & {id: string; name: Words};

/** A street is offered once for each area that it passes this near, in kilometres. */
const PASSES = 1.5;

function streetPlaces(runsNorth: boolean): Place[] {
  const lanes = ((runsNorth ? BOULEVARDS : AVENUES).length - 1) * LANES;
  return Array.from({length: lanes + 1}, (_, lane) => lane / LANES).flatMap(line =>
    AREAS.map((area): Place => {
      const {x, y} = placeInPlan(area);
      const place = runsNorth ? placeOnMap(line, y) : placeOnMap(x, line);
      const name = [streetName(line, runsNorth, 0), streetName(line, runsNorth, 1)] as const;
      return {id: `${runsNorth ? 'n' : 'e'}${line * LANES}-${area.id}`, name, ...place};
    }).filter((place, index) => distance(place, AREAS[index] ?? place) < PASSES),
  );
}

const PLACES: Place[] = [
  ...LANDMARKS,
  ...AREAS.map(area => ({...area, id: `area-${area.id}`})),
  ...streetPlaces(true),
  ...streetPlaces(false),
];

const component = (long_name: string, ...types: string[]) => ({
  long_name,
  short_name: types[0] === 'country' ? 'QA' : long_name,
  types,
});

function details(place: Place, language: LanguageId) {
  const area = nearestArea(place).name[language];
  const city = CITY[language];
  const country = HOME_COUNTRY[language];
  const name = place.name[language];
  const lines = [name, area, city, country].filter(
    (line, index, all) => all.indexOf(line) === index,
  );
  return {
    place_id: place.id,
    name,
    formatted_address: addressLine(lines, language),
    geometry: {location: {lat: place.latitude, lng: place.longitude}},
    address_components: [
      component(area, 'locality', 'political'),
      component(city, 'administrative_area_level_1', 'political'),
      component(country, 'country', 'political'),
    ],
  };
}

const CODE_DIGITS = '23456789CFGHJMPQRVWX';

/** The middle of the few metres that a plus code names. */
function pointOfCode(code: string): Point | null {
  const letters = code.toUpperCase().replace('+', '').split('');
  const digits = letters.map(digit => CODE_DIGITS.indexOf(digit));
  if (!/^\w{8}\+\w\w$/.test(code) || digits.includes(-1)) {
    return null;
  }
  const steps = (odd: number) =>
    digits.filter((_, at) => at % 2 === odd).reduce((sum, digit) => sum * 20 + digit, 0) + 0.5;
  return {latitude: steps(0) / 8000 - 90, longitude: steps(1) / 8000 - 180};
}

/** A point that has no name of its own; its id is itself. */
function unnamedPlace(point: Point): Place {
  const streets = ([0, 1] as const).map(language => {
    const {building, street} = postalAddress(point, language);
    return `${building} ${street}`;
  });
  const [english = '', arabic = ''] = streets;
  return {...point, id: `${point.latitude},${point.longitude}`, name: [english, arabic]};
}

function placeOfId(id: string): Place | undefined {
  const [latitude, longitude] = id.split(',').map(Number);
  return latitude && longitude
    ? unnamedPlace({latitude, longitude})
    : PLACES.find(one => one.id === id);
}

export function findPlace(id: string, language: LanguageId) {
  const place = placeOfId(id);
  return place && details(place, language);
}

const MOST = 8;

/** Places with a word that begins like each word typed, in either language, nearest first. */
export function suggestPlaces(typed: string, language: LanguageId, near?: Point | null) {
  const words = searchable(typed)
    .split(/[\s,،]+/)
    .filter(Boolean);
  const fits = ({name}: Place) => {
    const known = searchable(name.join(' ')).split(' ');
    return words.every(word =>
      known.some(one => one.replace(/^ال/, '').startsWith(word.replace(/^ال/, ''))),
    );
  };
  const coded = pointOfCode(typed.trim());
  const found = coded ? [unnamedPlace(coded)] : words.length ? PLACES.filter(fits) : [];
  if (near) {
    found.sort((one, other) => distance(one, near) - distance(other, near));
  }
  return found.slice(0, MOST).map(place => {
    const {place_id, name, formatted_address} = details(place, language);
    const [, ...rest] = formatted_address.split(/[,،] /);
    return {
      place_id,
      description: formatted_address,
      structured_formatting: {main_text: name, secondary_text: addressLine(rest, language)},
      types: ['geocode'],
    };
  });
}

/** From the house to the country, as reverse geocoders answer. */
export function describePoint(point: Point, language: LanguageId) {
  const geometry = {location: {lat: point.latitude, lng: point.longitude}};
  const answer = (
    lines: string[],
    components: ReturnType<typeof component>[],
    types = components[0]?.types ?? [],
  ) => ({
    place_id: `${point.latitude},${point.longitude}`,
    formatted_address: addressLine(lines, language),
    address_components: components,
    types,
    geometry,
  });
  if (!isInCountry(point)) {
    const sea = component(say(['Open sea', 'عرض البحر'], {language}), 'natural_feature');
    return [answer([sea.long_name], [sea])];
  }
  const {building, street, area, city} = postalAddress(point, language);
  const country = HOME_COUNTRY[language];
  const components = [
    component(building, 'street_number'),
    component(street, 'route'),
    component(area, 'locality', 'political'),
    component(city, 'administrative_area_level_1', 'political'),
    component(country, 'country', 'political'),
  ];
  return [
    answer([`${building} ${street}`, area, city, country], components, ['street_address']),
    answer([area, city, country], components.slice(2)),
    answer([country], components.slice(4)),
  ];
}
