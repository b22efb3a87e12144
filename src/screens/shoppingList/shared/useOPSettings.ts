import {isRTL} from '@/device/direction';
import {useExperiment} from '@/hooks/useExperiment';
import {useAppSelector} from '@/store/hooks';
import {selectPlatformId} from '@/store/platform/platformSlice';

const SHOPPING_LIST_FEATURE_FLAG = 'shopping-list';

export type InputMethod = 'type' | 'photo' | 'voice' | 'reorder';

/** What the operator has switched on of the shopping lists, for the current vertical. */
export function useOPSettings() {
  const {isOn} = useExperiment(SHOPPING_LIST_FEATURE_FLAG);
  const config = useAppSelector(state => state.splash.splashData.shopping_list_config);
  const isInVertical = useAppSelector(state => {
    const platformId = Number(selectPlatformId(state));
    return (
      config?.platforms === '*' || Boolean(platformId && config?.platforms?.includes(platformId))
    );
  });
  const isEnabled = isOn && Boolean(config?.enabled) && isInVertical;
  return {
    isEnabled,
    isEnabledInPlatform: isEnabled && Boolean(config?.enabled_in_platform),
    isSaveFeatureEnabled: isEnabled && Boolean(config?.enabled_save_list),
    bannerImg: config?.empty_state_image?.[isRTL() ? 'ar' : 'en'] ?? '',
    findEnabledAction: (method: InputMethod) => Boolean(config?.methods?.[method]),
  };
}
