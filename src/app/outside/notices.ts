import {backgroundRecord} from '@/device/backgroundRecord';
import {deviceInfo} from '@/device/deviceInfo';
import {hasOnlyHuawei} from '@/device/huawei/kits';
import type {PushMessage} from '@/device/push/types';
import AnalyticService from '@/services/analytics/AnalyticService';
import {services} from '@/services/push';
import {localNotificationService} from '@/services/push/useLocalNotificationService';
import {getStore} from '@/services/storeAccess';
import {updateFCMToken} from '@/store/app/appSlice';

import {onOpenNotification} from './links';

const CHANNEL = 'default';

/** A new push token, at the start and whenever the service changes it. */
export async function onRegister(token: string) {
  const store = getStore();
  store.dispatch(updateFCMToken(token));
  AnalyticService.setPushTokenForAdjust(token);
  const user_id = store.getState().auth.userData.id ?? 'Guest User';
  try {
    await backgroundRecord.setData(JSON.stringify({user_id, fcm_token: token}));
  } catch (error) {
    console.log('Error:', error);
  }
}

/** The first of these that is a text with something in it. */
const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value !== '');

/** An iPhone shows nothing by itself while the app is open. */
export async function onNotification(message: PushMessage) {
  const {notification, data} = message;
  const title = firstText(notification?.title, data.title, data.notification_title);
  const body = firstText(notification?.body, data.body, data.message, data.notification_body);
  if (deviceInfo.systemName === 'android' || !(title || body)) {
    return;
  }
  const {channelId = CHANNEL, sound = 'default'} = notification?.android ?? {};
  await localNotificationService.showNotification(channelId, title, body, message, {
    playSound: true,
    soundName: sound,
  });
}

/** Registers with the push service that the phone has. */
export async function initialiseNotificationFunctions() {
  const callbacks = {
    onRegister: (token: string) => void onRegister(token),
    onNotification: (message: PushMessage) => void onNotification(message),
    onOpenNotification,
  };
  if (await hasOnlyHuawei()) {
    services.HMSPushService.register(callbacks);
    return;
  }
  services.FCMService.register(callbacks);
  await localNotificationService.createNotificationChannel(CHANNEL, 'defaultChannel');
}
