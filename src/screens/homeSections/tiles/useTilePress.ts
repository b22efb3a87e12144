/*
 * Turns a press on a tile into analytics events and at most one destination. `press` records the
 * click and runs `open` under the navigation lock; `open` chooses between vendor, vertical and
 * service, and `openVertical` refines the choice for a vertical. WhatsApp tiles branch off in
 * `press` and go straight to the chat. The other destinations also close the platform sheet, since
 * the tile may have been tapped there.
 */
import {useState} from 'react';

import {PlatformType, ServiceType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {openWhatsApp} from '@/hooks/useContact';
import {useGo} from '@/hooks/useGo';
import {useNavigationLock} from '@/hooks/useNavigationLock';
import {usePresence} from '@/hooks/usePresence';
import type {ListingParams} from '@/navigation/params';
import type {PlatformTileItem} from '@/records/homeRows';
import {getCurrentLocationForStamps} from '@/screens/coffeeStamps/shared/stampLocation';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useOpenVendor} from '@/shop/openVendor';
import useMovaroServices from '@/shop/useMovaroServices';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {
  COFFEE_STATION_MAP_PARAMS,
  COFFEE_STATION_MAP_SCREEN,
  shouldOpenCoffeeStationMap,
} from '@/store/listing/coffeeStationMap';
import {
  dispatchPrefetchPlatformListingFilters,
  platformDetailsScreenForPlatformId,
} from '@/store/listing/platformDetailsScreen';
import {setPlatformFlag, updatePlatformId} from '@/store/platform/platformSlice';
import {globalValues} from '@/utils/globalValues';
import {within} from '@/utils/within';

import {campaignOf, recordTileClick, recordWhatsAppClick, type TileBlock} from './tileEvents';

/** A position can take 15 seconds. After this the coffee listing opens at the delivery place. */
const POSITION_PATIENCE_MS = 3000;

const closeSheet = () => globalValues.platformModalRef?.close();

/** What a tap on a tile does. While `isWaiting`, its owner shows the loader. */
export function useTilePress(look: 'app' | 'platform', isHorizontal: boolean) {
  const go = useGo();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const lock = useNavigationLock();
  const isPresent = usePresence();
  const openVendor = useOpenVendor();
  const {navigateToService} = useMovaroServices();
  const [isWaiting, setWaiting] = useState(false);
  const block: TileBlock = isHorizontal ? 'apps-list-horizontal' : 'apps-list';

  function openListing(params: NonNullable<ListingParams>) {
    const screen = platformDetailsScreenForPlatformId(params.platform_id);
    dispatch(setPlatformFlag(true));
    go('Common', screen, params);
    closeSheet();
  }

  async function openCoffee() {
    setWaiting(true);
    const found = await within(getCurrentLocationForStamps(), POSITION_PATIENCE_MS);
    setWaiting(false);
    // Read after the wait and not at render, so that a delivery place changed in the meantime
    // counts.
    const stored = readState().app.deliveryDetails;
    // The customer may have left during the wait; without this check the listing would open over
    // whatever they went to.
    if (isPresent()) {
      // The coordinates come from the position if it arrived in time, else from the stored
      // delivery place, else they stay undefined. The name comes from the position alone.
      openListing({
        platform_id: PlatformType.COFFEE,
        stampCoords:
          found?.coords ??
          (stored ? {latitude: stored.latitude, longitude: stored.longitude} : undefined),
        stampLocationName: found?.locationName ?? undefined,
      });
    }
  }

  // The first match wins, from special cases to the plain listing. A coffee tile with a
  // `filter_id` thus never reaches `openCoffee` and does not wait for a position.
  function openVertical({platform_id, filter_id}: PlatformTileItem) {
    if (
      platform_id === PlatformType.MARKET &&
      AnalyticService.isFeatureEnabled('market-product-listing')
    ) {
      go('Common', 'Marketplace', {platform_id});
      closeSheet();
    } else if (shouldOpenCoffeeStationMap(platform_id)) {
      go('Common', COFFEE_STATION_MAP_SCREEN, COFFEE_STATION_MAP_PARAMS);
      closeSheet();
    } else if (filter_id) {
      // The route parameters carry `isFilter` but not the filter's id; the id is handed on in this
      // call.
      dispatchPrefetchPlatformListingFilters(dispatch, platform_id, filter_id);
      openListing({isFilter: true, platform_id});
    } else if (platform_id === PlatformType.COFFEE) {
      void openCoffee();
    } else {
      openListing({platform_id});
    }
  }

  function open(tile: PlatformTileItem) {
    const {service_type, vendor_id, platform_id, filter_id} = tile;
    haptic('impactMedium');
    // Only under the lock: a second tap must not change the vertical of the page that is opening.
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    // A service type outranks the ids: a tile with both a service type and a vendor skips this
    // branch. Without a service type, the vendor comes before the platform.
    if (!service_type && vendor_id) {
      openVendor({...tile, vendor_id}, {'Screen Name': 'Home', 'Vendor ID': vendor_id});
      closeSheet();
    } else if (!service_type && (platform_id || filter_id)) {
      openVertical(tile);
    } else if (tile.service_status && (service_type || look === 'platform')) {
      // A tile with neither a service type nor an id gets here only in the `platform` look, and
      // then passes 0 as its type. Without a `service_status` nothing opens.
      navigateToService(service_type ?? 0, tile);
      closeSheet();
    }
  }

  function press(tile: PlatformTileItem) {
    if (tile.service_type !== ServiceType.WHATSAPP) {
      // Recorded before the lock is asked, so a tap that the lock turns away still counts as a
      // click. Only the `platform` look adds campaign values, and for a charity tile this dispatch
      // starts the flow as well.
      recordTileClick(tile, block, look === 'platform' ? dispatch(campaignOf(tile)) : {});
      lock(() => open(tile));
      return;
    }
    if (look === 'platform' && tile.platform_id) {
      dispatch(updatePlatformId(tile.platform_id));
    }
    // A `platform` tile in the scrolling row is reported as `apps-list` here, while its other
    // clicks report `apps-list-horizontal`.
    recordWhatsAppClick(tile, look === 'platform' ? 'apps-list' : block);
    void openWhatsApp(tile.number ?? '', tile.whatsapp_message);
  }

  return {press, isWaiting};
}
