import {ServiceType} from '@/constants/enumerations';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {NotificationDetails} from '@/store/services/notificationFlow';

/** One id, a list of them, or "3, 7,,9". */
export const toIdArray = (ids: unknown): string[] =>
  [ids]
    .flat()
    .flatMap(id => (typeof id === 'string' || typeof id === 'number' ? String(id).split(',') : []))
    .map(id => id.trim())
    .filter(Boolean);

export function trackEventDeepLink(
  destination_type: 'event' | 'filter' | 'landing',
  destination_id: string | undefined,
  details: NotificationDetails,
) {
  const first = (ids: unknown) => toIdArray(ids)[0] ?? '';
  AnalyticService.recordEvent('ticket_event_deep_link_opened', null, {
    destination_type,
    destination_id: destination_id ?? '',
    category_id: first(details.category_id),
    section_id: first(details.section_id),
    filter_id: first(details.filter_id),
    service_type: ServiceType.EVENTS,
  });
}
