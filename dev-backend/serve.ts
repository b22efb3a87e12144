import type {Context, Hono} from 'hono';

import type {BodyOf, Route, SentBy} from '@/records/route';

import type {Asked, TownEnv} from './asked';
import {askedBy, customersOnly, type SignedIn} from './guards';

/** The names are the route's; the values came over the wire, so read them with `readNumber` and `readText`. */
type Fields<R> = Partial<
  Record<BodyOf<R> extends infer B ? (B extends object ? keyof B : never) : never, unknown>
>;

type Answer<R extends Route, Who extends Asked> = (
  asked: Omit<Who, 'fields'> & {fields: Fields<R>},
  context: Context<TownEnv>,
) => SentBy<R> | Response | Promise<SentBy<R> | Response>;

function handler<R extends Route, Who extends Asked>(
  answer: Answer<R, Who>,
  whoAsks: (context: Context<TownEnv>) => Who,
) {
  return async (context: Context<TownEnv>) => {
    const asked = whoAsks(context);
    const fields = {...asked.fields, ...context.req.param()} as Fields<R>;
    const reply = await answer({...asked, fields}, context);
    return reply instanceof Response ? reply : context.json(reply as object);
  };
}

/** Answers a route of `src/records/routes`, with a reply of its type or with `refuse(context, …)`. */
export function serve<R extends Route>(area: Hono<TownEnv>, route: R, answer: Answer<R, Asked>) {
  area.on(
    route.method,
    `/${route.path}`,
    handler(answer, context => context.get('asked')),
  );
}

/** The same for a route that belongs to one customer: a guest is sent to sign in. */
export function serveCustomer<R extends Route>(
  area: Hono<TownEnv>,
  route: R,
  answer: Answer<R, SignedIn>,
) {
  area.on(route.method, `/${route.path}`, customersOnly, handler(answer, askedBy));
}
