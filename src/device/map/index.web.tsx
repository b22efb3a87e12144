import type * as MapLibrary from 'maplibre-gl';
import type {GeoJSONSource, Map as Painter, MapOptions, Marker} from 'maplibre-gl';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {createPortal} from 'react-dom';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {colors} from '@/constants/palette';
import type {Point} from '@/records/common';

import {isRTL} from '../direction';
import {createLostParts} from './lostParts';
import {createPaint} from './paint';
import {boxAround, boxOf, edgesOf} from './region';
import {addSheet} from './sheet';
import type {AppMapProps, MapLineProps, MapMarkerProps, Region} from './types';

export type {Insets, MapCamera, Region} from './types';

const STYLE = `${SERVICE_HOSTS.maps}style.json?lang=${isRTL() ? 'ar' : 'en'}`;

/** The painter, once it can take lines and markers. */
type Drawing = {
  painter: Painter;
  createMarker: (element: HTMLElement) => Marker;
  paint: ReturnType<typeof createPaint>;
};
const DrawingContext = createContext<Drawing | null>(null);

/**
 * Changes lines or colours. Where a browser has taken the map's picture away, they are gone too: then
 * the change waits until all is back as it was.
 */
function changePicture(painter: Painter, change: () => void) {
  if (painter.getStyle()) {
    change();
  } else {
    void painter.once('style.load', change);
  }
}

function regionOf(painter: Painter): Region {
  const {lat, lng} = painter.getCenter();
  const bounds = painter.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** None in a browser without WebGL. */
function createPainter({Map}: typeof MapLibrary, options: MapOptions): Painter | undefined {
  try {
    return new Map(options);
  } catch (error) {
    console.warn('No map:', error);
    return undefined;
  }
}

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
  const container = useRef<View>(null);
  const painter = useRef<Painter | null>(null);
  /** The package, when it came while the page was hidden and had no place for a map. */
  const unused = useRef<typeof MapLibrary | null>(null);
  /** What the camera was told before there was a map. */
  const first = useRef<((created: Painter) => void) | null>(null);
  const [drawing, setDrawing] = useState<Drawing | null>(null);
  /** Until the streets have come, the painter shows markers on bare ground. */
  const [hasStreets, setHasStreets] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [lostParts] = useState(createLostParts);

  const moved = useEffectEvent(() => onMove?.());
  const settled = useEffectEvent((at: Painter) => onSettled?.(regionOf(at)));
  const start = useEffectEvent((library: typeof MapLibrary) => {
    const turns = gestures === 'all';
    const created = createPainter(library, {
      // A View of react-native-web is a `div`.
      container: container.current as unknown as HTMLElement,
      style: STYLE,
      bounds: boxOf(region),
      interactive: gestures !== 'none',
      dragRotate: turns,
      touchPitch: turns,
      attributionControl: false,
      // Else names fade in again after each change of a line, and the whole map is drawn anew all the while.
      fadeDuration: 0,
      locale: {'Map.Title': isRTL() ? 'خريطة' : 'Map'},
    });
    if (!created) {
      setFailed(true);
      return;
    }
    if (!turns) {
      created.touchZoomRotate.disableRotation();
      created.keyboard.disableRotation();
    }
    created.on('error', error => {
      console.warn('The map:', error.error);
      lostParts.follow(created, STYLE, error);
    });
    created.on('movestart', ({originalEvent}) => originalEvent && moved());
    created.on('moveend', () => settled(created));
    created.on('load', () => {
      setHasStreets(true);
      settled(created);
    });
    // Once: when a lost picture comes back, the markers are still there.
    void created.once('style.load', () =>
      setDrawing({
        painter: created,
        createMarker: element => new library.Marker({element}),
        paint: createPaint(created),
      }),
    );
    first.current?.(created);
    painter.current = created;
  });

  useEffect(() => {
    let isGone = false;
    // A View of react-native-web is a `div`.
    const place = container.current as unknown as HTMLElement;
    addSheet();
    // The package is larger than the rest of the app: it comes with the first map.
    const load = () =>
      import('maplibre-gl').then(
        library => {
          if (isGone) {
            return;
          }
          setFailed(false);
          if (container.current) {
            start(library);
          } else {
            unused.current = library;
          }
        },
        (error: unknown) => {
          if (!isGone) {
            console.warn('No map:', error);
            setFailed(true);
            lostParts.askLater('package', place, () => void load());
          }
        },
      );
    void load();
    return () => {
      isGone = true;
      lostParts.giveUp();
      painter.current?.remove();
    };
  }, [lostParts]);

  // A layout effect runs again when a hidden page is shown.
  useLayoutEffect(() => {
    const library = unused.current;
    unused.current = null;
    if (library) {
      start(library);
    }
  }, []);

  useEffect(() => {
    if (drawing) {
      changePicture(drawing.painter, () => drawing.paint(look, kind === 'satellite'));
    }
  }, [drawing, look, kind]);

  const move = (go: (at: Painter, duration: number) => void, duration = 500) => {
    if (painter.current) {
      go(painter.current, duration);
    } else {
      first.current = created => go(created, 0);
    }
  };
  useImperativeHandle(camera, () => ({
    moveTo: ({latitude, longitude, latitudeDelta, longitudeDelta}, durationMs) =>
      move((at, duration) => {
        if (latitudeDelta && longitudeDelta) {
          const box = boxOf({latitude, longitude, latitudeDelta, longitudeDelta});
          at.fitBounds(box, {duration});
        } else {
          at.easeTo({center: [longitude, latitude], duration});
        }
      }, durationMs),
    fit: (points, insets = {}, durationMs) =>
      move((at, duration) => {
        const box = boxAround(points);
        if (box) {
          const {clientWidth: width, clientHeight: height} = at.getContainer();
          at.fitBounds(box, {padding: edgesOf(insets, {width, height}), duration});
        }
      }, durationMs),
  }));

  return (
    <DrawingContext value={drawing}>
      <View style={[StyleSheet.absoluteFill, !hasStreets && styles.unseen]}>
        <View ref={container} style={StyleSheet.absoluteFill} />
      </View>
      {hasFailed && (
        <View style={styles.failure}>
          <Text style={styles.words}>
            {isRTL() ? 'تعذّر عرض الخريطة هنا.' : 'The map cannot be shown here.'}
          </Text>
        </View>
      )}
      {drawing && children}
    </DrawingContext>
  );
}

