import type {Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import {findSession, type TownSession} from './sessions';
import {type OnSale, onSale} from './stock';

/** The tickets that one customer holds for a while, by ticket. */
export type Hold = {
  id: string;
  customer_id: number;
  slot_id: number;
  units: Record<number, number>;
  expires: number;
  /** The order of the courier who brings them, once it waits for the payment. */
  courier_id?: number;
};

export const HELD_MINUTES = 10;

const holdsIn = recordsOf('eventHolds', (): Record<string, Hold> => ({}));
/** By ticket. */
export const soldIn = recordsOf('eventsSold', (): Record<number, number> => ({}));

const isLive = (world: World, {expires}: Hold) => now(world).getTime() < expires;

export function findHold(world: World, id: string, customer: number): Hold | undefined {
  const hold = holdsIn(world)[id];
  return hold && hold.customer_id === customer && isLive(world, hold) ? hold : undefined;
}

export const holdFor = (world: World, slot_id: number, customer: number) =>
  Object.values(holdsIn(world)).find(
    hold => hold.slot_id === slot_id && hold.customer_id === customer && isLive(world, hold),
  );

/** Stock comes back at once when a hold ends: nothing but live holds and sold tickets count. */
export function leftOf(world: World, {id, stock}: OnSale): number {
  const held = Object.values(holdsIn(world))
    .filter(hold => isLive(world, hold))
    .reduce((sum, {units}) => sum + (units[id] ?? 0), 0);
  return Math.max(0, stock - held - (soldIn(world)[id] ?? 0));
}

export function releaseHold(world: World, hold: Hold) {
  delete holdsIn(world)[hold.id];
}

/** The tickets of a hold are sold: nobody gives them back. */
export function sellHold(world: World, hold: Hold) {
  const sold = soldIn(world);
  for (const [id, units] of Object.entries(hold.units)) {
    sold[Number(id)] = (sold[Number(id)] ?? 0) + units;
  }
  releaseHold(world, hold);
}

const missingFor = ({needs}: OnSale, units: Hold['units'], wanted: number) =>
  needs !== undefined && needs.ids.reduce((sum, id) => sum + (units[id] ?? 0), 0) < wanted;

/** Why a hold could not have this many of a ticket or add-on. */
function against(world: World, item: OnSale, units: Hold['units'], wanted: number, step: number) {
  if (item.isStopped) {
    return ['Not on sale today.', 'غير متاح اليوم.'] satisfies Words;
  }
  if (wanted > item.limit) {
    return ['You have reached the limit.', 'وصلت إلى الحد الأقصى.'] satisfies Words;
  }
  if (leftOf(world, item) < step) {
    return ['Sold out.', 'نفدت التذاكر.'] satisfies Words;
  }
  return missingFor(item, units, wanted) ? item.needs?.note : undefined;
}

export type Reserved = {hold?: Hold; quantity: number};

/** Takes or gives back one ticket. The first one opens a hold. */
export function reserve(
  world: World,
  {
    session,
    ticket,
    customer,
    step,
    hold,
  }: {
    session: TownSession;
    ticket: number;
    customer: number;
    step: 1 | -1;
    hold?: Hold;
  },
): Reserved | Words {
  const item = onSale(session).find(({id}) => id === ticket);
  const units = hold?.units ?? {};
  const quantity = (units[ticket] ?? 0) + step;
  if (!item || quantity < 0) {
    return ['This ticket cannot be changed.', 'لا يمكن تغيير هذه التذكرة.'];
  }
  const fault = step > 0 ? against(world, item, units, quantity, step) : undefined;
  if (fault) {
    return fault;
  }
  const holds = holdsIn(world);
  const kept = hold ?? {
    id: `hold-${session.id}-${now(world).getTime().toString(36)}`,
    customer_id: customer,
    slot_id: session.id,
    units: {},
    expires: now(world).getTime() + HELD_MINUTES * 60_000,
  };
  kept.units[ticket] = quantity;
  holds[kept.id] = kept;
  if (Object.values(kept.units).every(count => count === 0)) {
    releaseHold(world, kept);
    return {quantity};
  }
  return {hold: kept, quantity};
}

const PAYING_MINUTES = 15;

/** Who is on the bank's page does not lose the tickets there. */
export function holdForPayment(world: World, hold: Hold) {
  hold.expires = Math.max(hold.expires, now(world).getTime() + PAYING_MINUTES * 60_000);
}

/** One entry for each unit, in the order of the sale: who attends is asked for each of them. */
export function unitsOf({slot_id, units}: Hold): OnSale[] {
  const session = findSession(slot_id);
  return session
    ? onSale(session).flatMap(item => Array.from({length: units[item.id] ?? 0}, () => item))
    : [];
}

/** An add-on whose ticket was given back. */
export const strandedIn = (hold: Hold) =>
  unitsOf(hold).find(item => missingFor(item, hold.units, hold.units[item.id] ?? 0));
