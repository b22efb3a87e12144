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

/** Opening a notice of the app's own does nothing. */
const whenPushed = (listener: (message: PushMessage) => void) => (notice: Notification) => {
  if (pushTrigger(notice)) {
    listener(toMessage(notice));
  }
};

/** The response listener also tells the notice that launched the app. */
let launchedBy: string | undefined;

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
    const subscription = addNotificationReceivedListener(whenPushed(listener));
    return () => subscription.remove();
  },
  onOpened(listener) {
    const tell = whenPushed(listener);
    const subscription = addNotificationResponseReceivedListener(({notification}) => {
      if (notification.request.identifier !== launchedBy) {
        tell(notification);
      }
    });
    return () => subscription.remove();
  },
  async getInitialNotice() {
    const notice = getLastNotificationResponse()?.notification;
    if (!notice || !pushTrigger(notice)) {
      return null;
    }
    launchedBy = notice.request.identifier;
    // A restart for another language must not open it again.
    clearLastNotificationResponse();
    return toMessage(notice);
  },
};
