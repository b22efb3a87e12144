import {View} from 'react-native';

import type {BackdropProps} from './backdropProps';

/** Android can blur only a view that it is given, not whatever lies behind: the ground stays plain. */
export function Backdrop({plainColor, style}: BackdropProps) {
  return <View style={[style, {backgroundColor: plainColor}]} />;
}
