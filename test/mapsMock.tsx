import {type Ref, useImperativeHandle, useState} from 'react';
import {Pressable, type PressableProps, View, type ViewProps} from 'react-native';

/** react-native-maps draws with the phone's own code, which a test does not have. */
const MapView = (props: ViewProps) => <View {...props} />;

export default MapView;
type MarkerProps = PressableProps & {coordinate: object; ref?: Ref<object>};

/** Tests find the marker by its label, and its place in `coordinate`. */
export function Marker({ref, coordinate, ...others}: MarkerProps) {
  const [moved, setCoordinates] = useState<object>();
  useImperativeHandle(ref, () => ({setCoordinates}));
  return <Pressable {...others} {...{coordinate: moved ?? coordinate}} />;
}

export const Polyline = () => null;
