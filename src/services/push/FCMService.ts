import {deviceInfo} from '@/device/deviceInfo';
import {push} from '@/device/push';

import {CommerceEvents} from './CommerceEvents';
import type {PushCallbacks} from './types';

type TokenCallback = PushCallbacks['onRegister'];

/** Notices on iPhones and on phones with Google services. Without a token the app goes on. */
class FCMService extends CommerceEvents {
  private stopMessages: (() => void) | undefined;

  register(callbacks: PushCallbacks) {
    void this.checkPermission(callbacks.onRegister);
    this.createNotificationListeners(callbacks);
  }

  async checkPermission(onRegister: TokenCallback) {
    try {
      if ((await push.checkPermission()) === 'denied') {
        await this.requestPermission(onRegister);
      } else {
        await this.getToken(onRegister);
      }
    } catch {
      // The next start asks again.
    }
  }

  async requestPermission(onRegister: TokenCallback) {
    try {
      await push.requestPermission();
      await this.getToken(onRegister);
    } catch {
      // The next start asks again.
    }
  }

  async getToken(onRegister: TokenCallback) {
    try {
      const token = await push.getToken();
      if (token) {
        console.log(`[FCMService] ${deviceInfo.systemName} Token obtained, calling onRegister`);
        onRegister(token);
      }
    } catch (error) {
      console.log('fcmToken ex: ', error);
    }
  }

  async deleteToken() {
    await push.deleteToken().catch(() => {});
  }

  createNotificationListeners({onRegister, onNotification, onOpenNotification}: PushCallbacks) {
    push.onOpened(({data}) => onOpenNotification(data, true));
    push
      .getInitialNotice()
      .then(notice => notice && onOpenNotification(notice.data, false))
      .catch(() => {});
    this.stopMessages = push.onMessage(onNotification);
    push.onTokenRefresh(token => {
      console.log('braze refresh token');
      onRegister(token);
    });
  }

  unRegister() {
    this.stopMessages?.();
  }
}

export default new FCMService();
