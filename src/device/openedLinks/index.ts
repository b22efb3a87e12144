import {Linking} from 'react-native';

/** Links that other apps, and web pages, open with this one. */
export const openedLinks = {
  /** The link that launched the app. */
  getInitial: () => Linking.getInitialURL(),
  /** Says that the app has acted on that link. Only a browser has to be told. */
  forgetInitial: () => {},
  onOpened(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url: string) => Linking.canOpenURL(url),
};
