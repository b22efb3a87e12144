import {AppState} from 'react-native';

import {wait} from '@/utils/wait';

const SETTLED_MS = 1000;

/** An iPhone sets the app aside while it asks something, and drops what is asked before it is back. */
export async function inFront(): Promise<void> {
  if (AppState.currentState !== 'active') {
    await new Promise<void>(resolve => {
      const changes = AppState.addEventListener('change', state => {
        if (state === 'active') {
          changes.remove();
          resolve();
        }
      });
    });
  }
  await wait(SETTLED_MS);
}
