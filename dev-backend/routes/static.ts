import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {markets} from '@dev-backend/town/countries';

/** The operator's static host: it knows no customer. */
export const staticRoutes = new Hono<TownEnv>();

staticRoutes.get('/index2.json', context =>
  context.json({country: markets(new URL(context.req.url).origin)}),
);
