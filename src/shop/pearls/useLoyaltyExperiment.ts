import {useEffect} from 'react';

import {useExperiment} from '@/hooks/useExperiment';

const LOYALTY_FLAG = 'loyalty';
const LOYALTY_HUB_BANNER_FLAG = 'loyalty-hub-banner';

type Experiment = ReturnType<typeof useExperiment>;

const isLoyaltyTestGroup = ({variant}: Experiment) => variant === 'test';

function trackLoyaltyExposure(experiment: Experiment) {
  if (isLoyaltyTestGroup(experiment) || experiment.variant === 'control') {
    experiment.expose();
  }
}

function getLoyaltyHubBannerVariant({variant}: Experiment) {
  const arm = variant?.trim().toLowerCase();
  return arm === 'a' || arm === 'b' ? arm : undefined;
}

function trackLoyaltyHubBannerExposure(experiment: Experiment) {
  if (getLoyaltyHubBannerVariant(experiment)) {
    experiment.expose();
  }
}

/** Whether the customer is in the group that sees pearls. */
export function useLoyaltyExperiment(shouldTrack: boolean): boolean {
  const experiment = useExperiment(LOYALTY_FLAG);
  useEffect(() => {
    if (shouldTrack) {
      trackLoyaltyExposure(experiment);
    }
  }, [shouldTrack, experiment]);
  return isLoyaltyTestGroup(experiment);
}

/** The look of the club's widget on home. */
export function useLoyaltyHubBannerExperiment(shouldTrack: boolean) {
  const experiment = useExperiment(LOYALTY_HUB_BANNER_FLAG);
  useEffect(() => {
    if (shouldTrack) {
      trackLoyaltyHubBannerExposure(experiment);
    }
  }, [shouldTrack, experiment]);
  return getLoyaltyHubBannerVariant(experiment);
}
