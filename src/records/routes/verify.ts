import type {Params} from '@/records/common';
import {route, sends} from '@/records/route';
import type {Id} from '@/records/shape';
import {verifyReply} from '@/records/verify';

/** The legacy cart sends `order_info`, baskets send `orders`; a checkout adds fields of its own. */
export type VerifyBody = Params & {
  order_info?: Params;
  orders?: {vendor_id: number; voucher_code: string; order_info: Params}[];
  voucher_code?: string;
  treasure_id?: Id | null;
};

export const ordersVerify = route({
  method: 'POST',
  path: 'customer/v2/orders/verify',
  body: sends<VerifyBody>(),
  reply: verifyReply,
  keepsRefusals: true,
});
