import {listing} from '@/records/common';
import {deals} from '@/records/deals';
import {route, sends} from '@/records/route';
import {orElse} from '@/records/shape';

export const dealsGet = route({
  method: 'POST',
  path: 'customer/deals',
  /** `end` is the length of the page. */
  body: sends<{start: number; end: number; cuisine_id?: number | null; is_from: 'deals'}>(),
  reply: listing('data', {data: orElse(deals, {products: [], cuisines: []})}),
});
