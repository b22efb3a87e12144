import type {ComponentType} from 'react';

import type {Point} from '@/records/common';

import type {AppMapProps, MapLineProps, MapMarkerProps} from '../map/types';

type Stop = () => void;

export type LocationRequest = {
  /** 100 is the most exact. */
  priority: number;
  interval: number;
  numUpdates: number;
  needAddress: boolean;
};

export type MapKit = {
  AppMap: ComponentType<AppMapProps>;
  MapMarker: ComponentType<MapMarkerProps>;
  MapLine: ComponentType<MapLineProps>;
};

export type HuaweiServices = {
  push: {
    getToken: (scope: string) => Promise<{result: string}>;
    onToken: (listener: (token: string) => void) => Stop;
    onOpened: (listener: (event: {extras: Record<string, unknown>}) => void) => Stop;
    /** A button of a local notice. `dataJSON` is a text {action, id}. */
    onLocalAction: (listener: (event: {dataJSON: string}) => void) => Stop;
    cancelLocalNotices: (ids: string[]) => void;
  };
  location: {
    requestLocationUpdates: (request: LocationRequest) => Promise<void>;
    getLastLocationWithAddress: (request: LocationRequest) => Promise<Point>;
  };
  /** Takes the place of the phone's usual map on every screen. Its camera moves at zoom 14. */
  map?: MapKit;
  startMap: (apiKey: string, region: string) => Promise<void>;
  startLocation: () => Promise<void>;
  startSites: (options: {apiKey: string}) => Promise<void>;
};
