import {useExperiment} from '@/hooks/useExperiment';
import {layouts} from '@/shop/productCard/layouts';
import {useAppSelector} from '@/store/hooks';

import {useProductParams} from './useProductParams';

const DEFAULT_STACK_LIMIT = 5;

/** What the operator has switched on for the vertical of the page's product. */
export function useOPSettings() {
  const {item, cartType, stackLimit} = useProductParams();
  const config = useAppSelector(state => state.splash.splashData.products_suggestion_config);
  const suggestions = useExperiment('product-suggestion');
  const coffeeStamp = useExperiment('coffee-stamp');
  const isListed = (verticals: readonly number[] = []) =>
    item.platform_id !== undefined && verticals.includes(item.platform_id);
  const columns = config?.columns;

  return {
    isSuggestionEnabled: suggestions.isOn && isListed(config?.enabled),
    isCommentsEnabled: cartType !== 'tamween' && isListed(config?.commentsEnabled),
    alwaysCallProductDetailsApi: isListed(config?.always_call_api),
    bannerResizeMode: isListed(config?.contain_image) ? 'contain' : 'cover',
    isCoffeeStampEnabled: coffeeStamp.isOn,
    stackLimit: stackLimit ?? (config?.stackLimit || DEFAULT_STACK_LIMIT),
    grid: layouts[columns === 1 || columns === 3 ? columns : 2],
  } as const;
}
