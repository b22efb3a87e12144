import {useImperativeHandle, useRef} from 'react';
import {Platform, StyleSheet} from 'react-native';
import MapView, {Marker, Polyline} from 'react-native-maps';

import {MapStyle} from './mapStyle';
import type {AppMapProps, MapLineProps, MapMarkerProps, Region} from './types';

export type {Insets, MapCamera, Region} from './types';

/** Apple's own map takes no style; this is its quietest one. */
const STANDARD = Platform.select({ios: 'mutedStandard', default: 'standard'} as const);

export function AppMap({
  region,
  camera,
  kind = 'standard',
  look,
  gestures = 'flat',
  onMove,
  onSettled,
  children,
}: AppMapProps) {
  const map = useRef<MapView>(null);
  const shown = useRef<Region>(region);
  const isReady = useRef(false);
  /** What the camera was told before there was a map. */
  const first = useRef<(() => void) | null>(null);

  const move = (go: (durationMs: number) => void, durationMs = 500) => {
    if (isReady.current) {
      go(durationMs);
    } else {
      first.current = () => go(0);
    }
  };
  useImperativeHandle(camera, () => ({
    moveTo: (target, durationMs) =>
      move(ms => map.current?.animateToRegion({...shown.current, ...target}, ms), durationMs),
    fit: (points, {top = 0, bottom = 0, sides = 0} = {}, durationMs) =>
      move(ms => {
        const edgePadding = {top, bottom, left: sides, right: sides};
        map.current?.fitToCoordinates([...points], {edgePadding, animated: ms > 0});
      }, durationMs),
  }));

  const isStill = gestures === 'none';
  return (
    <MapView
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={region}
      mapType={kind === 'satellite' ? 'hybrid' : STANDARD}
      customMapStyle={look && MapStyle[look]}
      scrollEnabled={!isStill}
      zoomEnabled={!isStill}
      rotateEnabled={gestures === 'all'}
      pitchEnabled={gestures === 'all'}
      pointerEvents={isStill ? 'none' : 'auto'}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onMapReady={() => {
        isReady.current = true;
        first.current?.();
      }}
      onRegionChangeStart={(_: Region, {isGesture}: {isGesture?: boolean}) => {
        // Apple's map does not tell who moves it.
        if (isReady.current && isGesture !== false) {
          onMove?.();
        }
      }}
      onRegionChangeComplete={(next: Region) => {
        shown.current = next;
        onSettled?.(next);
      }}>
      {children}
    </MapView>
  );
}

export function MapMarker({
  point,
  children,
  anchor = {x: 0.5, y: 0.5},
  label,
  isChanging = false,
  ...others
}: MapMarkerProps) {
  return (
    <Marker
      {...others}
      coordinate={point}
      anchor={anchor}
      accessibilityLabel={label}
      // A view that is drawn anew for every frame makes the map stutter.
      tracksViewChanges={isChanging}>
      {children}
    </Marker>
  );
}

export function MapLine({points, color, width = 4}: MapLineProps) {
  return (
    <Polyline coordinates={[...points]} strokeColor={color} strokeWidth={width} lineCap="round" />
  );
}
