import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useState} from 'react';
import {Pressable, type PressableProps, View, type ViewProps} from 'react-native';

type MapProps = ViewProps & {ref?: Ref<object>; onMapReady?: () => void};

/**
 * react-native-maps draws with the phone's own code, which a test does not have. The corners of what the
 * camera was last told to show are in `shown`.
 */
export default function MapView({ref, onMapReady, ...others}: MapProps) {
  const [shown, fitToCoordinates] = useState<object>();
  useImperativeHandle(ref, () => ({fitToCoordinates, animateToRegion: () => {}}));
  const reportReady = useEffectEvent(() => onMapReady?.());
  useEffect(() => reportReady(), []);
  return <View testID="map" {...others} {...{shown}} />;
}

type MarkerProps = PressableProps & {coordinate: object; ref?: Ref<object>};

/** Tests find the marker by its label, and its place in `coordinate`. */
export function Marker({ref, coordinate, ...others}: MarkerProps) {
  const [moved, setCoordinates] = useState<object>();
  useImperativeHandle(ref, () => ({setCoordinates, redraw: () => {}}));
  return <Pressable {...others} {...{coordinate: moved ?? coordinate}} />;
}

export const Polyline = () => null;