export function MapMarker({
  point: {latitude, longitude},
  handle,
  children,
  anchor: {x, y} = {x: 0.5, y: 0.5},
  rotation = 0,
  zIndex = 0,
  label,
  onPress,
}: MapMarkerProps) {
  const drawing = useContext(DrawingContext);
  const [element] = useState(() => document.createElement('div'));
  const marker = useRef<Marker | null>(null);
  const view = useRef<View>(null);

  const place = useEffectEvent(() => {
    marker.current?.setLngLat([longitude, latitude]);
    marker.current?.getElement().style.setProperty('z-index', String(zIndex));
  });
  useImperativeHandle(handle, () => ({
    move(point, degrees) {
      marker.current?.setLngLat([point.longitude, point.latitude]);
      // A View of react-native-web is a `div`.
      const {style} = view.current as unknown as HTMLElement;
      style.transform = `rotate(${degrees}deg)`;
    },
  }));
  useEffect(() => {
    if (!drawing) {
      return undefined;
    }
    const created = drawing.createMarker(element);
    marker.current = created;
    place();
    created.addTo(drawing.painter);
    // The view inside says what it is; in adding it, the package has made it a button "Map marker".
    created.getElement().removeAttribute('role');
    created.getElement().removeAttribute('aria-label');
    return () => void created.remove();
  }, [drawing, element]);
  useEffect(() => place(), [latitude, longitude, zIndex]);

  // The element has no size of its own, so the view can hang on the point by any of its places.
  const across = isRTL() ? 1 - x : -x;
  const hung = {
    transform: [{translateX: `${across * 100}%`}, {translateY: `${y * -100}%`}],
  } as const;
  return createPortal(
    <Pressable
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : label ? 'image' : undefined}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.marker, hung]}>
      <View ref={view} style={{transform: [{rotate: `${rotation}deg`}]}}>
        {children}
      </View>
    </Pressable>,
    element,
  );
}

export function MapLine({points, color, width = 4}: MapLineProps) {
  const painter = useContext(DrawingContext)?.painter;
  const id = useId();
  const draw = useEffectEvent(() => {
    if (painter) {
      changePicture(
        painter,
        () => void painter.getSource<GeoJSONSource>(id)?.setData(lineOf(points)),
      );
    }
  });
  /** The same line in a new list is not worth a new picture of the map. */
  const path = JSON.stringify(points);

  useEffect(() => {
    if (!painter) {
      return undefined;
    }
    changePicture(painter, () => {
      painter.addSource(id, {type: 'geojson', data: lineOf([])});
      painter.addLayer({
        id,
        source: id,
        type: 'line',
        layout: {'line-cap': 'round', 'line-join': 'round'},
      });
    });
    // A map that has gone has taken its lines along: then this waits for ever.
    return () =>
      changePicture(painter, () => {
        painter.removeLayer(id);
        painter.removeSource(id);
      });
  }, [painter, id]);
  useEffect(() => draw(), [painter, id, path]);
  useEffect(() => {
    if (painter) {
      changePicture(painter, () => {
        painter.setPaintProperty(id, 'line-color', color);
        painter.setPaintProperty(id, 'line-width', width);
      });
    }
  }, [painter, id, color, width]);
  return null;
}

const lineOf = (points: readonly Point[]) =>
  ({
    type: 'Feature',
    properties: {},
    geometry: {
      type: 'LineString',
      coordinates: points.map(({latitude, longitude}) => [longitude, latitude]),
    },
  }) as const;

const styles = StyleSheet.create({
  marker: {position: 'absolute', start: 0, top: 0},
  unseen: {opacity: 0},
  // Below the middle, where many pages have a pin.
  failure: {position: 'absolute', top: '50%', start: 0, end: 0, padding: 8, pointerEvents: 'none'},
  words: {
    color: colors.TextUnselected,
    fontFamily: 'AeonikArabic-Regular',
    fontSize: 14,
    textAlign: 'center',
  },
});
