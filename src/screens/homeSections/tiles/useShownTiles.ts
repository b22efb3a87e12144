/*
 * Filters tiles by two sources: feature flags of the analytics service, and switches in the splash
 * data. Each source is reduced to one result per tile that compares as equal while nothing has
 * changed, so an update that concerns no tile here causes no render. The two results are then
 * joined by index.
 */
import {useSyncExternalStore} from 'react';
import {shallowEqual} from 'react-redux';

import {PlatformType, ServiceType} from '@/constants/enumerations';
import {onAppEvent} from '@/device/appEvents';
import type {PlatformTileItem} from '@/records/homeRows';
import AnalyticService, {EXPERIMENT_UPDATE_EVENT} from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {GATES} from '@/store/services/serviceGates';

const SERVICE_FLAGS: Partial<Record<number, string>> = {
  [ServiceType.EVENTS]: 'tickets',
  [ServiceType.WHATSAPP]: 'whatsapp-service',
};
const VERTICAL_FLAGS: Partial<Record<number, string>> = {
  [PlatformType.PRIME]: 'prime',
  [PlatformType.COFFEE]: 'coffee-stamp',
};

/**
 * Up to three flags can guard a tile, and all that exist must be on; a tile without flags passes.
 * A WhatsApp tile needs `whatsapp-service` and also the flag of its gate, if there is one.
 */
const hasItsFlags = ({service_type = 0, platform_id = 0}: PlatformTileItem) =>
  [GATES[service_type]?.flag, SERVICE_FLAGS[service_type], VERTICAL_FLAGS[platform_id]].every(
    flag => !flag || AnalyticService.isFeatureEnabled(flag),
  );

const onFlagsChanged = (onChange: () => void) => onAppEvent(EXPERIMENT_UPDATE_EVENT, onChange);

/** The tiles that the operator has switched on. Flags and switches may arrive after the tiles. */
export function useShownTiles(tiles: readonly PlatformTileItem[]) {
  // One letter for each tile: a snapshot has to be comparable.
  const flags = useSyncExternalStore(onFlagsChanged, () =>
    tiles.map(tile => (hasItsFlags(tile) ? 'y' : 'n')).join(''),
  );
  // The selector builds a new array at each run. `shallowEqual` compares the elements; by
  // reference alone, the result would look changed every time.
  const switches = useAppSelector(
    state =>
      tiles.map(({service_type = 0}) => {
        const gate = GATES[service_type];
        return !gate || Boolean(state.splash.splashData[gate.switch]);
      }),
    shallowEqual,
  );
  return tiles.filter((_, index) => flags[index] === 'y' && switches[index]);
}
