import {shownText} from '@/records/common';
import {route, sends} from '@/records/route';
import {list, orElse, type Read, record, text} from '@/records/shape';
import {vendor} from '@/records/vendor';

import {vendorsListRoute} from './listing';

export type PrimeWindow = {
  start: number;
  /** Where the window ends; the other listings send its length here. */
  end: number;
  platform_id: number;
  cuisines: number[];
};

export const primeVendorsRoute = route({...vendorsListRoute, body: sends<PrimeWindow>()});

const chefDetails = record({
  name: shownText,
  description: shownText,
  image: text,
  vendors: orElse(list(vendor), []),
});
export type ChefDetails = Read<typeof chefDetails>;

export const chefRoute = route({
  method: 'GET',
  path: 'customer/chefs/:chef_id',
  body: sends<{chef_id: number | string}>(),
  reply: record({data: chefDetails}),
});
