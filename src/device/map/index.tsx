import {huaweiMap} from '../huawei/kits';
import type {MapKit} from '../huawei/types';
import * as systemMap from './systemMap';
import type {AppMapProps, MapLineProps, MapMarkerProps} from './types';

export type {Insets, MapCamera, Region} from './types';

/** Google's or Apple's map; Huawei's on a phone without Google's services. Known before any map shows. */
const kit = (): MapKit => huaweiMap() ?? systemMap;

export function AppMap(props: AppMapProps) {
  const chosen = kit();
  return <chosen.AppMap {...props} />;
}

export function MapMarker(props: MapMarkerProps) {
  const chosen = kit();
  return <chosen.MapMarker {...props} />;
}

export function MapLine(props: MapLineProps) {
  const chosen = kit();
  return <chosen.MapLine {...props} />;
}
