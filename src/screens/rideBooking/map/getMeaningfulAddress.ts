import type {NamedPoint} from '@/device/places';

/** How well a kind of name tells a driver where to stop. Kinds that are not listed tell nothing. */
const PRIORITIES: Record<string, number> = {
  street_address: 10,
  premise: 9,
  establishment: 8,
  point_of_interest: 8,
  neighborhood: 6,
  sublocality: 5,
  sublocality_level_1: 5,
  locality: 4,
  administrative_area_level_2: 3,
  administrative_area_level_1: 2,
  postal_code: 1,
  country: 0,
};

const PLUS_CODE = /[a-z\d]{2,}\+[a-z\d]{2,}/i;

const hasPlusCode = ({formatted_address}: NamedPoint) => PLUS_CODE.test(formatted_address);

const priorityOf = (name: NamedPoint) =>
  name.types.includes('plus_code') || hasPlusCode(name)
    ? -1
    : Math.max(-1, ...name.types.map(type => PRIORITIES[type] ?? -1));

function extractTitle({address_components, formatted_address}: NamedPoint): string {
  const named = (...kinds: string[]) =>
    address_components.find(({types}) => kinds.some(kind => types.includes(kind)))?.long_name;
  const [house, street] = [named('street_number'), named('route')];
  return (
    (street && [house, street].filter(Boolean).join(' ')) ||
    named('premise', 'establishment', 'point_of_interest') ||
    named('neighborhood', 'sublocality') ||
    formatted_address.split(/[,،]/)[0]?.trim() ||
    formatted_address
  );
}

/**
 * The name that tells a driver most about a point: a short title and the whole address. Nothing when
 * the geocoder knows only plus codes.
 */
export function getMeaningfulAddress(
  names: readonly NamedPoint[],
  /** A name without an address text still gives a title. */
  {mayLackAddress = false} = {},
): {title: string; description: string} | undefined {
  const [best] = names
    .map(name => ({name, priority: priorityOf(name)}))
    .filter(({priority}) => priority >= 0)
    .sort((one, other) => other.priority - one.priority);
  const chosen =
    best?.name ??
    names.find(name => !hasPlusCode(name) && (mayLackAddress || name.formatted_address !== ''));
  return chosen && {title: extractTitle(chosen), description: chosen.formatted_address};
}
