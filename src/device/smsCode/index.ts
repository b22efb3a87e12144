import type {SmsCode} from './types';

/** An iPhone hands no message to an app; its keyboard offers the code. */
export const smsCode: SmsCode = {getHashes: async () => [], onMessage: () => () => {}};
