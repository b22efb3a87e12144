import {setTimeout as wait} from 'node:timers/promises';

import type {Context, Next} from 'hono';

import type {TownEnv} from './asked';
import {recordsOf, type World} from './world';

/** Something that goes wrong at one path, such as "customer/landing". */
export type Fault = {
  path: string;
  delay_ms?: number;
  /** With a message, 200 is a refusal inside a success. */
  status?: number;
  message?: string;
  /**
   * "none": the connection breaks. "lost": it breaks once the request has taken effect. "silence": it
   * stays, but nothing passes any more, as when a phone has changed its network. "garbage": a success
   * whose body nobody can read.
   */
  answer?: 'none' | 'lost' | 'silence' | 'garbage';
  /** How often; once unless it says more, "always" until the list is replaced. 0: only open sockets. */
  times?: number | 'always';
};

export const faultsIn = recordsOf('faults', (): Fault[] => []);

/** What a request waits for when its answer is lost. */
export const NEVER = new Promise<never>(() => {});

/** Breaks the connection; inside a test process the request itself fails. */
export class NoAnswer extends Error {}

/** The fault that is planted for this path, if any; it counts as used once. */
export function takeFault(world: World, asked: string): Fault | undefined {
  const faults = faultsIn(world);
  const fault = faults.find(({path}) => asked.endsWith(`/${path}`));
  if (fault && fault.times !== 'always') {
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times < 1) {
      faults.splice(faults.indexOf(fault), 1);
    }
  }
  return fault;
}

export async function applyFaults(context: Context<TownEnv>, next: Next) {
  const fault = takeFault(context.get('world'), context.req.path);
  if (!fault) {
    return next();
  }
  await wait(fault.delay_ms ?? 0);
  if (fault.answer === 'lost') {
    await next();
  }
  if (fault.answer === 'none' || fault.answer === 'lost') {
    throw new NoAnswer();
  }
  if (fault.answer === 'silence') {
    await NEVER;
  }
  if (fault.answer === 'garbage') {
    return context.body('<!doctype html><title>Welcome to the guest network</title>');
  }
  if (!fault.status) {
    return next();
  }
  const {message = 'Planted fault', status} = fault;
  const refusal = status < 300 && fault.message ? {success: false} : {status};
  return context.json({message_en: message, message, ...refusal}, status as 500);
}
