import {getAnalytics, logEvent} from '@react-native-firebase/analytics';
import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

import type {LogCommerceEvent} from '../commerceEvents/types';
import {checkNoticePermission, requestNoticePermission} from '../push/permission';
import type {Push, PushMessage} from '../push/types';
import {wasLaunchUsedUp} from '../restart/launch';

const toMessage = ({notification, data = {}}: RemoteMessage): PushMessage => ({notification, data});

/** An iPhone tells of a notice that launched the app on both roads. */
const opened = new Set<string>();

function readOpened(message: RemoteMessage): PushMessage | null {
  const {messageId = ''} = message;
  if (opened.has(messageId)) {
    return null;
  }
  if (messageId) {
    opened.add(messageId);
  }
  return toMessage(message);
}

export const push: Push = {
  checkPermission: checkNoticePermission,
  requestPermission: requestNoticePermission,
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  onTokenRefresh: listener => onTokenRefresh(getMessaging(), listener),
  onMessage: listener => onMessage(getMessaging(), message => listener(toMessage(message))),
  onOpened: listener =>
    onNotificationOpenedApp(getMessaging(), message => {
      const notice = readOpened(message);
      if (notice) {
        listener(notice);
      }
    }),
  async getInitialNotice() {
    const message = await getInitialNotification(getMessaging());
    return message && !(await wasLaunchUsedUp()) ? readOpened(message) : null;
  },
  acceptBackgroundMessages: () => setBackgroundMessageHandler(getMessaging(), async () => {}),
};

const LONGEST_NAME = 40;

/** The service refuses a name with a hyphen, slash or quote, which many events have. */
const toAllowed = (name: string) => name.replace(/\W/g, '_').slice(0, LONGEST_NAME);

export const logCommerceEvent: LogCommerceEvent = async (name, parameters = {}) => {
  const named = Object.entries(parameters).map(([key, value]) => [toAllowed(key), value] as const);
  logEvent(getAnalytics(), toAllowed(name), Object.fromEntries(named));
};
