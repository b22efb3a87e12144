import AnalyticService from '@/services/analytics/AnalyticService';

/** An event of the page with the offers. */
export const recordResults = (event: string, properties: Record<string, unknown>) =>
  AnalyticService.recordEvent(event, null, {
    'Screen Name': 'Flights Search Results',
    ...properties,
  });
