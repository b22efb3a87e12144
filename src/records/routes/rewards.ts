import {addressRequest, claim, giftInfo} from '@/records/challenge';
import {route, sends} from '@/records/route';
import {emptyForNull, type Id, needed, record} from '@/records/shape';

export const rewardClaim = route({
  method: 'POST',
  path: 'customer/reward',
  body: sends<{reward_id?: Id; selected_index: number}>(),
  reply: record({data: needed(claim)}),
});

export const rewardStatus = route({
  method: 'POST',
  path: 'customer/reward/status',
  reply: record({
    data: needed(emptyForNull(record({gift_info: giftInfo, address_info: addressRequest}))),
  }),
});
