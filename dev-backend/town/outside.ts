import type {AnalyticsReport, OutsideEvent} from '@/records/outside';
import {now, recordsOf, type World} from '@dev-backend/world';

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
