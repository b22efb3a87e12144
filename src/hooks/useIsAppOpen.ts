import {useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

function subscribe(onChange: () => void) {
  const changes = AppState.addEventListener('change', onChange);
  return () => changes.remove();
}

/** False while the app is in the background. */
export const useIsAppOpen = (): boolean =>
  useSyncExternalStore(subscribe, () => AppState.currentState !== 'background');
