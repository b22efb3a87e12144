import {Linking} from 'react-native';

import {markLaunchUsedUp, wasLaunchUsedUp} from '../restart/launch';

/** Links that other apps, and web pages, open with this one. */
export const openedLinks = {
  /** The link that launched the app. */
  getInitial: async () => ((await wasLaunchUsedUp()) ? null : Linking.getInitialURL()),
  /** Says that the app has acted on that link: a restart does not open it again. */
  forgetInitial: markLaunchUsedUp,
  onOpened(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url: string) => Linking.canOpenURL(url),
};
