import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import type {AppThunk} from '@/store/store';

/** A step towards a booking or an errand, with what all of them tell: where the customer came from. */
export const recordFlowStep =
  (event: string, properties: EventProperties): AppThunk =>
  (_, getState) => {
    const {app, services} = getState();
    AnalyticService.recordEvent(event, null, {
      ...properties,
      entry_source: app.flowData.source,
      ...services.utmParams,
    });
  };
