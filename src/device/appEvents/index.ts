import {DeviceEventEmitter} from 'react-native';

/** The app-wide events and what each carries. */
export type AppEvents = {
  amplitude_experiment_updated: undefined;
  adjust_deeplink: {url: string; source: 'deferred'};
  /** A story or message leads to a page of this app. */
  ownLinkTapped: string;
  onHomeTapped: undefined;
  /** The back end does not take the cart as it is. One of its lines may have sold out. */
  cartRefused: undefined;
  /** "left" asks for the next banner of home's hero. */
  OnHeroBannerSwipe: 'left' | 'right';
  OnHeroBannerClicked: 'header tabs';
  hotelFloatingChatVisible: boolean;
  PlatformScrollY: number;
  /** For the vendor's menu that is in view. */
  P_LIST_SCROLL_TO_TOP: {offset: number; animated: boolean};
};

/** Tells every listener, wherever it is mounted. */
export function emitAppEvent<Name extends keyof AppEvents>(
  name: Name,
  ...payload: AppEvents[Name] extends undefined ? [] : [AppEvents[Name]]
) {
  DeviceEventEmitter.emit(name, ...payload);
}

/** Gives the function that stops listening. */
export function onAppEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}
