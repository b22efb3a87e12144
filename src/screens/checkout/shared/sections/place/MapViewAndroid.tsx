import {useEffect, useRef} from 'react';

import {AppMap, type MapCamera} from '@/device/map';
import type {Point} from '@/records/common';
import {CAMERA_WAIT_MS, CustomerMarker, regionOf} from '@/screens/checkout/shared/RouteMap';

/** The streets around the delivery address, with its pin, on every phone but Huawei's. */
export function MapViewAndroid({current}: {current: Point}) {
  const camera = useRef<MapCamera>(null);
  const {latitude, longitude} = current;

  useEffect(() => {
    const centre = () => camera.current?.moveTo(regionOf({latitude, longitude}));
    const timer = setTimeout(centre, CAMERA_WAIT_MS);
    return () => clearTimeout(timer);
  }, [latitude, longitude]);

  return (
    <AppMap camera={camera} region={regionOf(current)} look="Light" gestures="flat">
      <CustomerMarker point={current} />
    </AppMap>
  );
}
