import {readMenu, type WareGroup} from '@dev-backend/menus/readMenu';

import {VERTICALS} from './kinds';

/** A food hall with the dishes of every kitchen in town: the measure for long lists. */
export const LONG_MENU_VENDOR = 1012;

const CATEGORIES = 40;
const WARES_IN_EACH = 20;

type Variant = readonly [english: string, arabic: string, priceFactor: number];

const PORTIONS: Variant[] = [
  ['', '', 1],
  [', Large', '، حجم كبير', 1.3],
  [', Small', '، حجم صغير', 0.7],
  [' for Two', ' لشخصين', 1.8],
  [', Chef’s Way', ' على طريقة الشيف', 1.2],
  [', Family Size', '، حجم عائلي', 3],
  [', Party Tray', '، صينية حفلات', 5],
];
const HOURS: Variant[] = [
  ['', '', 1],
  [' for lunch', ' للغداء', 0.9],
  [' late at night', ' لآخر الليل', 1.1],
];

const named = (name: WareGroup['name'], [english, arabic]: Variant) =>
  [name[0] + english, name[1] + arabic] as const;

export function longMenu(): WareGroup[] {
  const groups = (VERTICALS[0]?.kinds ?? [])
    .flatMap(kind => readMenu(kind.menu))
    .filter(group => group.wares.length * PORTIONS.length >= WARES_IN_EACH)
    .filter((group, index, all) => all.findIndex(one => one.name[0] === group.name[0]) === index);
  return HOURS.flatMap(hour =>
    groups.map(group => ({
      name: named(group.name, hour),
      wares: PORTIONS.flatMap(portion =>
        group.wares.map(ware => ({
          ...ware,
          name: named(ware.name, portion),
          price: Math.round(ware.price * portion[2] * hour[2]),
        })),
      ).slice(0, WARES_IN_EACH),
    })),
  ).slice(0, CATEGORIES);
}
