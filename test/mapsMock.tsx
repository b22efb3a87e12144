import {Pressable, type PressableProps, View, type ViewProps} from 'react-native';

/** react-native-maps draws with the phone's own code, which a test does not have. */
const MapView = (props: ViewProps) => <View {...props} />;

export default MapView;
export const Marker = (props: PressableProps) => <Pressable {...props} />;
export const Polyline = () => null;
