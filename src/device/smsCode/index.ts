import {deviceInfo} from '../deviceInfo';
import {onOutside} from '../outside/channel';

/** Reads the message with a one-time code, on phones that allow it. The system's package belongs here. */
export const smsCode = {
  /** The marks by which the phone knows messages meant for this app; none where it reads no messages. */
  getHashes: async (): Promise<string[]> =>
    deviceInfo.systemName === 'android' ? ['LocalApp+01'] : [],
  /** Gives the function that stops listening. */
  onMessage: (listener: (text: string) => void): (() => void) =>
    onOutside('sms', ({text}) => listener(text)),
};
