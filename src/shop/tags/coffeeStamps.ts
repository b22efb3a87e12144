import {useExperiment} from '@/hooks/useExperiment';
import AnalyticService from '@/services/analytics/AnalyticService';

export const COFFEE_STAMP_FLAG = 'coffee-stamp';

/** No screen uses it. */
export const isCoffeeStampFeatureEnabled = () =>
  AnalyticService.isFeatureEnabled(COFFEE_STAMP_FLAG);

export const useOPsettings = () => ({isCoffeeStampEnabled: useExperiment(COFFEE_STAMP_FLAG).isOn});
