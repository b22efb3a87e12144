import {useExperiment} from '@/hooks/useExperiment';
import {useAppSelector} from '@/store/hooks';

export const SHOPPING_LIST_FEATURE_FLAG = 'shopping-list';

/** What the operator has switched on of the shopping lists, for the current vertical. */
export function useOPSettings() {
  const {isOn} = useExperiment(SHOPPING_LIST_FEATURE_FLAG);
  const config = useAppSelector(state => state.splash.splashData.shopping_list_config);
  const isInVertical = useAppSelector(
    ({platform}) =>
      config?.platforms === '*' ||
      Boolean(config?.platforms?.includes(Number(platform.platform_id))),
  );
  const isEnabled = isOn && Boolean(config?.enabled) && isInVertical;
  return {isEnabled, isEnabledInPlatform: isEnabled && Boolean(config?.enabled_in_platform)};
}
