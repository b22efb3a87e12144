import AnalyticService from '@/services/analytics/AnalyticService';
import {useReadState} from '@/store/hooks';
import {selectPlatformId} from '@/store/platform/platformSlice';

/** Gives the function that records an event of the lists, with the current vertical. */
export function useListEvents() {
  const readState = useReadState();
  return (name: string, properties: Record<string, string | number | boolean | undefined> = {}) =>
    AnalyticService.recordEvent(name, null, {
      platform_id: selectPlatformId(readState()),
      ...properties,
    });
}
