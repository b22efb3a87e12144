import {Linking} from 'react-native';

/** Links that other apps, and web pages, open with this one. */
export const openedLinks = {
  /** The link that launched the app. */
  getInitial: () => Linking.getInitialURL(),
  onOpened(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url: string) => Linking.canOpenURL(url),
};
