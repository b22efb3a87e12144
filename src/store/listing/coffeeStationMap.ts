import {PlatformType} from '@/constants/enumerations';

import {
  getCoffeeStationMapFlowVariant,
  trackCoffeeStationMapFlowExposure,
} from './coffeeStationMapFlow';

export const COFFEE_STATION_MAP_SCREEN = 'TakeWayMap' as const;
export const COFFEE_STATION_MAP_PARAMS = Object.freeze({is_stamp: true});

/** An experiment shows the coffee stations on a map instead of a list. */
export function shouldOpenCoffeeStationMap(platformId: unknown): boolean {
  const variant =
    Number(platformId) === PlatformType.COFFEE ? getCoffeeStationMapFlowVariant() : undefined;
  if (variant) {
    trackCoffeeStationMapFlowExposure();
  }
  return variant === 'test';
}

/** The screen to open, or the map in place of the coffee vertical's listing. */
export function coffeeStationMapScreenOr<Target extends {screen: string; params?: object}>(
  platformId: unknown,
  target: Target,
) {
  return target.screen === 'PlatformDetails' && shouldOpenCoffeeStationMap(platformId)
    ? ({screen: COFFEE_STATION_MAP_SCREEN, params: COFFEE_STATION_MAP_PARAMS} as const)
    : target;
}

/** The same for a route of a reset; it keeps its key. */
export function coffeeStationMapRouteOr<
  Route extends {name: string; key?: string; params?: object},
>(platformId: unknown, route: Route) {
  return route.name === 'PlatformDetails' && shouldOpenCoffeeStationMap(platformId)
    ? {
        ...(route.key === undefined ? {} : {key: route.key}),
        name: COFFEE_STATION_MAP_SCREEN,
        params: COFFEE_STATION_MAP_PARAMS,
      }
    : route;
}
