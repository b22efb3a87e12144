import {NavigationContext} from '@react-navigation/native';
import {use, useSyncExternalStore} from 'react';

import {useIsAppOpen} from './useIsAppOpen';

/** False while another page covers this one or the app is in the background. Works outside pages too. */
export function useIsSeen(): boolean {
  const page = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stops = [page?.addListener('focus', onChange), page?.addListener('blur', onChange)];
    return () => stops.forEach(stop => stop?.());
  };
  const isUncovered = useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
  return useIsAppOpen() && isUncovered;
}
