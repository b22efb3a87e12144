import {PlatformType} from '@/constants/enumerations';
import type {Asked} from '@dev-backend/asked';
import type {TownVendor} from '@dev-backend/shops/town';
import {picture} from '@dev-backend/town/pictures';

const CHEFS = [
  ['Salma Haddad', 'سلمى حداد'],
  ['Marco Bellini', 'ماركو بيليني'],
  ['Aiko Mori', 'آيكو موري'],
  ['Rashid Al Noor', 'راشد النور'],
  ['Élise Garnier', 'إليز غارنييه'],
  ['Arjun Menon', 'أرجون مينون'],
  ['Dana Saleh', 'دانة صالح'],
] as const;
const PORTRAITS = ['👩‍🍳', '👨‍🍳'];

/** One to three for each prime vendor. */
export const chefsOf = ({id, platform}: TownVendor, {origin, language}: Asked) =>
  platform === PlatformType.PRIME
    ? CHEFS.map((name, index) => ({
        id: index + 1,
        name: name[language],
        image: picture(origin, 'icon', PORTRAITS[index % 2] ?? ''),
      })).slice(id % CHEFS.length, (id % CHEFS.length) + 1 + (id % 3))
    : undefined;
