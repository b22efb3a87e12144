import {useEffect} from 'react';

import {useExperiment} from '@/hooks/useExperiment';
import AnalyticService from '@/services/analytics/AnalyticService';

const UPSELL = {key: 'checkout-upsale', exposed: ['a', 'b', 'c', 'on']};
const SUGGESTIONS = {key: 'cart-suggestion', exposed: ['a', 'b', 'c']};

export function useUpSaleOPsettings() {
  const {variant = ''} = useExperiment(UPSELL.key);
  return {isEnabled: ['b', 'c', 'on'].includes(variant), numOfCols: variant === 'c' ? 3 : 2};
}

export function useSuggestionOPsettings() {
  const {variant = ''} = useExperiment(SUGGESTIONS.key);
  return {
    isEnabled: ['a', 'b', 'c', 'on'].includes(variant),
    isHorizontal: variant === 'a' || variant === '',
    numOfCols: variant === 'c' ? 3 : 2,
  };
}

/** Unlike other experiments, these two count every cart screen, with the variant at its opening. */
export function useCartExposures() {
  useEffect(() => {
    for (const {key, exposed} of [UPSELL, SUGGESTIONS]) {
      if (exposed.includes(AnalyticService.getVariantValue(key) ?? '')) {
        AnalyticService.trackExposure(key);
      }
    }
  }, []);
}
