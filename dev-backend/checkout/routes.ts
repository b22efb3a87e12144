import {Hono} from 'hono';

import {ordersVerify} from '@/records/routes/verify';
import type {TownEnv} from '@dev-backend/asked';
import {serveCustomer} from '@dev-backend/serve';

import {checkOrders} from './checkOrders';
import {verifyReplyOf} from './verifyReply';

export const checkoutRoutes = new Hono<TownEnv>();

serveCustomer(checkoutRoutes, ordersVerify, asked => verifyReplyOf(asked, checkOrders(asked)));
