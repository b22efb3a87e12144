import InAppStoryService from '@/services/stories/InAppStoryService';

import FCMService from './FCMService';
import GSMHMSService from './GSMHMSService';
import HMSPushService from './HMSPushService';
import {useLocalNotificationService} from './useLocalNotificationService';

/** What the app root starts. */
export const services = {
  FCMService,
  LocalNotificationService: useLocalNotificationService,
  GSMHMSService,
  HMSPushService,
  InAppStoryService,
};
