import type {CustomerLanding, PublicLanding} from '@/records/home';
import type {LandingRow} from '@/records/homeRows';
import {isRecord, text} from '@/records/shape';

/** `_fromHydrate`: the row's entries carry the customer's hearts. */
export type StoredRow = LandingRow & {isHydrating?: boolean; _fromHydrate?: boolean};

export type LandingPayload = {
  status: number;
  data: CustomerLanding & Omit<PublicLanding, 'landing_screen'> & {landing_screen: StoredRow[]};
};

/** Gives every entry that has a `ref_id` its heart, also inside groups. */
function markFavourite<Item>(item: Item, favourites: string[]): Item {
  if (!isRecord(item)) {
    return item;
  }
  if (Array.isArray(item.items)) {
    return {...item, items: item.items.map((inner: unknown) => markFavourite(inner, favourites))};
  }
  const reference = text.read(item.ref_id);
  return reference === undefined
    ? item
    : {...item, favourite: favourites.includes(reference) ? 1 : 0};
}

/** What everybody sees, with what is the customer's own. */
export function recombineLanding(
  {status = 200, data}: {status?: number; data?: PublicLanding},
  own: CustomerLanding,
): LandingPayload {
  const {show_in = [], vendors = []} = own.favorite ?? {};
  const landing_screen = (data?.landing_screen ?? []).map((row): StoredRow => {
    const _fromHydrate = show_in.includes(row.type);
    return {
      ...(_fromHydrate ? markFavourite(row, vendors) : row),
      isHydrating: false,
      _fromHydrate,
    };
  });
  const {landing_header, ramadan_countdown} = data ?? {};
  return {status, data: {...own, landing_header, ramadan_countdown, landing_screen}};
}
