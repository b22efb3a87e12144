import {
  AndroidImportance,
  AndroidNotificationPriority,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  dismissNotificationAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';

import type {LocalNotices} from './localTypes';
import {requestNoticePermission} from './permission';
import {pushTrigger} from './systemPush';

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

export const localNotices: LocalNotices = {
  configure: requestNoticePermission,
  async show({id, channelId, title, message, playSound, soundName, vibration, data}) {
    await scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body: message,
        data,
        sound: playSound && soundName,
        vibrate: [0, vibration],
        priority: AndroidNotificationPriority.HIGH,
      },
      trigger: {channelId},
    });
  },
  async createChannel({channelId, channelName, vibration}) {
    const channel = await setNotificationChannelAsync(channelId, {
      name: channelName,
      importance: AndroidImportance.HIGH,
      // Without `sound` it has the system's own; "default" would be looked for as a file.
      enableVibrate: true,
      vibrationPattern: [0, vibration],
    });
    return channel?.name ?? undefined;
  },
  cancelAll: () => cancelAllScheduledNotificationsAsync(),
  async cancel(id) {
    await cancelScheduledNotificationAsync(id);
    await dismissNotificationAsync(id);
  },
};
