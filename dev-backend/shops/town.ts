import {rationShop} from '@dev-backend/tamween/rations';
import {AREAS, distance} from '@dev-backend/town/areas';
import type {Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';
import type {Point} from '@/records/common';

import {type Kind, type Vertical, VERTICALS} from './kinds';
import {brandsOf} from './names';

/** A shop or kitchen as the town knows it; records.ts tells the app about it. */
export type TownVendor = Point & {
  id: number;
  platform: PlatformType;
  kind: Kind;
  name: Words;
  /** Its place among the shops of its kind; branches of one brand share it. */
  turn: number;
  /** Of a brand with several branches: its name, and where this branch is. */
  branch?: {brand: number; count: number; area: Words};
  rating: number;
  /** Minutes until an order leaves the shop. */
  preparation: number;
  is_open: boolean;
  /** Further minutes when it has more orders than hands. */
  busy_by: number;
  delivers_here: boolean;
  has_takeaway: boolean;
  is_pro: boolean;
  /** Percent off everything. */
  discount: number;
  delivery_charge: number;
  free_delivery_above: number;
  minimum_order: number;
  design: 1 | 2;
};

/** The same seed always gives the same number, from 0 to 1. */
export function chance(...seed: number[]): number {
  const sum = seed.reduce((total, number, index) => total + number * (index * 7.31 + 1.37), 0.5);
  const wave = Math.sin(sum) * 43_758.5453;
  return wave - Math.floor(wave);
}

const pick = <T>(list: readonly [T, ...T[]], part: number): T =>
  list[Math.floor(part * list.length)] ?? list[0];

export const firstVendorId = (platform: PlatformType) =>
  platform * (platform >= PlatformType.CHARITY ? 100 : 1000);

/** Most shops are in the old town. */
const AREA_OF = [1, 1, 1, 1, 2, 2, 2, 3, 3, 4, 5, 6, 7] as const;
/** Two of three among them have a landing page; the first has a menu. */
const SHELF_SHOPS = [PlatformType.MARKET, PlatformType.PHARMACY, PlatformType.GROCERY];
const COFFEE_BRANDS = 8;

function seedVendor({platform, count, kinds}: Vertical, number: number): TownVendor | null {
  const id = firstVendorId(platform) + number;
  const brand = platform === PlatformType.COFFEE ? number % COFFEE_BRANDS : undefined;
  const kind = kinds[number % kinds.length];
  const area = AREAS.find(one => one.id === pick(AREA_OF, chance(id, 1)));
  if (!kind || !area) {
    return null;
  }
  // Kinds of one trade share its names.
  const trades = new Set(kinds.map(({trade}) => trade)).size;
  const turn = brand ?? Math.floor((number - 1) / trades);
  return {
    id,
    platform,
    kind,
    name: brandsOf(kind.trade)[turn]?.name ?? kind.cuisine,
    turn,
    ...(brand !== undefined && {
      branch: {
        brand,
        count: Math.ceil((count + 1 - (brand || COFFEE_BRANDS)) / COFFEE_BRANDS),
        area: area.name,
      },
    }),
    latitude: area.latitude + (chance(id, 2) - 0.5) * 0.018,
    longitude: area.longitude + (chance(id, 3) - 0.5) * 0.018,
    rating: Math.round((3.7 + chance(id, 4) * 1.3) * 10) / 10,
    preparation: 10 + Math.floor(chance(id, 5) * 4) * 5,
    is_open: chance(id, 6) > 0.06,
    busy_by: chance(id, 7) > 0.95 ? 20 : 0,
    delivers_here: true,
    // Cafés open for take-away.
    has_takeaway: platform === PlatformType.COFFEE || chance(id, 8) > 0.55,
    is_pro: chance(id, 9) > 0.7,
    discount:
      platform !== PlatformType.CHARITY && chance(id, 10) > 0.72
        ? pick([10, 15, 20, 25, 30], chance(id, 11))
        : 0,
    delivery_charge: pick([0, 5, 8, 10, 12], chance(id, 12)),
    free_delivery_above: 80,
    minimum_order: pick([15, 20, 25, 30], chance(id, 13)),
    design: SHELF_SHOPS.includes(platform) && number % 3 !== 1 ? 2 : 1,
  };
}

/** Vendors that always show one thing, whatever chance gave them. */
const ORDINARY = {is_open: true, busy_by: 0, discount: 0, delivers_here: true};
const SPECIAL: Record<number, Partial<TownVendor>> = {
  ...Object.fromEntries(Array.from({length: 20}, (_, index) => [1001 + index, ORDINARY])),
  1002: {...ORDINARY, is_open: false},
  1003: {...ORDINARY, busy_by: 20},
  1004: {...ORDINARY, delivers_here: false},
  1005: {...ORDINARY, has_takeaway: true},
  1008: {...ORDINARY, is_pro: true},
  1009: {...ORDINARY, design: 2, is_pro: true},
  1013: {...ORDINARY, delivery_charge: 10, free_delivery_above: 60},
  1020: {...ORDINARY, minimum_order: 40},
};

export const vendorsIn = recordsOf('vendors', () => {
  const vendors = VERTICALS.flatMap(vertical =>
    Array.from({length: vertical.count}, (_, index) => seedVendor(vertical, index + 1)),
  );
  const seeded: Record<number, TownVendor> = Object.fromEntries(
    vendors.flatMap(vendor => (vendor ? [[vendor.id, {...vendor, ...SPECIAL[vendor.id]}]] : [])),
  );
  return {...seeded, [rationShop.id]: {...rationShop}};
});

const MINUTES_PER_KM = 1.2;

/** What customers are told, from the first card until the order has been placed. */
export function deliveryMinutes(vendor: TownVendor, place: Point): number {
  const minutes = vendor.preparation + vendor.busy_by + distance(vendor, place) * MINUTES_PER_KM;
  return 5 * Math.round(minutes / 5);
}

/** The time of the fastest of these shops; nothing while none takes orders. */
export function leastMinutes(vendors: TownVendor[], place: Point): number | undefined {
  const open = vendors.filter(vendor => vendor.is_open);
  return open.length > 0
    ? Math.min(...open.map(vendor => deliveryMinutes(vendor, place)))
    : undefined;
}
