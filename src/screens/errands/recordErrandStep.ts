import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import type {AppThunk} from '@/store/store';

/** A step of the form that asks for an errand, with where the customer came from. */
export const recordErrandStep =
  (event: string, properties: EventProperties): AppThunk =>
  (_, getState) => {
    const {app, services} = getState();
    AnalyticService.recordEvent(event, null, {
      ...properties,
      entry_source: app.flowData.source,
      ...services.utmParams,
    });
  };
