import type {SignedIn} from '@dev-backend/guards';
import {ordersIn} from '@dev-backend/orders/orders';
import {now, recordsOf, type World} from '@dev-backend/world';

import type {Params} from '@/records/common';
import {isRecord} from '@/records/shape';

import {type TownQuotation, quoteItems} from './quotations';

/** What the customer of a buy-and-deliver errand wants, in their own words. */
export type WantedItem = {item_desc: string; quantity: number};

export type Contact = {name: string; phone: string};

/** What an errand is about. The order of the same id holds its places, its price and its times. */
export type TownErrand = {
  comment: string;
  purchase?: {items: WantedItem[]; quotations: TownQuotation[]; chosen?: number};
  parcel?: {description: string; pickup: Contact; dropoff: Contact};
};

const SEEDED: Record<number, WantedItem[]> = {
  151_001: [
    {item_desc: 'Fresh milk', quantity: 2},
    {item_desc: 'Sliced bread', quantity: 1},
    {item_desc: 'Farm eggs', quantity: 1},
    {item_desc: 'A card for a fifth birthday', quantity: 1},
  ],
};

export const errandsIn = recordsOf('errands', (world): Record<number, TownErrand> =>
  Object.fromEntries(
    Object.entries(SEEDED).map(([id, items]) => {
      const place = ordersIn(world)[Number(id)]?.to;
      const quotations = place ? quoteItems(world, Number(id), items, place) : [];
      return [id, {comment: '', purchase: {items, quotations}}];
    }),
  ),
);

/** The customer's own errand of this kind, with its order. */
export function findErrand({world, account}: SignedIn, id = 0) {
  const order = ordersIn(world)[id];
  const errand = errandsIn(world)[id];
  return order && errand && order.customer_id === account.id ? {order, errand} : undefined;
}

/** The records of a list that came over the wire. */
export const recordsIn = (value: unknown): Params[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];

export const timeIn = (world: World) => now(world).getTime();
