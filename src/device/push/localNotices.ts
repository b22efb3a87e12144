import {
  AndroidImportance,
  AndroidNotificationPriority,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  dismissNotificationAsync,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';

import type {LocalNotices} from './localTypes';

export const localNotices: LocalNotices = {
  async configure() {
    await requestPermissionsAsync({
      ios: {allowAlert: true, allowBadge: true, allowSound: true},
    });
  },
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
      sound: 'default',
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
