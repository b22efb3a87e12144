import {configureReanimatedLogger, ReanimatedLogLevel} from 'react-native-reanimated';

import {fillCryptoGlobals} from '@/device/crypto/globals';
import {loadSharedScripts} from '@/device/sharedScripts';

fillCryptoGlobals();
loadSharedScripts();

try {
  configureReanimatedLogger({level: ReanimatedLogLevel.warn, strict: false});
} catch {
  // Only the log differs.
}
