import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {serveCustomer} from '@dev-backend/serve';

import {ordersAdd, ordersVerifyPayment} from '@/records/routes/placeOrder';
import {ordersVerify} from '@/records/routes/verify';

import {addOrders} from './addOrders';
import {checkOrders} from './checkOrders';
import {confirmationFor} from './paymentCheck';
import {verifyReplyOf} from './verifyReply';

export const checkoutRoutes = new Hono<TownEnv>();

serveCustomer(checkoutRoutes, ordersVerify, asked => verifyReplyOf(asked, checkOrders(asked)));

serveCustomer(checkoutRoutes, ordersVerifyPayment, asked => {
  const {order_payment_mode, token_id, card_prefix} = asked.fields;
  const confirmation = confirmationFor(asked, {
    mode: readNumber(order_payment_mode) ?? 0,
    cardId: readNumber(token_id),
    cardPrefix: readText(card_prefix),
  });
  return {data: {confirmation}};
});

serveCustomer(checkoutRoutes, ordersAdd, (asked, context) =>
  addOrders(asked, context, readNumber(asked.fields.total_amount) ?? 0),
);
