import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  requestPermissionsAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications';

import type {Push, PushMessage} from './types';

const pushTrigger = ({request: {trigger}}: Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;

// While the app is open, the system shows only the notices that the app itself asks for.
setNotificationHandler({
  handleNotification: async notice => {
    const isOwn = !pushTrigger(notice);
    return {
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: false,
    };
  },
});

function toMessage(notice: Notification): PushMessage {
  const {title, body, data} = notice.request.content;
  const trigger = pushTrigger(notice);
  const {channelId, sound} = trigger?.remoteMessage?.notification ?? {};
  return {
    notification: {
      title: title ?? undefined,
      body: body ?? undefined,
      android: {channelId: channelId ?? undefined, sound: sound ?? undefined},
    },
    // An iPhone hands over the whole payload, with the data beside the system's own part.
    data: trigger?.payload ?? data ?? {},
  };
}

/** A launch by a notice may be told on both roads: as the last response, and to the listener. */
const opened = new Set<string>();

/** Opening a notice of the app's own does nothing. */
function readOpened(notice?: Notification): PushMessage | null {
  if (!notice || !pushTrigger(notice) || opened.has(notice.request.identifier)) {
    return null;
  }
  opened.add(notice.request.identifier);
  return toMessage(notice);
}

export const push: Push = {
  async checkPermission() {
    const {granted, canAskAgain, status} = await getPermissionsAsync();
    if (granted) {
      return 'granted';
    }
    return status === 'denied' || !canAskAgain ? 'denied' : 'unknown';
  },
  async requestPermission() {
    await requestPermissionsAsync();
  },
  async getToken() {
    const token: unknown = (await getDevicePushTokenAsync()).data;
    return typeof token === 'string' ? token : null;
  },
  deleteToken: () => unregisterForNotificationsAsync(),
  onTokenRefresh(listener) {
    const subscription = addPushTokenListener(({data}) => {
      if (typeof data === 'string') {
        listener(data);
      }
    });
    return () => subscription.remove();
  },
  onMessage(listener) {
    const subscription = addNotificationReceivedListener(notice => {
      if (pushTrigger(notice)) {
        listener(toMessage(notice));
      }
    });
    return () => subscription.remove();
  },
  onOpened(listener) {
    const subscription = addNotificationResponseReceivedListener(({notification}) => {
      const message = readOpened(notification);
      if (message) {
        listener(message);
      }
    });
    return () => subscription.remove();
  },
  async getInitialNotice() {
    const message = readOpened(getLastNotificationResponse()?.notification);
    // A restart for another language must not open it again.
    clearLastNotificationResponse();
    return message;
  },
};
