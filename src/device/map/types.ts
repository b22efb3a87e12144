import type {ReactNode, Ref} from 'react';

import type {Point} from '@/records/common';

import type {MapStyle} from './mapStyle';

/** A part of the map: its middle, and how many degrees show from edge to edge. */
export type Region = Point & {latitudeDelta: number; longitudeDelta: number};

/** Points of the screen that bars and cards take from the map. */
export type Insets = {top?: number; bottom?: number; sides?: number};

export type MapCamera = {
  /** Keeps the zoom when the target has no deltas. */
  moveTo: (target: Point & Partial<Region>, durationMs?: number) => void;
  /** Shows all the points, clear of what covers the map. Without points it stays. */
  fit: (points: readonly Point[], insets?: Insets, durationMs?: number) => void;
};

export type AppMapProps = {
  /** Where the map begins; later the camera moves it. */
  region: Region;
  camera?: Ref<MapCamera>;
  kind?: 'standard' | 'satellite';
  /** The map's own colours without one. */
  look?: keyof typeof MapStyle;
  /** "flat" moves and zooms only; "none" is a picture. */
  gestures?: 'all' | 'flat' | 'none';
  /** The customer begins to move the map. */
  onMove?: () => void;
  /** The map rests, whoever moved it. */
  onSettled?: (region: Region) => void;
  /** `MapMarker` and `MapLine`. */
  children?: ReactNode;
};

export type MarkerHandle = {
  /** Moves the marker without React, as often as it likes. From then on `point` and `rotation` may not change. */
  move: (point: Point, rotation: number) => void;
};

export type MapMarkerProps = {
  point: Point;
  handle?: Ref<MarkerHandle>;
  /** The marker's own view. */
  children: ReactNode;
  /** The place of the view that lies on the point, from 0 to 1; its middle by default. */
  anchor?: {x: number; y: number};
  /** Clockwise, in degrees. */
  rotation?: number;
  zIndex?: number;
  label?: string;
  onPress?: () => void;
  /** The view changes by itself, such as by a picture that loads. New children are drawn anyway. */
  isChanging?: boolean;
};

export type MapLineProps = {points: readonly Point[]; color: string; width?: number};
