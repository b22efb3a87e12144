import AnalyticService from '@/services/analytics/AnalyticService';

const COFFEE_STATION_MAP_FLOW_FLAG = 'coffee_station_map_flow';

let isExposed = false;

/** Which arm of the experiment the customer is in. */
export function getCoffeeStationMapFlowVariant(): 'test' | 'control' | undefined {
  const variant = AnalyticService.getVariantValue(COFFEE_STATION_MAP_FLOW_FLAG)
    ?.trim()
    .toLowerCase();
  return variant === 'test' || variant === 'control' ? variant : undefined;
}

/** Once a run. */
export function trackCoffeeStationMapFlowExposure() {
  if (!isExposed && getCoffeeStationMapFlowVariant()) {
    isExposed = true;
    AnalyticService.trackExposure(COFFEE_STATION_MAP_FLOW_FLAG);
  }
}
