import {huawei} from '@/device/huawei';
import {replyText} from '@/services/api/replyText';

import type {PushCallbacks} from './types';

/** A damaged text has no action. */
function readAction(text: string): {action?: string; id?: number | string} {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** Notices on Huawei phones without Google services. It knows no messages in the foreground. */
class HMSPushService {
  private stops: (() => void)[] = [];

  register(callbacks: PushCallbacks) {
    void this.getToken(callbacks.onRegister);
    this.createNotificationListeners(callbacks);
  }

  async getToken(onRegister: PushCallbacks['onRegister']) {
    try {
      onRegister((await huawei.push.getToken('')).result);
    } catch (error) {
      console.log('[getToken] Error/Exception: ', JSON.stringify(replyText(error, '')));
    }
  }

  createNotificationListeners({onRegister, onOpenNotification}: PushCallbacks) {
    this.stops = [
      huawei.push.onOpened(({extras}) => onOpenNotification({notification: {_data: extras}}, true)),
      huawei.push.onLocalAction(({dataJSON}) => {
        const {action, id} = readAction(dataJSON);
        if (action === 'Yes') {
          huawei.push.cancelLocalNotices([String(id)]);
        }
      }),
      huawei.push.onToken(onRegister),
    ];
  }

  unRegister() {
    this.stops.forEach(stop => stop());
    this.stops = [];
  }
}

export default new HMSPushService();
