import {useSyncExternalStore} from 'react';

import {onAppEvent} from '@/device/appEvents';
import AnalyticService, {EXPERIMENT_UPDATE_EVENT} from '@/services/analytics/AnalyticService';

const exposed = new Set<string>();

const subscribe = (onChange: () => void) => onAppEvent(EXPERIMENT_UPDATE_EVENT, onChange);

/**
 * A flag or an experiment; draws again when its value changes. Call `expose` where the customer
 * first sees a difference: it counts once a run.
 */
export function useExperiment(key: string) {
  const variant = useSyncExternalStore(subscribe, () => AnalyticService.getVariantValue(key));
  return {
    variant,
    isOn: variant === 'on',
    expose() {
      if (variant !== undefined && !exposed.has(key)) {
        exposed.add(key);
        AnalyticService.trackExposure(key);
      }
    },
  };
}
