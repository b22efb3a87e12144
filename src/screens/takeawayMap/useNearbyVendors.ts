import {useEffectEvent, useLayoutEffect, useState} from 'react';

import {haptic} from '@/device/haptics';
import type {Region} from '@/device/map';
import {useLoad} from '@/hooks/useLoad';
import type {CommonParams} from '@/navigation/params';
import type {Point} from '@/records/common';
import type {MapFilter} from '@/records/routes/nearby';
import {vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectTakewayMap,
  takewayMapAction,
  takewayMapOpened,
} from '@/store/takewayMap/takewayMapSlice';

import {queryBoxOf} from './area';

export type TakeWayMapParams = NonNullable<CommonParams['TakeWayMap']>;

/**
 * The vendors in the part of the map that was last looked at; an earlier request is cancelled. Coffee is
 * fetched from where the customer stands, so cafés tell how far they are from there.
 */
export function useNearbyVendors(
  {is_stamp, vendors = []}: TakeWayMapParams,
  opening: Region,
  {latitude, longitude}: Point,
) {
  const dispatch = useAppDispatch();
  const data = useAppSelector(state => selectTakewayMap(state).takeawayMapData?.data);
  const [settled, setSettled] = useState<Region>();
  const [chosen, setChosen] = useState<MapFilter[]>([]);
  const filterIds = chosen.map(({id}) => id);
  const offered = data?.filters ?? [];
  // An answer without vendors may come without chips, and one that is on must still go off.
  const noLongerOffered = chosen.filter(({id}) => !offered.some(one => one.id === id));

  const showHandedOver = useEffectEvent(() => {
    dispatch(takewayMapOpened(vendors.flatMap(one => vendor.read(one) ?? [])));
  });
  useLayoutEffect(() => showHandedOver(), [is_stamp]);

  // The chips filter the opening area too: a browser's map may take long to settle, or never load.
  const asked = {...queryBoxOf(settled ?? opening), filter_ids: filterIds, is_stamp};
  // A place that the phone finds late waits for the next request, or the list would change under a finger.
  const body = {...asked, ...(is_stamp && {latitude, longitude})};
  const load = useLoad(signal => dispatch(takewayMapAction(body, {signal})).unwrap(), asked);

  function toggleFilter(chip: MapFilter) {
    const {id, label} = chip;
    haptic('impactLight');
    const is_selected = !filterIds.includes(id);
    AnalyticService.recordEvent('home_click', null, {
      click_source: 'filter_button',
      target_id: id,
      target_name: label,
      target_type: 'filter',
      screen: 'map',
      is_selected,
    });
    setChosen(is_selected ? [...chosen, chip] : chosen.filter(one => one.id !== id));
  }

  return {
    vendors: data?.vendors ?? [],
    filters: [...noLongerOffered, ...offered],
    filterIds,
    toggleFilter,
    settled,
    setSettled,
    load,
  };
}
