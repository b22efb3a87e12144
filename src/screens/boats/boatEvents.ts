import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import type {AppThunk} from '@/store/store';

/** A step towards a boat trip, with what all of them tell: where the customer came from. */
export const recordBoatStep =
  (event: string, properties: EventProperties): AppThunk =>
  (_, getState) => {
    const {app, services} = getState();
    AnalyticService.recordEvent(event, null, {
      ...properties,
      entry_source: app.flowData.source,
      ...services.utmParams,
    });
  };
