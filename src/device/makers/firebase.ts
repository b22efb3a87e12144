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

export const push: Push = {
  checkPermission: checkNoticePermission,
  requestPermission: requestNoticePermission,
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  onTokenRefresh: listener => onTokenRefresh(getMessaging(), listener),
  onMessage: listener => onMessage(getMessaging(), message => listener(toMessage(message))),
  onOpened: listener =>
    onNotificationOpenedApp(getMessaging(), message => listener(toMessage(message))),
  async getInitialNotice() {
    const message = await getInitialNotification(getMessaging());
    return message && !(await wasLaunchUsedUp()) ? toMessage(message) : null;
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
