import {AppState} from 'react-native';

/**
 * Resolves as soon as the app is in front. An iPhone skips a question while the app is launching or
 * another question is fading out.
 */
export const whenActive = () =>
  new Promise<void>(resolve => {
    if (AppState.currentState === 'active') {
      resolve();
      return;
    }
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') {
        subscription.remove();
        resolve();
      }
    });
  });
