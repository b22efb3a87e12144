import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';

import type {ListRef} from '@/components/list/types';
import type {MapCamera} from '@/device/map';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import type {Vendor} from '@/records/vendor';
import {CoffeeStampBranchRow} from '@/screens/coffeeStamps/shared/CoffeeStampBranchRow';
import {getCoordsSoon} from '@/screens/coffeeStamps/shared/stampLocation';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHearts} from '@/store/listing/heartsSlice';
import {getBrandBranchesAction} from '@/store/takewayMap/branchesRequest';

import {pointOf} from './area';
import {BAND_HEIGHT, MapBar} from './MapBar';
import {PANEL_RADIUS} from './MapPanel';
import {useMapPosition} from './useMapPosition';
import {useMapFavourite, useOpenForTakeaway} from './useMapVendors';
import {usePinSelection} from './usePinSelection';
import {VendorsMap} from './VendorsMap';

const FRAME = {top: BAND_HEIGHT, bottom: PANEL_RADIUS + 50, sides: 70};

/** The branches of one coffee brand. */
export default function CoffeeStampMap() {
  const {params} = useRoute<RouteProp<CommonParams, 'CoffeeStampMap'>>();
  const {vendor_id, vendor_name, discovery_source} = params;
  const text = useText();
  const dispatch = useAppDispatch();
  const camera = useRef<MapCamera>(null);
  const list = useRef<ListRef>(null);
  const {region, recenter, onMove, watchMoves} = useMapPosition(camera);
  const pins = usePinSelection(camera, list);
  const openMenu = useOpenForTakeaway();
  const {reply, ...load} = useLoad(async signal => {
    const isStill = watchMoves();
    const {latitude, longitude} = await getCoordsSoon();
    const body = {vendor_id: Number(vendor_id), latitude, longitude, is_stamp: true} as const;
    const {data} = await dispatch(getBrandBranchesAction(body, {signal})).unwrap();
    return {found: data.vendors, isStill};
  }, vendor_id);
  // A heart turns at once here, and also when it was pressed on the café's own page.
  const changed = useAppSelector(state => selectHearts(state).changed);
  const [hearts, setHearts] = useState({changed, shown: changed});
  if (hearts.changed !== changed) {
    setHearts({changed, shown: {...hearts.shown, ...changed}});
  }
  const handleFavoriteToggle = useMapFavourite((id, favourite) =>
    setHearts(last => ({...last, shown: {...last.shown, [id]: favourite}})),
  );

  useEffect(() => {
    if (reply?.isStill()) {
      camera.current?.fit(
        reply.found.flatMap(branch => pointOf(branch) ?? []),
        FRAME,
      );
    }
  }, [reply]);

  const branches = (reply?.found ?? []).map(branch => ({
    ...branch,
    favourite: hearts.shown[branch.id] ?? branch.favourite,
  }));
  const handleVendorClick = (branch: Vendor, position: number) =>
    openMenu(branch, true, {
      'Screen Name': 'CoffeeStampMap',
      'Vendor Location': branch.branch_name ?? '',
      Position: position,
      ...(discovery_source && {discovery_source}),
    });

  return (
    <VendorsMap
      camera={camera}
      list={list}
      region={region}
      vendors={branches}
      selectedId={pins.selectedId}
      load={load}
      emptyText={text('map_no_branches', 'This brand has no branches to collect from.')}
      renderRow={(branch, position) => (
        <CoffeeStampBranchRow
          vendor={branch}
          showLocationAsTitle
          onPress={() => handleVendorClick(branch, position)}
          onFavoritePress={() => handleFavoriteToggle(branch)}
        />
      )}
      onSettled={() => pins.isMarkerAnimating() || pins.clearSelection()}
      onSelect={pins.handleOnMarkerPress}
      onOpen={handleVendorClick}
      onMove={onMove}
      onRecenter={recenter}>
      <MapBar
        title={vendor_name || branches[0]?.name_english || ''}
        subtitle={text('map_choose_branch', 'Choose a branch')}
      />
    </VendorsMap>
  );
}
