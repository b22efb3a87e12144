import {useGo} from '@/hooks/useGo';
import AnalyticService from '@/services/analytics/AnalyticService';

export function useOpenCoffeeMap() {
  const go = useGo();
  return () => {
    AnalyticService.recordEvent('coffee_map_opened', null, {entry_point: 'list_banner'});
    go('Common', 'TakeWayMap', {is_stamp: true});
  };
}
