import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {type LayoutChangeEvent, Platform, StyleSheet, View} from 'react-native';
import MapView, {type MapMarker as MarkerView, Marker, Polyline} from 'react-native-maps';

import {metres} from '@/utils/geo';

import {MapStyle} from './mapStyle';
import {RedrawContext} from './redraw';
import {boxAround, edgesOf} from './region';
import type {AppMapProps, MapLineProps, MapMarkerProps, Region} from './types';

/** Apple's own map takes no style; this is its quietest one. */
const STANDARD = Platform.select({ios: 'mutedStandard', default: 'standard'} as const);
/** Apple's map does not tell who moves it. So soon after a touch it is the customer. */
const AFTER_TOUCH_MS = Platform.OS === 'ios' ? 300 : 0;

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
  const size = useRef({width: 0, height: 0});
  const isReady = useRef(false);
  /** What the camera was told, until the map rests: before it is ready, or under another page, that is lost. */
  const told = useRef<(() => void) | null>(null);
  const touchedAt = useRef(0);
  const noteTouch = () => {
    touchedAt.current = Date.now();
  };

  const move = (go: (durationMs: number) => void, durationMs = 500) => {
    // What moves now is not the customer's doing, however short the touch before.
    touchedAt.current = 0;
    told.current = () => go(0);
    if (isReady.current) {
      go(durationMs);
    }
  };
  useImperativeHandle(camera, () => ({
    moveTo: (target, durationMs) => {
      const next = {...shown.current, ...target};
      // Apple's map tells of no move to where it stands, and could then keep back the end of the customer's next one.
      const isThere = Platform.OS === 'ios' && metres(shown.current, next) < 1;
      move(ms => map.current?.animateToRegion(next, isThere ? 0 : ms), durationMs);
    },
    fit: (points, insets = {}, durationMs) =>
      move(ms => {
        const box = boxAround(points);
        if (box) {
          const [west, south, east, north] = box;
          const corners = [
            {latitude: south, longitude: west},
            {latitude: north, longitude: east},
          ];
          const edgePadding = edgesOf(insets, size.current);
          map.current?.fitToCoordinates(corners, {edgePadding, animated: ms > 0});
        }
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
      // Else it turns dark with the phone, and the app around it stays light. Apple's takes no other style.
      userInterfaceStyle={look === 'Dark' ? 'dark' : 'light'}
      scrollEnabled={!isStill}
      zoomEnabled={!isStill}
      rotateEnabled={gestures === 'all'}
      pitchEnabled={gestures === 'all'}
      pointerEvents={isStill ? 'none' : 'auto'}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onLayout={({nativeEvent}: LayoutChangeEvent) => {
        size.current = nativeEvent.layout;
      }}
      onMapReady={() => {
        isReady.current = true;
        // Google's map is made anew, as it was left, each time that the page over it closes.
        told.current?.();
      }}
      onTouchStart={noteTouch}
      onTouchMove={noteTouch}
      onTouchEnd={noteTouch}
      onRegionChangeStart={(_: Region, {isGesture}: {isGesture?: boolean}) => {
        const isTouched = Date.now() - touchedAt.current < AFTER_TOUCH_MS;
        if (isReady.current && (isGesture || isTouched)) {
          told.current = null;
          onMove?.();
        }
      }}
      onRegionChangeComplete={(next: Region) => {
        if (isReady.current) {
          told.current = null;
        }
        shown.current = next;
        onSettled?.(next);
      }}>
      {children}
    </MapView>
  );
}

/** In that time a changed view is drawn, and a picture that has just loaded has faded in. */
const DRAWING_MS = 500;

/** A phone's map shows a picture of the view. Taken anew for every frame, it makes the map stutter. */
function useRedraws(view: ReactNode, isChanging: boolean, redraw: () => void): boolean {
  const [drawn, setDrawn] = useState<ReactNode>(null);
  const finish = useEffectEvent(() => {
    setDrawn(view);
    // Google's stops looking early when only colours change.
    redraw();
  });
  useEffect(() => {
    const timer = isChanging ? undefined : setTimeout(() => finish(), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [view, isChanging]);
  return isChanging || drawn !== view;
}

/** Apple's map turns no markers, only the views in them. Google's shows pictures of the views, and turns these. */
const TURNS_VIEW = Platform.OS === 'ios';
/** Finer turns of a moving marker would not show. */
const FINEST_TURN = 3;

export function MapMarker({
  point,
  handle,
  children,
  anchor = {x: 0.5, y: 0.5},
  rotation = 0,
  label,
  isChanging = false,
  ...others
}: MapMarkerProps) {
  const marker = useRef<MarkerView>(null);
  const [turned, setTurned] = useState<number>();
  const [{width, height}, setSize] = useState({width: 0, height: 0});
  const redraw = () => marker.current?.redraw();
  const tracksViewChanges = useRedraws(children, isChanging, redraw);
  useImperativeHandle(handle, () => ({
    move(to, degrees) {
      marker.current?.setCoordinates(to);
      setTurned(Math.round(degrees / FINEST_TURN) * FINEST_TURN);
    },
  }));
  const degrees = turned ?? rotation;
  return (
    <Marker
      {...others}
      ref={marker}
      coordinate={point}
      anchor={anchor}
      // Apple's map hangs a marker by its middle, and knows no anchor.
      centerOffset={{x: (0.5 - anchor.x) * width, y: (0.5 - anchor.y) * height}}
      rotation={TURNS_VIEW ? 0 : degrees}
      accessibilityLabel={label}
      tracksViewChanges={tracksViewChanges}>
      <RedrawContext value={redraw}>
        {TURNS_VIEW ? (
          <View
            onLayout={({nativeEvent}) => setSize(nativeEvent.layout)}
            style={{transform: [{rotate: `${degrees}deg`}]}}>
            {children}
          </View>
        ) : (
          children
        )}
      </RedrawContext>
    </Marker>
  );
}

export function MapLine({points, color, width = 4}: MapLineProps) {
  return (
    <Polyline coordinates={[...points]} strokeColor={color} strokeWidth={width} lineCap="round" />
  );
}
