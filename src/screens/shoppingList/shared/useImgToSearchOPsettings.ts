import {useExperiment} from '@/hooks/useExperiment';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectPlatformId} from '@/store/platform/platformSlice';

const FLAG = 'search-by-image';

/** Whether the current vertical offers the search by photo. The flag's payload may name the verticals. */
export function useImgToSearchOPsettings(): boolean {
  const {isOn} = useExperiment(FLAG);
  const platformId = Number(useAppSelector(selectPlatformId));
  if (!isOn || !platformId) {
    return false;
  }
  const verticals: unknown = AnalyticService.isFeatureEnabledWithPayload(FLAG).payload;
  return (
    !Array.isArray(verticals) ||
    verticals.length === 0 ||
    verticals.map(Number).includes(platformId)
  );
}
