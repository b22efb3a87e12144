import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';

/** What stands in for services outside the operator's back end. */
export const outsideRoutes = new Hono<TownEnv>({strict: false});
