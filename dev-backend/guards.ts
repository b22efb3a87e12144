import type {Context, Next} from 'hono';

import type {Asked, TownEnv} from './asked';
import {refuse} from './refuse';
import type {Account} from './town/accounts';

export type SignedIn = Asked & {account: Account};

/** For routes that belong to one customer: a guest is sent to sign in. */
export async function customersOnly(context: Context<TownEnv>, next: Next) {
  return context.get('asked').account
    ? next()
    : refuse(context, 403, ['Sign in first.', 'سجّل الدخول أولاً.']);
}

/** The request of a signed-in customer, behind `customersOnly`. */
export function askedBy(context: Context<TownEnv>): SignedIn {
  const {account, ...asked} = context.get('asked');
  if (!account) {
    throw new Error(`${context.req.path} lacks customersOnly`);
  }
  return {...asked, account};
}
