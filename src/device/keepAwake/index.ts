import {activateKeepAwakeAsync, deactivateKeepAwake} from 'expo-keep-awake';

import type {KeepScreenOn} from './types';

const TAG = 'conversation';

export const keepScreenOn: KeepScreenOn = isOn => {
  (isOn ? activateKeepAwakeAsync(TAG) : deactivateKeepAwake(TAG)).catch(() => {});
};
