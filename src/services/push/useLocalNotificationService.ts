import {useEffect} from 'react';

import {localNotices} from '@/device/push/localNotices';

const VIBRATION_MS = 1000;

type NoticeData = {data?: {id?: number | string}} & Record<string, unknown>;
type NoticeOptions = {playSound?: boolean; soundName?: string};

export const localNotificationService = {
  /** Shows a notice at once. What the data record names itself wins. */
  showNotification(
    channelId: string,
    title = '',
    message = '',
    data: NoticeData = {},
    {playSound = false, soundName = 'default'}: NoticeOptions = {},
  ) {
    const id = data.data?.id;
    return localNotices.show({
      channelId,
      title,
      message,
      playSound,
      soundName,
      vibration: VIBRATION_MS,
      id: id === undefined ? undefined : String(id),
      data: {},
      ...data,
    });
  },

  async createNotificationChannel(channelId: string, channelName: string) {
    const channel = {channelId, channelName, vibration: VIBRATION_MS};
    console.log(`createChannel returned '${await localNotices.createChannel(channel)}'`);
  },

  cancelAllLocalNotifications: () => localNotices.cancelAll(),
  removeDeliveredNotificationsByID: (id: number | string) => localNotices.cancel(String(id)),
};

/** The app's own notices. Asks for the permission when the caller mounts or the dependency changes. */
export function useLocalNotificationService(dependency?: unknown) {
  useEffect(() => {
    localNotices.configure().catch(() => {});
  }, [dependency]);
  return localNotificationService;
}
