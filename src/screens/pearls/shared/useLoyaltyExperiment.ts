import {useEffect} from 'react';

import {useExperiment} from '@/hooks/useExperiment';

export const LOYALTY_FLAG = 'loyalty';

/** Whether the customer is in the group that sees pearls. */
export function useLoyaltyExperiment(shouldTrack: boolean): boolean {
  const experiment = useExperiment(LOYALTY_FLAG);
  const {variant} = experiment;
  useEffect(() => {
    if (shouldTrack && (variant === 'test' || variant === 'control')) {
      experiment.expose();
    }
  }, [shouldTrack, variant, experiment]);
  return variant === 'test';
}
