import {
  partnerReceipt,
  partnerVoucherDetail,
  pearlRedemption,
  rewardDetails,
} from '@/records/pearlRewards';
import {route, sends} from '@/records/route';
import {list, needed, record} from '@/records/shape';

export const rewardDetailsGet = route({
  method: 'GET',
  path: 'customer/loyalty/redeem/:id',
  body: sends<{id: number}>(),
  reply: record({data: rewardDetails}),
});

export const redemptionsGet = route({
  method: 'GET',
  path: 'customer/loyalty/redemptions',
  reply: record({data: record({redemptions: list(pearlRedemption)})}),
});

export const partnerVoucherGet = route({
  method: 'GET',
  path: 'customer/loyalty/redemptions/:id',
  body: sends<{id: number | string}>(),
  reply: record({data: partnerVoucherDetail}),
});

export const partnerReceiptGet = route({
  method: 'GET',
  path: 'customer/loyalty/redemptions/:id/download',
  body: sends<{id: number | string}>(),
  reply: record({data: needed(partnerReceipt)}),
});
