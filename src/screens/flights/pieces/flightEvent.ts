import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';

/** The events of one flight screen, which all name it: `event('flights_…', {component})`. */
export const eventsOf =
  (screen: string) =>
  (name: string, properties: EventProperties = {}) =>
    AnalyticService.recordEvent(name, null, {'Screen Name': screen, ...properties});
