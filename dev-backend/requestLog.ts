import type {Context, Next} from 'hono';

import type {Params} from '@/records/common';

import type {TownEnv} from './asked';
import {now, recordsOf} from './world';

/** One request as it left the app, with everything that its clients added. */
export type LoggedRequest = {
  at: string;
  method: string;
  path: string;
  token: string;
  fields: Params;
  status: number;
};

export const requestsIn = recordsOf('requests', (): LoggedRequest[] => []);

const KEPT = 400;

export async function logRequest(context: Context<TownEnv>, next: Next) {
  const world = context.get('world');
  await next();
  const requests = requestsIn(world);
  const fields = context.get('fields');
  requests.unshift({
    at: now(world).toISOString(),
    method: context.req.method,
    path: context.req.path.replace(/^\/w\/[^/]+/, ''),
    token: context.req.header('Authorization')?.replace('Bearer ', '') ?? '',
    // Of a ration card.
    fields: {...fields, ...('pin' in fields && {pin: '****'})},
    status: context.res.status,
  });
  requests.splice(KEPT);
  world.signals.emit('log');
}
