import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  unregisterForNotificationsAsync,
} from 'expo-notifications';

import {checkNoticePermission, requestNoticePermission} from './permission';
import type {Push, PushMessage} from './types';

export const pushTrigger = ({request: {trigger}}: Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;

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

/** Notices as the system itself delivers them, for a build without the push maker's services file. */
export const systemPush: Push = {
  checkPermission: checkNoticePermission,
  requestPermission: requestNoticePermission,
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
  acceptBackgroundMessages: () => {},
};
