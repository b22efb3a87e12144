import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen';

/** Keeps the launch screen until the first screen that is ready takes it away. */
export function keepLaunchScreen() {
  preventAutoHideAsync().catch(() => {});
}

export function hideLaunchScreen() {
  hideAsync().catch(() => {});
}
