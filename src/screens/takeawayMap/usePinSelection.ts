import {type RefObject, useEffect, useRef, useState} from 'react';

import type {ListRef} from '@/components/list/types';
import type {MapCamera} from '@/device/map';
import type {Vendor} from '@/records/vendor';

import {cornersOf, pointOf, regionAround} from './area';

const PIN_SPAN = 0.01;
const MARGIN = {top: 50, bottom: 50, sides: 50};
const LOCK_MS = 1200;

/** The selected pin, which the map and the list both go to. */
export function usePinSelection(
  camera: RefObject<MapCamera | null>,
  list: RefObject<ListRef | null>,
) {
  const [selectedId, setSelectedId] = useState<number>();
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(lock.current), []);

  function handleOnMarkerPress(vendor: Vendor, index: number) {
    setSelectedId(vendor.id);
    clearTimeout(lock.current);
    lock.current = setTimeout(() => {
      lock.current = undefined;
    }, LOCK_MS);
    const point = pointOf(vendor);
    if (point) {
      camera.current?.fit(Object.values(cornersOf(regionAround(point, PIN_SPAN))), MARGIN);
    }
    list.current?.scrollToIndex({index, animated: true});
  }

  return {
    selectedId,
    handleOnMarkerPress,
    clearSelection: () => setSelectedId(undefined),
    /** The map is on its way to a pin: where it settles is not the customer's choice. */
    isMarkerAnimating: () => lock.current !== undefined,
  };
}
