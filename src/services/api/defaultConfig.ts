import {isRTL} from '@/device/direction';

/** Headers of both clients. Read once: a change of language restarts the app. */
export const defaultConfig = () => ({
  'Content-Type': 'application/json',
  'Accept-Language': isRTL() ? 'ar' : 'en',
});
