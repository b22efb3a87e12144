import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useContext} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/**
 * How much of a screen's lower end is covered: by the floating tab bar, or outside the tabs by the
 * phone's own edge.
 */
export function useTabBarSpace(): number {
  const {bottom} = useSafeAreaInsets();
  return useContext(BottomTabBarHeightContext) || bottom;
}
