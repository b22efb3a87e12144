/*
 * Builds and sends the analytics events for a press on a platform tile. `campaignOf` is a thunk
 * whose result the press handler passes to `recordTileClick`, which spreads it last into both of
 * its events, so a campaign value replaces an earlier one with the same key. WhatsApp tiles have
 * one event of their own, without campaign values.
 */
import {PlatformType} from '@/constants/enumerations';
import type {PlatformTileItem} from '@/records/homeRows';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {GetPlatformName} from '@/services/platformName';
import {startFlow} from '@/store/app/appSlice';
import type {AppDispatch, RootState} from '@/store/store';

export type TileBlock = 'apps-list' | 'apps-list-horizontal';

const CHARITY_SOURCE = 'home_platform_tile';

/** What the tiles of the platform grid and row add to their events. A charity tile starts its flow. */
export const campaignOf =
  (tile: PlatformTileItem) =>
  (dispatch: AppDispatch, getState: () => RootState): EventProperties => {
    const {utmParams} = getState().services;
    if (tile.platform_id !== PlatformType.CHARITY) {
      return {...utmParams};
    }
    // Each call for a charity tile dispatches this, so `campaignOf` belongs in a press handler and
    // not in rendering.
    dispatch(startFlow({flow: 'charity', source: CHARITY_SOURCE}));
    return {
      ...utmParams,
      charity_platform_tile: true,
      charity_flow_started_at_ms: Date.now(),
      charity_entry_source: CHARITY_SOURCE,
    };
  };

export function recordWhatsAppClick({name, service_type}: PlatformTileItem, ui_block: TileBlock) {
  AnalyticService.recordEvent('absher_button_clicked', null, {
    'Screen Name': 'Home',
    service_name: name,
    service_type,
    ui_block,
  });
}

/**
 * The order decides for tiles with several ids: one with a vendor and a platform counts as a
 * `store`. Zero is treated as absent, and a tile with none of the three ends as `filter`.
 */
function targetType({vendor_id, platform_id, service_type}: PlatformTileItem) {
  if (vendor_id) {
    return 'store';
  }
  if (platform_id) {
    return 'platform';
  }
  return service_type ? 'service' : 'filter';
}

export function recordTileClick(
  tile: PlatformTileItem,
  ui_block: TileBlock,
  campaign: EventProperties,
) {
  const {name, vendor_id, platform_id, filter_id, service_type, service_status} = tile;
  // The service fields are left out altogether when the tile has no service type, instead of being
  // sent as undefined.
  AnalyticService.recordEvent('Platfrom Click', null, {
    'Screen Name': 'Home',
    ...(service_type ? {service_name: name, service_type, service_status} : {}),
    ...campaign,
  });
  AnalyticService.recordEvent('home_click', null, {
    click_source: 'apps',
    ui_block,
    target_type: targetType(tile),
    target_id: vendor_id ?? platform_id ?? filter_id ?? service_type ?? null,
    target_vertical: platform_id ? GetPlatformName(platform_id) : '',
    ...campaign,
  });
}
