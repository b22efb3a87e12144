import {route} from '@/records/route';
import {record} from '@/records/shape';
import {voucherLists} from '@/records/voucher';

export const vouchersGet = route({
  method: 'POST',
  path: 'customer/vouchers/get',
  reply: record({data: voucherLists}),
});
