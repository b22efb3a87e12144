import {restartApp} from '@/device/restart';
import {wait} from '@/utils/wait';

import {persistedStore} from './store';

/** Writes what is pending, so that a choice survives, and starts the app anew. */
export async function restartSaved(delayMs = 0): Promise<void> {
  await persistedStore.flush();
  await wait(delayMs);
  await restartApp();
}
