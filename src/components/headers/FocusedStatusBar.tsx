import {useIsFocused} from '@react-navigation/native';
import {StatusBar, type StatusBarProps} from 'react-native';

/** Screens stay mounted under the one on top, which alone may colour the system's bar. */
export function FocusedStatusBar(props: StatusBarProps) {
  return useIsFocused() && <StatusBar animated translucent {...props} />;
}
