import {vouchersGet} from '@/records/routes/vouchers';
import type {VoucherLists} from '@/records/voucher';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';

export const getVouchers = createRequestAction(
  'vouchers',
  async (_: void, {signal}): Promise<Partial<VoucherLists>> =>
    (await ask(vouchersGet, undefined, {signal})).data ?? {},
);
