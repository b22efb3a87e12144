import {SERVICE_HOSTS} from '@/constants/buildSettings';

import {onOutside} from '../outside/channel';
import type {SmsCode} from './types';

/** Only the local back end can hand a message to a browser. */
export const smsCode: SmsCode = {
  getHashes: async () => (SERVICE_HOSTS.outside ? ['LocalApp+01'] : []),
  onMessage: listener => onOutside('sms', ({text}) => listener(text)),
};
