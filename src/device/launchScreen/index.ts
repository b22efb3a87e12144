import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen';

// The launch screen stays until the first screen that is ready takes it away.
preventAutoHideAsync().catch(() => {});

export function hideLaunchScreen() {
  hideAsync().catch(() => {});
}
