import type {StyleProp, ViewStyle} from 'react-native';

export type BackdropProps = {
  type: 'light' | 'dark';
  /** Stands in for the blur when the system asks for less transparency. */
  plainColor: string;
  style?: StyleProp<ViewStyle>;
};
