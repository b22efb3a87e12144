import {huawei} from '@/device/huawei';
import {jsonText, record, text} from '@/records/shape';
import {replyText} from '@/services/api/replyText';

import type {PushCallbacks} from './types';

const localAction = jsonText(record({action: text, id: text}));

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
        const {action, id} = localAction.read(dataJSON) ?? {};
        if (action === 'Yes' && id) {
          huawei.push.cancelLocalNotices([id]);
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
