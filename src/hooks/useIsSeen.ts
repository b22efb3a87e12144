import {NavigationContext} from '@react-navigation/native';
import {use, useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

/** False while another page covers this one or the app is in the background. Works outside pages too. */
export function useIsSeen(): boolean {
  const page = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const app = AppState.addEventListener('change', onChange);
    const stops = [page?.addListener('focus', onChange), page?.addListener('blur', onChange)];
    return () => {
      app.remove();
      stops.forEach(stop => stop?.());
    };
  };
  return useSyncExternalStore(
    subscribe,
    () => AppState.currentState !== 'background' && (page?.isFocused() ?? true),
  );
}
