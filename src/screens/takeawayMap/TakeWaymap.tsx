import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import type {ListRef} from '@/components/list/types';
import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import type {MapCamera, Region} from '@/device/map';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import type {MapFilter} from '@/records/routes/nearby';
import type {Vendor} from '@/records/vendor';
import {CoffeeStampBranchRow} from '@/screens/coffeeStamps/shared/CoffeeStampBranchRow';
import {getLocationName} from '@/screens/coffeeStamps/shared/stampLocation';
import {useCoffeeStampVendorPress} from '@/screens/coffeeStamps/shared/useCoffeeStampVendorPress';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {updateTakewayVendorFavourite} from '@/store/takewayMap/takewayMapSlice';

import {isReadable} from './area';
import {MapBar} from './MapBar';
import {MapFilters} from './MapFilters';
import {useMapPosition} from './useMapPosition';
import {useMapFavourite, useOpenForTakeaway} from './useMapVendors';
import {useNearbyVendors} from './useNearbyVendors';
import {usePinSelection} from './usePinSelection';
import {VendorRow} from './VendorRow';
import {VendorsMap} from './VendorsMap';

const SCREEN_NAME = 'TakeWaymap';
const SOURCE = 'map_list';

function useVendorClick(is_stamp: boolean | undefined) {
  const readState = useReadState();
  const openBrand = useCoffeeStampVendorPress();
  const openMenu = useOpenForTakeaway();
  return (item: Vendor, position: number) => {
    if (is_stamp && item.has_branches) {
      const platformId = Number(readState().platform.platform_id);
      openBrand({item, platformId, screenName: SCREEN_NAME, discoverySource: SOURCE, position});
    } else {
      openMenu(item, is_stamp, {
        'Screen Name': SCREEN_NAME,
        'Vendor Location': item.location_name ?? '',
        Position: position,
        ...(is_stamp && {discovery_source: SOURCE}),
      });
    }
  };
}

/** Vendors to collect from, in the part of town that the map shows. With `is_stamp`, the cafés. */
export default function TakeWaymap() {
  const {params = {}} = useRoute<RouteProp<CommonParams, 'TakeWayMap'>>();
  const {is_stamp} = params;
  const text = useText();
  const dispatch = useAppDispatch();
  const camera = useRef<MapCamera>(null);
  const list = useRef<ListRef>(null);
  const {region, customer, recenter, onMove} = useMapPosition(camera);
  const pins = usePinSelection(camera, list);
  const nearby = useNearbyVendors(params, region, customer);
  const handleVendorClick = useVendorClick(is_stamp);
  const favouriteAction = useMapFavourite(
    (vendor_id, favourite) => dispatch(updateTakewayVendorFavourite({vendor_id, favourite})),
    () => AnalyticService.recordEvent('Bookmark vendor', ATTRIBUTION_TOKENS.bookmarkVendor),
  );

  // Coffee is fetched from where the customer stands, not from where orders are brought.
  const findCustomer = useEffectEvent(recenter);
  useEffect(() => {
    if (is_stamp) {
      findCustomer();
    }
  }, [is_stamp]);
  const {latitude, longitude} = nearby.settled ?? region;
  const {reply: placeName} = useLoad(
    async () => (is_stamp ? getLocationName(latitude, longitude) : null),
    [is_stamp, latitude, longitude],
  );

  /** Other vendors are about to come, the nearest first. */
  function startOver() {
    pins.clearSelection();
    list.current?.scrollToOffset({offset: 0, animated: false});
  }

  function handleRegionChangeComplete(settled: Region) {
    if (pins.isMarkerAnimating()) {
      return;
    }
    startOver();
    if (isReadable(settled)) {
      nearby.setSettled(settled);
    }
  }

  function handleFilterPress(chip: MapFilter) {
    startOver();
    nearby.toggleFilter(chip);
  }

  const Row = is_stamp ? CoffeeStampBranchRow : VendorRow;
  return (
    <VendorsMap
      camera={camera}
      list={list}
      region={region}
      vendors={nearby.vendors}
      selectedId={pins.selectedId}
      load={nearby.load}
      emptyText={text('map_no_vendors', 'Nothing here yet. Move the map or change the filters.')}
      renderRow={(vendor, position) => (
        <Row
          vendor={vendor}
          onPress={() => handleVendorClick(vendor, position)}
          onFavoritePress={() => favouriteAction(vendor)}
        />
      )}
      onSettled={handleRegionChangeComplete}
      onSelect={pins.handleOnMarkerPress}
      onOpen={handleVendorClick}
      onMove={onMove}
      onRecenter={recenter}>
      <MapBar
        title={
          is_stamp
            ? text('map_coffee_title', 'Coffee near you')
            : text('map_takeaway_title', 'Pick up nearby')
        }
        subtitle={placeName}>
        <MapFilters
          filters={nearby.filters}
          selectedIds={nearby.filterIds}
          onPress={handleFilterPress}
        />
      </MapBar>
    </VendorsMap>
  );
}
