import {addListener, getHash, getOtp} from 'react-native-otp-verify';

import {onOutside} from '../outside/channel';
import type {SmsCode} from './types';

/** The package tells the end of its five minutes as if it were a message. */
const TIMED_OUT = 'Timeout Error.';

export const smsCode: SmsCode = {
  getHashes: getHash,
  onMessage(listener) {
    const subscription = addListener(text => text !== TIMED_OUT && listener(text));
    // Without Google's services nothing is read, and the customer types the code.
    getOtp().catch(() => {});
    const stopLocal = onOutside('sms', ({text}) => listener(text));
    return () => {
      subscription.remove();
      stopLocal();
    };
  },
};
