import {now, recordsOf, type World} from '@dev-backend/world';

import type {AnalyticsReport, OutsideEvent} from '@/records/outside';

import {accountsIn} from './accounts';

/** What the next start of the app begins with, such as a tapped notice; taken once. */
export const launchIn = recordsOf('launch', (): {event: OutsideEvent | null} => ({event: null}));

export type LoggedReport = AnalyticsReport & {at: string; service: string};

export const reportsIn = recordsOf('reports', (): LoggedReport[] => []);

const KEPT = 1000;

export function logReport(world: World, service: string, report: AnalyticsReport) {
  const reports = reportsIn(world);
  reports.unshift({at: now(world).toISOString(), service, ...report});
  reports.splice(KEPT);
  world.signals.emit('log');
}

const greetedIn = recordsOf('greeted', (): number[] => []);

/** Only a customer who has just joined is greeted, and only once. */
export function takeGreeting(world: World, id: number): boolean {
  const account = accountsIn(world)[id];
  const isDue = Boolean(account && !account.date_of_birth) && !greetedIn(world).includes(id);
  if (isDue) {
    greetedIn(world).push(id);
  }
  return isDue;
}
