import {useEffect} from 'react';

import AnalyticService from '@/services/analytics/AnalyticService';

/** Records that a page is shown, and again when it is opened anew from another `source`. */
export function useViewEvent(name: string, source?: string) {
  useEffect(() => {
    AnalyticService.recordEvent(name, null, source === undefined ? undefined : {source});
  }, [name, source]);
}
