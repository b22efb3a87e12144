import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import {markets} from '@dev-backend/town/countries';

import type {SentBy} from '@/records/route';
import {countriesFile} from '@/records/routes/places';

/** The operator's static host: it knows no customer. */
export const staticRoutes = new Hono<TownEnv>();

staticRoutes.get(`/${countriesFile.path}`, applyFaults, context => {
  const file: SentBy<typeof countriesFile> = {country: markets(new URL(context.req.url).origin)};
  return context.json(file);
});
