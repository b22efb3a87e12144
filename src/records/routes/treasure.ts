import {route, sends} from '@/records/route';
import {list, number, orElse, type Read, record} from '@/records/shape';
import {vendor} from '@/records/vendor';

const treasureOffer = record({
  /** Both in minutes. Without it there is no offer. */
  config: record({countDownTime: number, appCacheExpiry: number}),
  vendors: orElse(list(vendor), []),
});
export type TreasureOffer = Read<typeof treasureOffer>;

export const treasureGet = route({
  method: 'POST',
  path: 'customer/vendors/treasure',
  body: sends<object>(),
  reply: record({data: treasureOffer}),
});
