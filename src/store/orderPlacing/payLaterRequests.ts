import {payLaterCheck, type PayLaterCheckReply} from '@/records/routes/cart';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';

type Body = {total_price: number; vendor_ids: number[]; product_ids: number[]};

export const payLaterCheckAction = createRequestAction(
  'payLater/check',
  async (body: Body, {signal}): Promise<PayLaterCheckReply | undefined> =>
    (await ask(payLaterCheck, body, {signal})).data,
);
